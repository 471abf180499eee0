/* bake
scene5_off
scene5_off_nospark_wrench  on scene5_off  Wrench=1
scene5_off_spark_wrench    on scene5_off_nospark_wrench  lamp spark unlit
scene5_off_cables          on scene5_off  Jumper=1
scene5_spark               on scene5_off  lamp spark unlit
scene5_sparkanim__sheet    on scene5_off  lamp arcs bare  sprite 30 245x396 Time=0..1
scene5_on                  Current=1 Jumper=1
scene5_on_wrench           on scene5_on   Wrench=1
*/
// Screen 5: before the electrical box. The torn wire sparks; a pipe wrench lies on the crate below it.
#include "tunnel_near.inc"
View(<.78,1.48,2.33>, <-1.5,1.06,2.33>, 64)
#if (Bare) Arcs(GapAt, .5, Time) #else Tunnel() #end
RoadLamp(0, 2.6)
#if (!Current) #declare LampColor = Flame; Shine(<-.55,1.15,2.0>, .7, .7) #end // the lantern's light falls on the crate
#if (!Current) #declare LampColor = Cold; Shine(<.9,1.9,2.9>, .22, 2) #end
Hotspot("scene5_sparkanim__sheet", box { GapAt-<.02,.62,.3>, GapAt+<.02,.3,.3> })
HotspotGrown("scene5Wires", object { TornWire transform BoxAt }, .01)
Hotspot("scene5Fusebox", object { Fusebox transform BoxAt })
HotspotGrown("scene5Pipewrench", object { WrenchThing transform BoxAt }, .01)
Hotspot("scene5JumperCable", object { JumperCable transform BoxAt })
