/* bake
scene358
scene358_light_on  on scene358  lamp tube
*/
// Screen 358: lead on the walls, a tube that stutters, and a curtain with light behind it (359). On the right a bay (360).
#include "last_way.inc"
#declare BridgeAt = transform { translate <.19,0,LastZ> } // in the curtain's gap, as from before it (359)
// The powder lies loose and heaped in its tray. Somebody stood in it, then walked on
#declare Trodden = function(x,z) { min(sqrt(pow(x/.046,2)+pow((z-.045)/.100,2)), sqrt(pow(x/.038,2)+pow((z+.100)/.046,2))) } // 1 at the edge of a sole and its heel
#declare Soles = function(x,z) { min(Trodden(x+.115+.12*z,z+.035), Trodden(x-.105-.10*z,z-.045)) }
#declare Pressed = function(x,z) { min(1,max(0,(1.08-Soles(x,z))/.16)) }
#declare PowderTop = function(x,z) {
 (.034+.022*(f_noise3d(x*9,3,z*9)-.5)+.010*(f_noise3d(x*34,5,z*34)-.5)+.004*(f_noise3d(x*130,7,z*130)-.5)+.012*exp(-pow((Soles(x,z)-1.22)/.15,2)))*(1-Pressed(x,z))
 +(.012+.004*sin(z*240))*Pressed(x,z) }
#declare LastTray = union { object { LastTray }
 height_field {
  function 480, 420 { min(1,max(0,PowderTop(x*.68-.34,.30-y*.60)/.08)) } smooth
  translate <-.5,0,-.5> scale <.68,.08,.60>
  pigment { function { Pressed(x,z) } color_map { [0 rgb <.43,.42,.39>] [1 rgb <.27,.26,.235>] } } finish { diffuse .9 }
 }
 object { Blot(.58, LastDust, .45, 3) translate y*.0012 } object { Sprinkled(.60, 500, .0034, 4) Matt(LastDust) }
}
View(<-.62,1.50,-.75>, <.42,1.08,4.6>, 70)
Neglect(.5, 1)
LastCorridor(.8) LastTube(1.2)
union { // the tube's housing reaches up to the ceiling, and is shut at both ends
 Block(<-.145,2.465,2.86>, <-.055,2.56,4.14>, .006)
 Block(<-.150,2.362,2.848>, <-.050,2.60,2.872>, .006)
 FinePaint(<.36,.37,.33>) no_shadow
}
object { Block(<-.143,2.362,4.085>, <-.057,2.60,4.150>, .006) Matt(<.030,.030,.028>) no_shadow } // dark, or the tube would burn its far end out
union { // the yellow line and the rivets go on round the pillar
 Block(<-LastHalf,1.29,.410>, <-LastHalf+.160,1.35,.60>, .004)
 FinePaint(LastYellow)
}
union { // the bay's pipes go round the corner into the one that comes down there
 #for (I,0,1)
  object { PipeRun(array[3] {<LastHalf+.10,2.36+I*.1,4.55>,<LastHalf-.05,2.36+I*.1,4.55>,<LastHalf-.05,2.36+I*.1,5.44>}, .028-.008*I) }
 #end
 texture { OldCopper }
}
#for (I,0,22) sphere { <-LastHalf+.15,.06+I*.108,.51>, .0105 texture { SatinSteel } } #end
// what the floor gives back: while the tube is out, walls and ceiling have no other light
#if (strcmp(Alone,"")=0)
 light_source { <.1,.5,.9>, rgb <.62,.70,.82>*.36 shadowless fade_distance 1.4 fade_power 2 }
 light_source { <.1,.4,3.9>, rgb <.72,.70,.66>*.28 shadowless fade_distance 1.4 fade_power 2 }
#end
HotspotArea("scene358to359", <-.9,.3,6.3>, <.95,2.3,6.4>)
HotspotArea("scene358to360", <1.30,.35,4.5>, <2.6,2.2,4.6>)
Hotspot("scene358Barrels", box { <-1.18,0,1.8>, <-.60,.90,3.15> })
HotspotArea("scene358Window", <LastHalf-.05,.98,.96>, <LastHalf,1.92,2.06>)
