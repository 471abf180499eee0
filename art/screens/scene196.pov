/* bake
scene196_base
scene196_slide1   Slide=1
scene196_slide2   Slide=2
scene196_slide3   Slide=3
*/
// Screen 196: through the window: the stage, and what the machine throws on its screen.
#declare LecternAside = .12;
#declare StageCable = 0;
#include "projector.inc"
#declare ScreenLight = SlideColors[Slide];
View(<-.35,2.2,BackZ-.3>, <.72,1.62,-2.3>, 50)
LightPool(<ScreenX,1.2,-.5>, 3.4, <1.15,1.1,1.05>, <.3,.36,.55>)
AirBeam(<.68,2.9,BackZ-1>, ScreenAt, 11, ScreenLight*.22)

// What is on the screen
#if (Slide) object { SlidePicture(Slide, 1.25) rotate y*180 scale <ScreenW,ScreenW,1> translate ScreenAt }
#else box { -<ScreenW/2,ScreenW*.35,0>, <ScreenW/2,ScreenW*.35,.01> // no slide: only the lamp
 pigment { spherical scale 2.7 color_map { [0 rgb <.10,.11,.13>] [.45 rgb <.62,.55,.40>] [.8 rgb <1,.88,.62>] } }
 finish { diffuse 0 emission 1 } translate ScreenAt } #end
// Its edge is soft, or it would run in steps along the black frame; and the planks shine where it stands
#declare Seen = union {
 box {
  <-ScreenW/2,-ScreenW*.35,.0115>, <ScreenW/2,ScreenW*.35,.012>
  pigment { function { min(1, min(ScreenW/2-abs(x), ScreenW*.35-abs(y))/.03) } color_map { [.38 rgb .006] [.80 rgbt <.006,.006,.006,1>] } }
  translate ScreenAt
 }
 box {
  <ScreenX-2,StageY+.0068,-2.24>, <ScreenX+2,StageY+.0072,.5>
  pigment {
   function { max(0, 1-pow((z+2.24)/2.7, .7))*max(0, 1-pow(abs(x-ScreenX)/2, 6)) }
   color_map { [0 rgbt <0,0,0,1>+ScreenLight*.5] [1 rgbt <0,0,0,.58>+ScreenLight*select(Slide,0,.48,.3)] }
  }
  finish { diffuse 0 emission 1 }
 }
 no_shadow no_radiosity #if (Far) no_image #end
}
object { Seen }
object { StageSet }
object { // the microphone's cable lies across the light, or it would be lost on the planks
 Tubing(array[6] { <-1.25,0,.30>, <-1.60,0,.14>, <-2.05,0,.12>, <-2.60,0,.20>, <-3.20,0,.10>, <-3.90,0,.12> }, .0085)
 Plastic(<.19,.175,.145>) translate y*(StageY+.0130)
}
union { // the chair throws no shadow: it is dark under its feet
 #for (I,0,3)
  disc {
   0, y, 1 pigment { cylindrical color_map { [0 rgbt <.006,.003,.002,1>] [.7 rgbt <.006,.003,.002,.12>] } }
   scale <.075,1,.13> translate <.04+.34*mod(I,2),.0062,.04+.38*int(I/2)>
  }
 #end
 no_shadow #if (Far) no_image #end rotate y*160 translate <3.5,StageY,-.3>
}

// The screen lights the hall, the footlights the curtains
#if (LampOn) light_source { <.68,2.6,-1.9>, rgb (ScreenLight*.75+.15)*1.7 fade_distance 2.6 fade_power 2 Wide(x*2, y*1, 5, 3) } #end
#for (S,-1,1,2)
 #if (LampOn) light_source {
  <ScreenX+S*2.2,StageY+.12,StageEdge+.25>,
   rgb <1,.60,.28>*2.2 fade_distance 1.7 fade_power 2 spotlight point_at <ScreenX+S*2.6,1.7,-2> radius 25 falloff 65
 } #end
#end
#if (LampOn) light_source { <.68,3,BackZ-1>, rgb <.5,.6,.85>*2.6 shadowless fade_distance 2 fade_power 2 } #end
#for (I,0,8) #if (I!=2 & I!=6) AirGlow(<-2.8+I*.7,StageY+.14,StageEdge-.25>, .22, <1,.55,.2>*.9) #end #end
HotspotGrown("scene196Clue", box { ScreenAt-<ScreenW/2,ScreenW*.35,0>, ScreenAt+<ScreenW/2,ScreenW*.35,.01> }, 0)
