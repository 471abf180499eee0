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
#include "luggage.inc"
#declare LabGlow = 0; #if (LabOpen) #include "console_post.inc" #end // one sees into the console hall itself
View(Placed(<.45,1.52,-7.4>,RoundAt), Placed(<0,1.62,0>,RoundAt), 68)
Neglect(.55, 1) LightPool(Placed(<0,1.2,.6>,RoundAt), 3.1, <1.22,1.16,1.08>, <.80,.84,.90>)
// Feet took the polish on their way to each mouth and round the bench. What is left of it mirrors, in patches
#declare OnWay = function(x,z,c,s) { exp(-pow((x*c-z*s)/.55,2))*min(1,max(0,x*s+z*c)) }
#declare Trodden = function(x,z) {
 max(max(OnWay(x,z,cos(radians(RoundTurn)),sin(radians(RoundTurn))), OnWay(x,z,cos(radians(RoundTurn)),-sin(radians(RoundTurn)))),
  max(max(OnWay(x,z,1,0), OnWay(x,z,-1,0)), exp(-pow((sqrt(x*x+z*z)-1.75)/.55,2))))
}
#declare Underfoot = box {
 <-45,-.2,-12>, <14,0,40>
 texture {
  function { min(.999,max(0,.50*Trodden(x,z)+.95*f_noise3d(x*.8,3,z*.8)+.35*f_noise3d(x*4,1,z*4)+.16*f_noise3d(x*19,2,z*19)-.42)) }
  texture_map {
   [.18 RingFloor finish { diffuse .75 specular .4 roughness .03 reflection { .02,.30 falloff 3 } }]
   [.50 pigment { bozo turbulence 1 octaves 5 scale .5 color_map { [.2 rgb <.085,.098,.102>] [.8 rgb <.125,.135,.132>] } }
    normal { bumps .05 scale .02 } finish { diffuse .8 specular .12 roughness .12 reflection { 0,.05 falloff 3 } }]
   [.85 pigment { bozo turbulence 1 octaves 5 scale .3 color_map { [.2 rgb <.110,.112,.105>] [.8 rgb <.155,.152,.136>] } }
    finish { diffuse .85 }]
  }
  transform RoundAt
 }
}
#macro WallSeams() // the wall's panels and painted birds, as beside the corridor behind the eye
 #for (I,0,3)
  object { Block(<-.012,.97,-.004>, <.012,3.5,.02>, .003) Matt(<.15,.17,.175>) transform { RoundWall(Chosen(array[4] {-81,-72,69.5,81}, I)) } }
 #end
 #for (I,0,7) // what came through the joint under the roof
  object { Streak(.35+.2*mod(I*3,4), .9+.45*mod(I*5,3), <.21,.20,.165>) translate y*3.49 transform { RoundWall(Chosen(array[8] {-79,-76.5,-73,-69.5,-66.5,66.5,69,71.5}, I)) } }
 #end
 #for (I,0,8)
  object {
   RingSwallow scale <-1,1,1>*(.25+.05*mod(I*3,4)) rotate z*(mod(I*7,5)*6-14)
   translate <0,Chosen(array[9] {1.75,2.35,2.05,2.80,3.12,3.20,2.86,2.30,1.80}, I),0>
   Matt(<.04,.13,.24>+(mod(I,5)=2)*<.46,.02,-.19>) no_shadow transform { RoundWall(Chosen(array[9] {-77.5,-74.5,-69,-66,-23.5,21,66,68,71}, I)) }
  }
 #end
#end
#declare LeftByAChild = union { // packed and ready, and then carried off without any of it
 object { Suitcase(.44,.30,.13, <.20,.075,.035>) rotate y*24 translate <-.22,0,.10> }
 #for (I,0,1)
  object { ArmyBoot scale .62 #if (I) rotate z*86 translate y*.035 rotate y*118 translate <.42,0,-.16> #else rotate y*28 translate <.36,0,.10> #end Plastic(<.30,.19,.025>) }
 #end
 union { // a bird on wheels, with its cord
  object { RingSwallow scale <.40,.40,14> translate <0,.155,-.014> FinePaint(<.50,.44,.32>) }
  object { Block(<-.13,.030,-.045>, <.13,.048,.045>, .005) Varnished(<.34,.19,.08>) }
  cylinder { <0,.04,0>, <0,.14,0>, .008 Varnished(<.34,.19,.08>) }
  #for (I,0,3) cylinder { <.085*(1-2*mod(I,2)),.030,-.060+.105*int(I/2)>, <.085*(1-2*mod(I,2)),.030,-.045+.105*int(I/2)>, .030 FinePaint(<.45,.06,.035>) } #end
  object { Tubing(array[6] {<.13,.04,0>,<.20,.006,.02>,<.30,.005,-.05>,<.38,.005,.03>,<.30,.005,.10>,<.42,.005,.16>}, .004) Cloth(<.42,.38,.28>) }
  rotate y*-20 translate <.06,0,-.40>
 }
 scale 1.12 translate <-2.22,0,-2.80>
}
#declare CartMarks = union { // of rubber, from a cart in a hurry
 #for (I,0,1)
  disc {
   y*.0012, y, 6.24+.56*I, 6.20+.56*I
   pigment { bozo turbulence .6 octaves 4 scale .35 color_map { [.30 rgbt <.02,.022,.024,1>] [.65 rgbt <.02,.022,.024,.35>] } } finish { diffuse .8 }
  }
 #end
 no_shadow no_radiosity #if (Far) no_image #end translate <-6.3,0,-7.6>
}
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
#else RingWalls(14, 18.1) object { Underfoot } object { FallenShades transform RoundAt } object { LeftByAChild transform RoundAt } object { CartMarks transform RoundAt } WallSeams() RingRound() RoundLamps()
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
 Gleam(Placed(<-.9,2.5,-5.9>,RoundAt), Placed(<-2.2,.15,-2.9>,RoundAt), .8, 24) // from the corridor's last hoop
#end
HotspotArea("scene333_smoke1anim__sheet", Placed(LeakAt+<-1.5,-.45,0>,SteamWayAt), Placed(LeakAt+<.35,1.05,-.8>,SteamWayAt))
HotspotArea("scene333to335", Placed(<-1.8,.1,0>,BulkheadWayAt), Placed(<1.8,3.1,.1>,BulkheadWayAt))
HotspotArea("scene333to340", Placed(<-1.9,.1,0>,SteamWayAt), Placed(<1.9,3.1,.1>,SteamWayAt))
HotspotArea("scene333to346", Placed(<-1.9,.1,0>,LabWayAt), Placed(<1.9,3.1,.1>,LabWayAt))
Hotspot("scene333Papers", object { box { <-1.543,-.035,-1.601>, <-.334,2.083,-1.599> } transform RoundAt })
Hotspot("scene333Bench", object { RoundBench transform RoundAt })
