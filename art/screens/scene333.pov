/* bake
scene333
scene333_labopen             on scene333  LabOpen=1
scene333_smoke1anim__sheet   on scene333  lamp steam bare  sprite 20 110x150  Steam=0..1
scene333_light1              on scene333  lamp round *.8
scene333_light2              on scene333  lamp lab
scene333_light3              on scene333  lamp steam
*/
// Screen 333: the round room. Left the steam corridors (340), right the laboratory's door (346), ahead the second bulkhead (335).
#include "ring_hall.inc"
#declare TypedPage = texture { pigment { rgb <.70,.69,.62> } finish { emission .20*LampOn diffuse .85 } } // its lines, too fine for this distance, would look like noise
#include "round_room_near.inc"
#declare LabGlow = 0; #if (LabOpen) #include "console_post.inc" #end // one sees into the console hall itself
View(Placed(<.45,1.52,-7.4>,RoundAt), Placed(<0,1.62,0>,RoundAt), 68)
#for (K,0,15) AirGlow(Placed(vrotate(x*2.1,y*K*22.5)+y*(RoundTop-.10),RoundAt), .42, RingCold*.05) #end // of the great ring lamp
#macro WayNotes() // beside the laboratory's door, written so large that one sees from here what they are
 #for (I,0,5)
  box {
   0, <.15,.20,.001>
   pigment { gradient y scale .05 color_map { [.30 rgb <.10,.11,.13>] [.34 rgb <.62,.58,.46>] [1 rgb <.62,.58,.46>] } }
   finish { diffuse .9 } rotate z*9*sin(I*2.2) translate <-1.62+mod(I,3)*.175+.04*int(I/3),1.30+int(I/3)*.25,3.965-.003*mod(I,2)>
  }
 #end
#end
#if (Bare) Plume(Placed(LeakAt,SteamWayAt), Placed(LeakAt+<-1.0,.45,-.8>,SteamWayAt), .50, <.42,.40,.39>, Steam)
#else RingWalls(14, 18.1) object { Underfoot } object { FallenShades transform RoundAt } RingRound() RoundLamps()
 #declare RingBow = 0; union { RodEnds(.05) RodEnds(LabWayLong-.05) WayNotes() transform LabWayAt } object { RodEnds(.05) transform BulkheadWayAt }
 #declare RingBow = 1/9; object { RodEnds(.05) transform SteamWayAt } #declare RingBow = 1/16;
 #if (LabOpen)
  #local HallAt = transform { translate <0,.004,LabWayLong+.6> transform LabWayAt } #local Eye = EyeAt;
  #declare EyeAt = Placed(Eye, transform { HallAt inverse }); union { PostInside() PostLamps() transform HallAt } #declare EyeAt = Eye;
 #end
 Called("round") // it shines on the ribs and birds round it, too
 #if (LampOn)
  #for (K,0,7)
   light_source { Placed(vrotate(x*2.2,y*(K*45+22.5))+y*(RoundTop-.45),RoundAt), rgb RingCold*.7 shadowless fade_distance .55 fade_power 4 }
  #end
 #end
 LampDone()
#end
HotspotArea("scene333_smoke1anim__sheet", Placed(LeakAt+<-1.5,-.45,0>,SteamWayAt), Placed(LeakAt+<.35,1.05,-.8>,SteamWayAt))
HotspotArea("scene333to335", Placed(<-1.8,.1,0>,BulkheadWayAt), Placed(<1.8,3.1,.1>,BulkheadWayAt))
HotspotArea("scene333to340", Placed(<-1.9,.1,0>,SteamWayAt), Placed(<1.9,3.1,.1>,SteamWayAt))
HotspotArea("scene333to346", Placed(<-1.9,.1,0>,LabWayAt), Placed(<1.9,3.1,.1>,LabWayAt))
Hotspot("scene333Papers", object { box { <-1.543,-.035,-1.601>, <-.334,2.083,-1.599> } transform RoundAt })
Hotspot("scene333Bench", object { RoundBench transform RoundAt })
