/* bake
folder UI/hv_ui/homeview_assets
# The menu's background and its lights, to be laid on it at their boxes. Lights 1 to 5 flicker, lighton switches.
homescreen
homescreen_light1   on homescreen  lamp mouth *0.5
homescreen_light2   on homescreen  lamp tube2 *0.8
homescreen_light3   on homescreen  lamp tube3 *0.8
homescreen_light4   on homescreen  lamp signal
homescreen_light5   on homescreen  lamp window *0.8
homescreen_lighton  on homescreen  lamp tube1
*/
// The first thing that a player sees: the way into the mountain, at dusk, in snow.
#declare Arrived = 0;
#include "mountain.inc"
View(<-4.6,1.7,-22>, <-6.7,5.6,0>, 66)
Valley()
#declare LampColor = <1,.62,.27>;
Called("mouth") MouthLamp(7)
#declare LampColor = <1,.70,.38>;
Called("tube1") Tube(<.3,4.0,5.2>, 1.2, z, 6) // it comes and goes
Called("tube2") Tube(<0,4.05,12>, 1.2, z, 6)
Called("tube3") Tube(<0,4.05,21>, 1.2, z, 7)
Called("signal") SignalLamp()
Called("window") Hut(1)
Firs()
Evening()
SnowFall(420)
