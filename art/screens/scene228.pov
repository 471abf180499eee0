/* bake
scene228             Fan1=0 Fan2=0
scene228_fan1_sheet  on scene228  sprite 23 300x216  Fan1=0..344.35
scene228_fan2_sheet  on scene228  sprite 15 300x216  Fan2=0..336
scene228_light1      on scene228  lamp glass *.3
scene228_light2      on scene228  lamp fans *.4
*/
// Screen 228: two coolers, and the computer between them (229).
#include "servers.inc"
View(<-.82,1.62,5.75>, <-.84,.93,8.3>, 63)
RoomItself() Coolers()
// The large cooler's pipes, white with frost, and the box that feeds it
#for (I,0,1) #local X = -2.32+I*.2; union { cylinder { <X,.6,8.9>, <X,2.75,8.9>, .055 FinePaint(<.30,.36,.40>) } #for (J,0,1) object { Flange(.055) rotate z*90 translate <X,1.35+J*.62+I*.1,8.9> texture { FineSteel } } #end } #end
object { Gauge(.075, 70) translate <-2.12,1.72,8.82> }
union { object { Block(<-.16,-.2,-.1>, <.16,.2,0>, .012) texture { Faceplate } } object { Label(21, .15, .15) translate <-.075,-.13,-.101> } object { PilotLamp(.018, <1,.5,.1>, 1) translate <0,.11,-.1> }
 #for (I,0,2) object { Tubing(array[4] {<I*.08-.08,-.19,-.05>,<I*.08-.08,-.4,-.06>,<I*.2-.15,-.72,-.05>,<I*.32-.2,-1.0,-.04>}, .013) texture { BlackRubber } } #end cylinder { <0,.2,-.03>, <0,1.2,-.03>, .016 texture { Zinc } } translate <-1.70,1.66,9> }
// It has gone on printing what it counted
#declare Printout = spline { natural_spline -.1,<0,.76,8.6> 0,<0,.765,8.5> .2,<0,.768,8.12> .28,<0,.745,7.99> .4,<0,.55,7.97> .6,<.02,.18,7.99> .7,<.04,.03,7.9> .8,<.08,.09,7.76> .9,<.12,.015,7.62> 1,<.16,.01,7.45> 1.1,<.2,.01,7.3> }
mesh2 { vertex_vectors { 122 #for (I,0,60) , Printout(I/60)-x*.1, Printout(I/60)+x*.1 #end } uv_vectors { 122 #for (I,0,60) , <0,I>, <1,I> #end } face_indices { 120 #for (I,0,59) , <2*I,2*I+1,2*I+2>, <2*I+1,2*I+3,2*I+2> #end }
 uv_mapping pigment { function { (abs(x-.5)<.38)*(mod(y,1)<.4)*(f_noise3d(x*9,floor(y)*3.3,0)>.4) } color_map { [0 rgb <.62,.60,.50>] [1 rgb <.16,.18,.18>] } } translate -x*1.255 }
#declare LampColor = <1,.52,.16>; Shine(<-1.62,1.80,8.66>, 1.0, .35)
ColdLight(<-.4,2.4,7.0>, .9)
Called("glass") #declare LampColor = <.4,.75,1>; Shine(<-.85,1.15,7.95>, .35, .5)
Called("fans") #declare LampColor = Ice; Shine(Cooler1At+<0,1.5,0>, .5, .6)
HotspotGrown("scene228to229", object { ComputerThing }, .02)
Hotspot("scene228_fan1_sheet", FanOf(1.02, Cooler1At))
Hotspot("scene228_fan2_sheet", FanOf(.80, Cooler2At))
