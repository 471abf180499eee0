/* bake
scene231
scene231_hexkey          on scene231  Hexkey=1
scene231_hose            on scene231  Hose=1
scene231_laserboxlid_off on scene231  Lid=2
scene231_microscopelight on scene231_laserboxlid_off  Solved=1
scene231_redbox_open     on scene231  RedBox=1
scene231_slide1          on scene231  Slide=1
scene231_slide2          on scene231  Slide=2
scene231_slide3          on scene231  Slide=3
scene231_slide4          on scene231  Slide=4
scene231_text_*          on scene231  Named=1
scene231_light1          on scene231  lamp spot *.5
scene231_light2          on scene231  lamp tube *.5
*/
// Screen 231: the engineering laboratory, as one enters. Ahead the great microscope (232), on the right the shelf and a bench (236).
#include "laser_box_near.inc"
#include "red_box_near.inc"
View(<-.75,1.42,.15>, <.42,1.16,4.4>, 70)
Neglect(.65, 1) LightPool(<.4,1.1,4>, 2, <1.45,1.28,1.05>, <.55,.65,.85>) AirGlow(BenchBulb, .3, Warm*.35) AirGlow(<-2.55,BeamY,BeamZ>, .5, Red*.4)
// the microscope's shadow is as long as the wall: finer steps
#macro Wide(A, B, N, M)
 #if (!Glance)
  area_light A, B, #if (M>1) 5, 5 #else 17, 1 #end adaptive 1
  #if (!Plain) jitter #end
  #if (M>1) circular orient #end
 #end
#end
EngineeringRoom() object { LaserFeed } object { LeftAtBox } object { LensApart } union { object { LampSocket } object { SolderingMat } translate y*BenchY transform ScopeBenchAt }
LaserWarning()
// When paper was no longer large enough, the wall had to do: charcoal round and round, drawn inwards, and chalk for the ring of light
#declare Stroke = function(x,y,r,n) { f_noise3d((x*cos(2.6*r)-y*sin(2.6*r))/(r+.02)*1.7+n, (x*sin(2.6*r)+y*cos(2.6*r))/(r+.02)*1.7, r*34) }
#macro Charcoal(Reach, Soft, N, C, Clear) // strokes of the colour C as far as REACH, where they become few
 texture {
  pigment { function { min(.999,max(0,(sqrt(x*x+y*y)-Reach)/Soft+1.5*(Stroke(x,y,sqrt(x*x+y*y),N)-.5)+.5)) }
   color_map { [0 rgbt <C.x,C.y,C.z,Clear>] [.42 rgbt <C.x,C.y,C.z,Clear+.08>] [.58 rgbt <C.x,C.y,C.z,1>] } }
  finish { diffuse .95 }
 }
#end
box { <-1,-1,0>, <1,1,.0005>
 Charcoal(.66, .50, 9, <.70,.57,.51>, .30)
 Charcoal(.58, .18, 3, <.018,.018,.023>, .04)
 Charcoal(.36, .50, 5, <.003,.003,.004>, 0)
 scale <.66,.66,1> translate <-1.16,2.25,4.799> no_shadow #if (Far) no_image #end }
// What did not come near enough lies on the floor
#local S = seed(14);
#for (I,0,12)
 object {
  Sheet(min(5,1+int(rand(S)*5))) translate <-.12,-.16,0> scale <1,1,.12> rotate x*(89.4+.6*rand(S)) rotate y*360*rand(S)
  translate <-1.7+2.5*rand(S),.004+.002*I,2.1+1.5*rand(S)>
 }
#end
// and in the basket under the bench, where a little light comes from the floor
union {
 lathe { linear_spline 5, <0,.01>, <.13,.01>, <.17,.36>, <.165,.36>, <.125,.02> pigment { rgb <.16,.17,.17> } finish { diffuse .8 specular .2 } }
 torus { .168,.006 translate y*.36 texture { Zinc } }
 #for (I,0,8)
  object {
   Chunk(mod(I,8)) scale .17 rotate <I*80,I*50,0> translate <.095*sin(I*2.4)*(I<7),.335+.045*(I>5)+.02*mod(I,2),.095*cos(I*2.4)*(I<7)>
   pigment { bozo scale .05 translate I color_map { [.66 rgb <.44,.41,.34>] [.68 rgb .02] } } finish { diffuse .85 }
  }
 #end
 translate <-.62,0,4.35>
}
object { AnyCarton(.52, .36, .36, 2) rotate y*-8 translate <-1.42,0,4.30> }
Wash(<-.9,.30,3.75>, <.16,.20,.27>, .9)
object { AnyCrate(.62, .46, .44, 2) rotate y*16 translate <-2.45,0,3.05> }
union {
 cylinder { 0, x*.5, .07 }
 object { Drum(.085, .05, .008) rotate -z*90 translate x*.46 }
 texture { OldBrass } rotate y*20 rotate z*8 translate <-2.35,.55,3.15>
}
#for (I,0,2) object { Hanging(<-2.6,2.84-.03*I,2.6+.2*I>, <.20,2.88,4.2>, .05+.04*I, .014) texture { BlackRubber } } #end
ScopeScreen()
Hotspot("scene231to232", union {
 object { Microscope transform MicAt }
 object { LaserBody transform LaserAt }
 object { OpticalBox }
 object { SlateBench(2.85, .98) translate <-1.78,0,4.78> }
})
Hotspot("scene231to236", union { object { ShelfThing } object { ScopeFace transform ScopeAt } object { SlateBench(2.15, .80) transform ScopeBenchAt } })
Hotspot("scene231Drawings", object { Drawings })
HotspotArea("scene231Whirl", <-1.80,1.68,4.79>, <-.52,2.84,4.8>)
