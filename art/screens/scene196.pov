/* bake
scene196_base
scene196_slide1   Slide=1
scene196_slide2   Slide=2
scene196_slide3   Slide=3
*/
// Screen 196: through the window: the stage, and what the machine throws on its screen.
#include "projector.inc"
#declare ScreenLight = SlideColors[Slide];
View(<-.35,2.2,BackZ-.3>, <.72,1.62,-2.3>, 50)
LightPool(<ScreenX,1.2,-.5>, 3.4, <1.15,1.1,1.05>, <.3,.36,.55>)
AirBeam(<.68,2.9,BackZ-1>, ScreenAt, 11, ScreenLight*.22)

// The screen in its black border
#if (Slide) object { SlidePicture(Slide, 1.25) rotate y*180 scale <ScreenW,ScreenW,1> translate ScreenAt }
#else box { -<ScreenW/2,ScreenW*.35,0>, <ScreenW/2,ScreenW*.35,.01> // no slide: only the lamp
 pigment { spherical scale 2.7 color_map { [0 rgb <.10,.11,.13>] [.45 rgb <.62,.55,.40>] [.8 rgb <1,.88,.62>] } }
 finish { diffuse 0 emission 1 } translate ScreenAt } #end
box { <-6,0,-2.5>, <7,HallTop+1,-2.4> Felted(<.012,.012,.016>) }

// Curtains tied back, and a pelmet in swags
#declare Drape = array[25][49];
#for (J,0,24) #for (I,0,48) #local Y = StageY+3.5*J/24; #local Drawn = .55*exp(-abs(Y-1.75)*1.1);
 #declare Drape[J][I] = <Drawn+(1.45-Drawn)*I/48, Y, .08*sin(I*.9+sin(I*.23))+.1>; #end #end
#declare Swag = array[25][13];
#for (J,0,24) #for (I,0,12) #declare Swag[J][I] = <I/12-.5, -J/24*(.22+.34*sin(pi*I/12)), .035*sin(J*1.3)*sin(pi*I/12)>; #end #end
#declare Braid = texture { pigment { rgb <.50,.30,.06> } finish { specular .4 roughness .05 } }
union {
 #for (S,-1,1,2) union { object { Net(Drape, 24, 48) texture { Plush } } object { Curtain(3.2, 4, 9) translate <1.1,4.7,-.15> }
  torus { 1, .03 scale <.48,1,.2> rotate z*14 translate <1,1.8,.1> texture { Braid } } cone { <.75,1.7,.32>, .02, <.75,1.4,.32>, .06 texture { Braid } }
  translate x*(ScreenW/2+.02) scale <S,1,1> } #end
 #for (I,-4,4)
  union {
   object { Net(Swag, 24, 12) texture { Plush } }
   #for (K,0,11) cylinder { Swag[24][K], Swag[24][K+1], .022 texture { Braid } } #end translate <I,3.86,.4>
  }
 #end
 box { <-5,3.8,.3>, <5,5,.44> texture { Plush } } cylinder { <-5,3.84,.46>, <5,3.84,.46>, .03 texture { Braid } }
 translate <ScreenX,0,-2.1> }

// The stage, as the last speaker left it
#declare PanelledLectern = union { // its grain runs up, and the mountain's rings face the hall
 union {
  Block(<-.30,0,-.16>, <.30,1.02,.16>, .012)
  Block(<-.36,0,-.2>, <.36,.07,.2>, .012)
  #for (S,-1,1,2)
   Block(<S*.24-.04,.11,.15>, <S*.24+.04,.99,.178>, .006)
   Block(<-.20,.55+S*.40-.04,.15>, <.20,.55+S*.40+.04,.176>, .006)
  #end
  VarnishedUp(<.15,.062,.032>)
 }
 union {
  object { Block(<-.38,-.02,-.27>, <.38,.02,.25>, .012) }
  object { Block(<-.38,0,-.27>, <.38,.045,-.24>, .01) }
  Varnished(<.15,.062,.032>) rotate -x*16 translate y*1.08
 }
 union { #for (I,1,3) torus { .045*I,.007 rotate x*90 } #end sphere { 0, .016 } translate <0,.55,.163> texture { Brass } }
 object { Tubing(array[4] {<.25,1.12,.14>,<.26,1.24,.15>,<.22,1.35,.08>,<.18,1.39,.0>}, .007) texture { Chrome } }
 cylinder { <.18,1.39,0>, <.16,1.40,-.075>, .021 texture { Dark } }
 sphere { <.16,1.40,-.075>, .026 texture { FineSteel } }
}
object { Stage }
object { Microphone translate <-1.25,StageY,.3> }
object { PanelledLectern rotate y*12 translate <2.15,StageY,.1> }
#declare WoodTint = <.75,.55,.42>; Boards(<-HallSide,StageY,-2.4>, <HallSide+1,StageY+.004,StageEdge-.25>, .19, x)
object { Papers(<.4,StageY+.008,-.4>, <1.8,StageY+.008,.8>, 7, 2) } object { CableOn(<-1.25,StageY+.014,.3>, <-3,StageY+.014,-.8>, .009, 2) }
object { AnyChair(<.2,.03,.02>, 0) rotate y*160 translate <3.5,StageY,-.3> }
object { Rows } box { <-HallSide,-.2,-2>, <HallSide+1,0,BackZ> Felted(<.075,.03,.028>) }

// The screen lights the hall, the footlights the curtains
light_source { <.68,2.6,-1.9>, rgb (ScreenLight*.75+.15)*1.7 fade_distance 2.6 fade_power 2 Wide(x*2, y*1, 5, 3) }
#for (S,-1,1,2)
 light_source {
  <ScreenX+S*2.2,StageY+.12,StageEdge+.25>,
   rgb <1,.60,.28>*2.2 fade_distance 1.7 fade_power 2 spotlight point_at <ScreenX+S*2.6,1.7,-2> radius 25 falloff 65
 }
#end
light_source { <.68,3,BackZ-1>, rgb <.5,.6,.85>*2.6 shadowless fade_distance 2 fade_power 2 }
#for (I,0,8) #if (I!=2 & I!=6) AirGlow(<-2.8+I*.7,StageY+.14,StageEdge-.25>, .22, <1,.55,.2>*.9) #end #end
HotspotGrown("scene196Clue", box { ScreenAt-<ScreenW/2,ScreenW*.35,0>, ScreenAt+<ScreenW/2,ScreenW*.35,.01> }, 0)
