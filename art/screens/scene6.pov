/* bake
scene6_ice      Lit=1
scene6_closed   Lit=1 Lid=1
scene6_open     Lit=1 Lid=2
scene6_pipe     on scene6_open  Pipe=1
scene6_grease   on scene6_open  Grease=1
*/
// Screen 6: before the cabinet in the tunnel's wall.
#include "tunnel.inc"
View(<-.35,1.25,3.05>, <1.6,.92,3.05>, 62)
Tunnel()
Tube(<-.1,2.9,2.2>, 1.2, z, 1.2)
Hotspot("scene6Cabinet", object { Cabinet transform CabinetAt })
Hotspot("scene6Pipe", object { CabinetPipe transform CabinetAt })
Hotspot("scene6Grease", object { CabinetGrease transform CabinetAt })
