/* bake
folder scenes/scene325_assets
scene325
scene325_alarm  on scene325  lamp alarm unlit *1.2  Alarm=1
*/
// Close-up 325: the shutdown console, straight on. The game draws what its four glasses show, and wakes its lamps.
#ifndef (Alarm) #declare Alarm = 0; #end
#include "kit.inc"
#include "soft.inc"
#include "moulded.inc"
#include "console.inc"
#macro KeySign(K) // engraved on a key; no letters, so that none seems to be a code
 #macro Stroke(X, Z, W, H) box { <X-W/2,0,Z-H/2>, <X+W/2,.0005,Z+H/2> } #end
 union {
  #switch (K)
   #case (0) Stroke(0,0,.014,.003) Stroke(0,.006,.014,.003) #break
   #case (1) Stroke(0,0,.003,.015) Stroke(0,0,.013,.003) #break
   #case (2) difference { cylinder { 0, y*.0005, .0072 } cylinder { -y, y, .0045 } } #break
   #case (3) Stroke(-.005,0,.003,.014) Stroke(.0005,-.0055,.011,.003) #break
   #case (4) prism { linear_spline 0, .0005, 4, <-.006,-.005>, <.006,-.005>, <0,.006>, <-.006,-.005> } #break
   #case (5) Stroke(0,-.005,.014,.003) Stroke(-.003,.002,.008,.003) #break
   #case (6) union { Stroke(0,0,.015,.003) Stroke(0,0,.003,.015) rotate y*45 } #break
   #else cylinder { 0, y*.0005, .0036 }
  #end
  pigment { granite scale .01 color_map { [.3 rgb <.26,.29,.28>] [.6 rgb <.52,.57,.54>] } } no_shadow #if (Far) no_image #end
 }
#end
// Round each glass a pressed frame, its paint worn off along the edge, and on its inner slope the phosphor's light
#declare FramePaint = texture {
 pigment { bozo turbulence .7 octaves 4 scale .09 color_map { [.2 rgb <.060,.076,.086>] [.8 rgb <.036,.046,.053>] } }
 normal { bumps .10 scale .0016 }
 finish { diffuse .8 specular .5 roughness .03 }
}
#declare FrameEdge = texture {
 bozo turbulence .9 octaves 5 scale <.03,.03,.01>
 texture_map { [.54 FramePaint] [.57 pigment { rgb <.34,.37,.38> } finish { diffuse .5 specular .8 roughness .02 metallic }] }
}
// what the small glasses mirror of a lamp above, bent by their bulge
#declare LampMirrored = function(x,y) { .55*exp(-pow((y-.80+.16*x*x)/.07,2))*exp(-pow((x+.25)/.42,6))+.10*exp(-pow(x+.95,2)*5-pow(y-.9,2)*2) }
#macro GlassFrame(Lo, Hi, Wide, Deep, Slope)
 #local At = (Lo+Hi)/2; #local W = (Hi.x-Lo.x)/2; #local H = (Hi.y-Lo.y)/2; #local In = Wide*Slope;
 object { Moulded(At, array[3][5] { {W+Wide,H+Wide,.012,.01,0}, {W+Wide,H+Wide,.012,-Deep+.004,0}, {W+Wide-.0006,H+Wide-.0006,.011,-Deep+.0020,0} }) texture { FramePaint } }
 object { Moulded(At, array[4][5] { {W+Wide-.0006,H+Wide-.0006,.011,-Deep+.0020,0}, {W+Wide-.0015,H+Wide-.0015,.0105,-Deep+.0007,0}, {W+Wide-.0030,H+Wide-.0030,.010,-Deep,0}, {W+Wide-.0045,H+Wide-.0045,.010,-Deep-.0001,0} }) texture { FrameEdge } }
 object { Moulded(At, array[5][5] { {W+Wide-.0045,H+Wide-.0045,.010,-Deep-.0001,0}, {W+In+.001,H+In+.001,.010,-Deep-.0001,0}, {W+In-.001,H+In-.001,.009,-Deep+.0010,0}, {W+In*.8,H+In*.8,.008,-Deep+.004,0}, {W+In*.5,H+In*.5,.007,-.022,0} }) texture { FramePaint } }
 object {
  Moulded(At, array[4][5] { {W+In*.5,H+In*.5,.007,-.022,0}, {W+.0032,H+.0032,.008,-.0185,0}, {W-.0004,H-.0004,.010,-.0166,0}, {W-.0036,H-.0036,.010,-.0156,0} })
  uv_mapping
  pigment { gradient y color_map { [0 rgb <.005,.020,.027>] [.33 rgb ConsoleCyan*.12] [.62 rgb ConsoleCyan*.40] [.74 rgb ConsoleCyan*.22] [.88 rgb 0] } }
  finish { diffuse .1 emission LampOn specular .4 roughness .03 }
 }
