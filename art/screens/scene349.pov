/* bake
scene349
scene349_padlock_frost   on scene349  Cabinet=1
scene349_nopadlock       on scene349  Cabinet=2
scene349_open            on scene349  Cabinet=3  twin
scene349_shut1           on scene349_open  Shut=1
scene349_shut2           on scene349_open  Shut=2
scene349_text_*          on scene349_open  Words=1
scene349_column1_sheet   on scene349_open  sprite 5 93x256 Column1=0..4
scene349_column2_sheet   on scene349_open  sprite 5 93x256 Column2=0..4
scene349_column3_sheet   on scene349_open  sprite 5 93x256 Column3=0..4  twin
*/
// Screen 349: the cabinet, its padlock, and once it is open the panel (327) below a plan of the two pipes.
#declare SlateGrain = .22;
#include "pipe_control.inc"
#declare ControlRime = object { ControlRime clipped_by { plane { -x, .037 } } } // off the rust beside the lock, which it would grey
// From so near rust runs down in threads, each as long as its water lasted; the far view's two soft runs are cut out
#macro RustThreads(W, H, Kind)
 box {
  <-1,-1,0>, <1,0,.0001>
  pigment {
   function { min(.99,max(0,(1-x*x)*(2.6*f_noise3d(x*7,Kind,5)-.75)+y)*(.35+1.1*f_noise3d(x*19,y*1.5,Kind))) }
   color_map { [0 rgbt <.095,.047,.022,1>] [.4 rgbt <.095,.047,.022,.55>] [1 rgbt <.070,.034,.016,.25>] }
  }
  scale <W,H,1> no_shadow
 }
#end
#declare ControlLeaf = union {
 object { ControlLeaf clipped_by { union {
  box { <.81,.40,-.01125>, <.91,.7449,-.01105> } box { <.11,.87,-.01125>, <.19,1.1399,-.01105> } inverse
 } } }
 object { RustThreads(.055, .22, 3) translate <.845,.745,-.0112> } object { RustThreads(.075, .24, 8) translate <.125,1.14,-.0112> }
}
View(<3.50,1.36,1.98>, <3.50,1.28,3.72>, 56)
Neglect(.4, .45)
ControlRoom()
#declare LampColor = <1,.74,.45>; Gleam(<4.15,2.25,2.65>, <3.55,1.25,3.75>, 1.6, 50) // from the right: the open door stands on the left
#if (LampOn) light_source { <2.6,1.0,2.4>, rgb <.45,.70,1>*.55 shadowless fade_distance 1.5 fade_power 2 } #end
Hotspot("scene349Door", box { 0, <1,1.36,.01> transform ControlCabinetAt })
HotspotGrown("scene349Padlock", box { <-.04,-.075,0>, <.04,.045,.01> transform ControlPadlockAt }, .02)
Hotspot("scene349to327", box { 0, <1,1.36,.01> transform ControlCabinetAt })
#for (C,1,3) ControlColumnSpot(concat("scene349_column",str(C,0,0),"_sheet"), C) #end ControlColumnSpot("scene349_column3_sheet_cb", 3)
