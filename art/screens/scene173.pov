/* bake
scene173
scene173_sign_*      on scene173  Named=1
scene173_gate_open   on scene173  GateOpen=1
scene173_door_sheet  on scene173  sprite 7 220x460  Ajar=0..1
*/
// Screen 173: the door of the auditorium (186). Whoever went in had to sign.
#declare Stitches = 1;
#include "gate_hall_near.inc"
View(Placed(<.50,1.30,-4.05>,AuditoriumAt), Placed(<1.60,1.22,0>,AuditoriumAt), 63) Neglect(.75, 1.1)
LightPool(Placed(<1.45,1.1,-.2>,AuditoriumAt), 1.5, <1.18,1.08,.94>, <.40,.54,.66>)
AirGlow(Placed(<SlantW/2,.12,-.12>,AuditoriumAt), .35, <.16,.07,.02>)
#for (I,-2,2) #if (I) AirGlow(Placed(<SlantW/2+I*.2,.02,-.04>,AuditoriumAt), .12, <.16,.065,.018>/abs(I)) #end #end
GateHall() object { GatePlaster } AtTheGate()
union {
 // The footlights still burn in there: their light comes under the doors, and less and less of it between them
 box {
  <AudX+.01,0,-.003>, <AudX+AudW-.01,.010,0>
  pigment { function { (.25+.75*exp(-pow((x-1.27)/.45,2)))*(.7+.6*f_noise3d(x*9,0,0)) }
   color_map { [0 rgb <.10,.03,.006>] [.4 rgb <.62,.23,.06>] [1 rgb <1.7,.95,.42>] } }
  finish { diffuse 0 emission LampOn } no_shadow
 }
 #if (!Ajar)
  box {
   <AudX+AudW/2-.0032,.01,.02>, <AudX+AudW/2+.0032,AudH-.01,.021>
   pigment { function { exp(-y*1.5)*(.75+.5*f_noise3d(0,y*7,0)) } color_map { [0 rgb <.012,.003,.001>] [.3 rgb <.30,.10,.025>] [1 rgb <1.4,.66,.25>] } }
   finish { diffuse 0 emission LampOn } no_shadow
  }
 #end
 #if (LampOn)
  light_source {
   <SlantW/2,.10,-.10>,
    rgb <1,.48,.16>*1.3 spotlight point_at <SlantW/2,0,-.7> radius 50 falloff 88 fade_distance .7 fade_power 2
  }
 #end
 // They came out in a hurry, and trod on what they had signed
 #for (I,0,6)
  object {
   Label(Chosen(array[3] {25,24,31}, I), .21, .297) rotate x*90 rotate y*I*67
   translate <2.25-.27*I+.2*sin(I*2.4),.002+I*.0004,-.30-.17*mod(I*3,5)>
  }
 #end
 transform AuditoriumAt }
// One of them forgot an umbrella
union { #for (I,0,6) cone { <0,.06,0>, .004, <.026,.60,0>, .017 rotate y*I*51 Cloth(<.035,.04,.05>) } #end cylinder { 0, y*.74, .006 texture { Chrome } }
 object {
  Tubing(array[5] {<0,.70,0>,<0,.80,0>,<-.035,.845,0>,<-.075,.81,0>,<-.078,.77,0>}, .011)
  Varnished(<.36,.20,.08>)
 } rotate x*11 rotate z*-3 translate <2.29,0,-.19> transform AuditoriumAt
 }
WhiteTube(<0,HallTop-.06,8.1>, x, 0, 1.05)
#declare LampColor = <1,.80,.56>; Gleam(Placed(<.2,3.2,-1.9>,AuditoriumAt), Placed(<1.55,1.25,0>,AuditoriumAt), 1.25, 34)
Hotspot("scene173Door", box { <AudX,0,0>, <AudX+AudW,AudH,.01> transform AuditoriumAt })
Hotspot("scene173_door_sheet", box { <AudX,0,0>, <AudX+AudW/2+.01,AudH,.01> transform AuditoriumAt })
Hotspot("scene173Register", box { <-2.17,.7,9.58>, <-1.75,.9,9.94> })
