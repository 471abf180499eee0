/* bake
folder scenes/scene325_assets
scene325
scene325_alarm  on scene325  lamp alarm unlit *1.2  Alarm=1
*/
// Close-up 325: the shutdown console, straight on. The game draws what its four glasses show, and wakes its lamps.
#ifndef (Alarm) #declare Alarm = 0; #end
#include "kit.inc"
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
View(ConsoleMiddle-z*2.228, ConsoleMiddle, 39.5)
Neglect(.3, .3)
object { ConsoleMachine(0) } ConsoleHers()
union { // From near by: the phosphor glows in lines, the ring has burnt into it
 #for (I,0,3) #local Lo = ConsoleGlassLo[I]; #local Size = ConsoleGlassHi[I]-Lo; #local Lines = Size.y*420;
  polygon { 5, <-1,-1>, <1,-1>, <1,1>, <-1,1>, <-1,-1>
   pigment {
    function { (1-pow(x,4))*(1-pow(y,4))*(.62+.13*sin(y*Lines))+(I=0)*.22*exp(-pow((sqrt(x*x*1.95+y*y)-.88)*16,2)) }
    color_map { [0 rgb <.002,.006,.009>] [1 rgb <.004,.030,.042>] }
   }
   finish { diffuse 0 emission LampOn } no_shadow scale <Size.x/2,Size.y/2,1> translate Lo+Size/2-z*.0015 } #end
 // a lid over the maker's plate, of which the frame would leave but a red strip
 object { Block(<-.045,.445,-.008>, <.045,.4710,.02>, .002) texture { ConsoleBlack } }
 #for (S,-1,1,2) #for (I,0,3) object { Screw(.005) translate <S*.491,-.22+I*.21,-.034> } #end #end
 union {
  #for (J,0,2) #for (I,0,15) object { KeySign(mod(I*5+J*3+int(I/4),8)) translate <-.327+I*.0432,.0171,-.204+J*.054> } #end #end
  rotate -x*12 translate <0,-.345,.01> }
 translate ConsoleMiddle }
object { RoomBehind(<.14,.42,.55>, <.25,.75,1>, 5) scale 1.7 translate <0,1.3,.2> }
CloseUpLight(<.60,.92,1.10>, 1.15)
#declare LampColor = ConsoleCyan; Shine(ConsoleMiddle+<0,-.16,-.36>, .35, .30) // what the glass throws on its own desk
#declare LampColor = Warm; Shine(ConsoleMiddle+<.55,-.10,-.36>, .9, .25) // somebody's cup
#declare LampColor = <1,.60,.26>; Shine(ConsoleMiddle+<-.85,-.08,-.42>, 1.6, .40) // the lamp by her bed
#if (Alarm) #declare LampColor = <1.6,.10,.04>; #for (S,-1,1,2) Called("alarm") Shine(ConsoleMiddle+<S*.562,.40,-.30>, 1.2, .45) #end #end
#for (I,0,3) HotspotFlat(concat("glass",str(I+1,0,0)), ConsoleGlassLo[I]+ConsoleMiddle, ConsoleGlassHi[I]*<1,1,0>+ConsoleGlassLo[I]*z+ConsoleMiddle) #end
HotspotFlat("lamps", ConsoleLampAt(0)-<.011,.0065,.002>+ConsoleMiddle, ConsoleLampAt(ConsoleLamps-1)+<.011,.0065,-.002>+ConsoleMiddle)
HotspotFlat("scene325Photos", ConsoleMiddle+<.525,-.255,-.016>, ConsoleMiddle+<.765,-.150,-.016>)
