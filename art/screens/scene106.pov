/* bake
scene106_doorclosed
scene106_dooropen    on scene106_doorclosed  Upper=1
scene106_light1      on scene106_doorclosed  lamp below *.3
scene106_light2      on scene106_doorclosed  lamp up *.3
scene106_light3      on scene106_doorclosed  lamp upper *.4
*/
// Screen 106: where the stairs turn. Left they lead on up to a door (107), right back down (104).
#declare RailShadows = 0; // on the steps they look like burns
#include "upper_landing.inc"
// Feet wore the runner pale, left and right of its middle, and down to the jute on some steps' edges
#declare Trod = function(x,y,z) {
 exp(-pow((abs(x)-.105)/.110,2))*(.24+.90*exp(-pow((z/.27+.03-floor(z/.27+.03))/.24,2)))
 *exp(-pow((1-y/.18+.045+floor(y/.18-.045))/.32,2))*(.15+1.45*f_noise3d(x*6,y*3.7,z*2.5))
}
#undef Felted
#macro Felted(C)
 texture {
  pigment {
   function { min(.99,max(0,Trod(x,y,z)*(.25+1.7*f_noise3d(x*38,y*38,z*38))+.10*(f_noise3d(x*70,y*70,z*70)-.4))) }
   pigment_map {
    [.08 granite scale .03 color_map { [0 rgb C*.72+.004] [1 rgb C*.98+.010] }]
    [.42 granite scale .02 color_map { [0 rgb C*.95+<.03,.022,.016>] [1 rgb C*1.20+<.06,.05,.036>] }]
    [.66 granite scale .012 color_map { [0 rgb <.17,.10,.065>] [1 rgb <.36,.25,.16>] }]
   }
  }
  normal { granite .12 scale .02 }
  finish { diffuse .95 }
 }
#end
View(<6.82,3.5,3.15>, <2.4,3.0,2.92>, 88)
Neglect(.6, 1) LightPool(<2.8,3.7,3.5>, 2.0, <1.22,1.10,.94>, <.42,.50,.65>) AirGlow(<1.62,6.0,2.3>, .6, Warm*.2) AirGlow(<3.9,2.75,4.30>, .5, Warm*.22)
UpperLanding()
// UpperLights with a dimmer tube and a strong lamp among the swallows, or the landing's shadow would cut that wall in two
union {
 #declare LampColor = <1,.72,.40>;
 Called("up") CageLamp(<6.9,3.75,3.75>, -x, 1.05) Called("upper") CageLamp(<1.5,6.0,2.3>, x, 1.0) CageLamp(<3.9,2.75,4.45>, -z, .9)
 #declare LampColor = GlowBelow; Called("below") Shine(<4.7,-2.8,2.4>, .8, 1.3)
 #declare LampColor = <.75,.95,.90>; Tube(<2.2,3.25,3.0>, 1.1, z, .30)
 clipped_by { box { <2,3.35,2.5>, <2.4,4.6,3.5> inverse } }
}
#if (LampOn) light_source { <3.95,2.85,3.70>, rgb <1,.66,.34>*1.7 fade_distance .75 fade_power 2 Wide(x*.25, y*.25, 4, 4) } #end
// Plaster fell beside it, and lies on the steps; a conduit leads down to the lamp
object { LostPlaster(.80, .58) translate <4.86,3.30,4.449> } object { WallCrack(.8, 1.1, 1) translate <4.62,3.85,4.449> }
union {
 cylinder { <3.9,2.85,4.432>, <3.9,6.2,4.432>, .013 }
 #for (I,0,3) object { Block(<3.865,3.12+I*.7,4.414>, <3.935,3.15+I*.7,4.45>, .004) } #end
 texture { CastIron }
}
#for (I,0,8) object { Debris(<5.44-I*.27,1.98+I*.18,1.70>, <5.68-I*.27,1.98+I*.18,2.92>, 7, .045, 2) } #end
HotspotShape("scene106to104", array[5] { <1.5,2.4,3.05>, <1.5,2.4,4.45>, <4.2,2.5,4.45>, <4.4,.2,4.4>, <4.4,.2,3.15> })
HotspotArea("scene106to107", <5.6,1.8,1.7>, <3.0,3.7,2.9>)
Hotspot("scene106to107_2", object { UpperDoor })
Hotspot("scene106Level", object { LevelSign })
#if (Upper) #include "second_level.inc" #end