#end
View(ConsoleMiddle-z*2.228, ConsoleMiddle, 39.5)
Neglect(.3, .3)
object { ConsoleMachine(0) } ConsoleHers()
union { // From near by: the phosphor glows in lines, the ring has burnt into it
 #for (I,0,3) #local Lo = ConsoleGlassLo[I]; #local Size = ConsoleGlassHi[I]-Lo; #local Lines = Size.y*420;
  polygon { 5, <-1,-1>, <1,-1>, <1,1>, <-1,1>, <-1,-1>
   pigment {
    function { .62*((1-pow(x,4))*(1-pow(y,4))*(.62+.13*sin(y*Lines))+(I=0)*.22*exp(-pow((sqrt(x*x*1.95+y*y)-.88)*16,2)))+(I>0)*LampMirrored(x,y) }
    color_map { [0 rgb <.002,.006,.009>] [.62 rgb <.004,.030,.042>] [1 rgb <.045,.115,.135>] }
   }
   finish { diffuse 0 emission LampOn } no_shadow scale <Size.x/2,Size.y/2,1> translate Lo+Size/2-z*.0015 } #end
 #for (I,0,3) GlassFrame(ConsoleGlassLo[I], ConsoleGlassHi[I], Chosen(array[4] {.0265,.0150,.0088,.0088}, I), Chosen(array[4] {.044,.033,.031,.031}, I), select(I,.6,.6,.45)) #end
 // The desk's polish mirrors what the game will draw on the great glass
 polygon { 5, <-1,-1>, <1,-1>, <1,1>, <-1,1>, <-1,-1>
  pigment { function { (.2+.8*exp(-pow(x/.62,8))*pow(sin((y+.88)*8.9),2))*exp(-pow(x/.95,8)-pow(y/.95,8)) } color_map { [0 rgb 0] [1 rgb ConsoleCyan*.9] } }
  finish { diffuse 0 emission LampOn } no_image no_shadow no_radiosity scale <.46,.33,1> translate ConsoleGlassLo[0]/2+ConsoleGlassHi[0]/2-z*.002 }
 box { <-.795,.0001,-.335>, <.795,.0004,-.005> pigment { rgbt 1 } finish { diffuse 0 reflection .16 } no_shadow rotate -x*12 translate <0,-.345,.01> }
 // a lid over the maker's plate, of which the frame would leave but a red strip
 object { Block(<-.045,.445,-.008>, <.045,.4710,.02>, .002) texture { ConsoleBlack } }
 #for (S,-1,1,2) #for (I,0,3) object { Screw(.005) translate <S*.491,-.22+I*.21,-.044> } #end #end
 union {
  #for (J,0,2) #for (I,0,15) object { KeySign(mod(I*5+J*3+int(I/4),8)) translate <-.327+I*.0432,.0171,-.204+J*.054> } #end #end
  rotate -x*12 translate <0,-.345,.01> }
 translate ConsoleMiddle }
// The wall behind it, of steel panels
#declare PanelPaint = texture {
 pigment { bozo turbulence .8 octaves 5 scale <.25,.6,.3> color_map { [.2 rgb <.050,.110,.140>] [.8 rgb <.028,.066,.088>] } }
 normal { bumps .04 scale .05 }
 finish { diffuse .8 specular .35 roughness .05 }
}
#for (I,0,3) #for (J,0,1) object { Block(<-1.56+I*.78,.6+J*1.13,.62>, <-.79+I*.78,1.72+J*1.13,.66>, .006) texture { PanelPaint } } #end #end
#if (LampOn) light_source { <.1,2.30,.30>, rgb <.20,.62,.85>*2.2 fade_distance .45 fade_power 2 } #end // the hall's, on that wall and along the upper edges
CloseUpLight(<.60,.92,1.10>, 1.15)
#declare LampColor = ConsoleCyan; Shine(ConsoleMiddle+<0,-.16,-.36>, .55, .30) // what the glass throws on its own desk
#declare LampColor = Warm; Shine(ConsoleMiddle+<.55,-.10,-.36>, .9, .25) // somebody's cup
#declare LampColor = <1,.60,.26>; Shine(ConsoleMiddle+<-.85,-.08,-.42>, 1.6, .40) // the lamp by her bed
#if (Alarm) #declare LampColor = <1.6,.10,.04>; #for (S,-1,1,2) Called("alarm") Shine(ConsoleMiddle+<S*.562,.40,-.30>, 1.2, .45) #end #end
#for (I,0,3) HotspotFlat(concat("glass",str(I+1,0,0)), ConsoleGlassLo[I]+ConsoleMiddle, ConsoleGlassHi[I]*<1,1,0>+ConsoleGlassLo[I]*z+ConsoleMiddle) #end
HotspotFlat("lamps", ConsoleLampAt(0)-<.011,.0065,.002>+ConsoleMiddle, ConsoleLampAt(ConsoleLamps-1)+<.011,.0065,-.002>+ConsoleMiddle)
HotspotFlat("scene325Photos", ConsoleMiddle+<.525,-.255,-.016>, ConsoleMiddle+<.765,-.150,-.016>)
