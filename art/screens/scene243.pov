/* bake
scene243
scene243_cabinet_open  on scene243  Medicine=1
scene243_film1                on scene243  Film=1
scene243_film2                on scene243  Film=2
scene243_film3                on scene243  Film=3
scene243_film4                on scene243  Film=4
scene243_light1        on scene243  lamp xray *.3
scene243_light2        on scene243  lamp bed *.6
*/
// Screen 243: the ward, with the surgery's door (251), the light box and the medicine cabinet (246), and Pavo's bed (249).
#declare WiredGlass = 0;
#include "ward.inc"
// The stretcher's last strap is thin: it lies on the mattress, and hangs down free
#declare StrapZ = .41;
#declare Stretcher = object {
 Stretcher clipped_by { union { box { <-.4,.639,.36>, <.5,.77,.47> } box { <.3185,0,.36>, <.5,.8,.50> } inverse } }
}
#declare LooseStrap = union {
 #declare StrapOn = array[39][2];
 #for (J,0,38)
  #local A = pi/2*(1-max(0,min(J,30)-20)/10); #local Out = <cos(A),sin(A),0>; // across, round the edge, and down
  #local Hit = trace(StretcherBedding, <-.29+.0255*min(J,20),.69,StrapZ>+Out, -Out)+Out*.003;
  #if (J>30) #local Hit = <.325+.010*sin((J-30)*.55),.675-.036*(J-30),StrapZ+.004*(J-30)>; #end
  #for (I,0,1) #declare StrapOn[J][I] = Hit+z*(I-.5)*.052; #end
 #end
 object { Net(StrapOn, 38, 1) Hide(<.13,.06,.03>) }
 union {
  #for (I,0,1) Block(<-.004,-.036+I*.030,-.033>, <.004,-.030+I*.030,.033>, .002) Block(<-.004,-.036,-.033+I*.060>, <.004,0,-.027+I*.060>, .002) #end
  cylinder { <.003,-.004,0>, <.005,-.036,0>, .0025 }
  texture { Brass } translate <.318,.386,StrapZ+.032>
 }
}
#declare StretcherBedding = union { object { StretcherBedding } object { LooseStrap } }
#declare FallingCup = sphere { 0, .0001 } // just past the picture's edge: it belongs to those who stand at the bed
View(<.80,1.52,8.45>, <1.80,1.10,13>, 72)
Neglect(.35, 1)
LightPool(<3.2,.9,11.3>, 1.7, <1.35,1.14,.92>, <.84,.95,1.0>)
AirGlow(<1.36,1.72,12.55>, .5, XrayBlue*.07)
AirGlow(Placed(y*.3, LampAt), .35, WardAmber*.12)
Ward(4)
union { // a clean back for the medicine cabinet, and wire in its glass
 object { Block(<.013,.013,-.019>, <MedCabinetSize.x-.013,MedCabinetSize.y-.013,-.010>, .001) pigment { rgb <.40,.47,.40> } finish { diffuse .85 } }
 #if (!Medicine) // the net in its glass, too fine to be modelled from here
  box {
   <.046,.046,-.2140>, <MedCabinetSize.x-.046,MedCabinetSize.y-.046,-.2139>
   pigment {
    function { .999*exp(-pow(min(abs(mod(x-.02775,.0245)-.01225),abs(mod(y-.02775,.0245)-.01225))/.0017,2)) }
    color_map { [0 rgb <.30,.37,.36> transmit 1] [1 rgb <.30,.37,.36> transmit .58] }
   }
   finish { diffuse .9 } no_shadow no_radiosity #if (Far) no_image #end
  }
 #end
 transform MedAt
}
HotspotArea("scene243Collapse", <3.30,.3,12.6>, <4.6,2.7,13>)
Hotspot("scene243to246", union { object { XrayThing() } box { 0, MedCabinetSize*<1,1,-1> transform MedAt } })
Hotspot("scene243to251", object { SurgeryDoorThing })
HotspotArea("scene243to249", <2.45,.0,10.63>, <4.45,1.15,11.5>)
HotspotArea("lightbox", Placed(<-.5,-.24,0>, XrayAt), Placed(<.5,.24,.001>, XrayAt))
Hotspot("scene243Stretcher", object { StretcherBedding rotate y*24 translate <-.18,0,10.75> })
HotspotArea("scene243Cupboard", <.62,0,12.56>, <2.12,.95,12.6>)
