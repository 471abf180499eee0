/* bake
folder scenes/scene45_assets
scene45
scene45_dial1_sheet  on scene45  sprite 40 160x90  Dial=1 Turn=0..3.9
scene45_dial2_sheet  on scene45  sprite 40 160x91  Dial=2 Turn=0..3.9
scene45_dial3_sheet  on scene45  sprite 40 160x91  Dial=3 Turn=0..3.9
scene45_dial4_sheet  on scene45  sprite 40 160x87  Dial=4 Turn=0..3.9
scene45_dial5_sheet  on scene45  sprite 40 163x92  Dial=5 Turn=0..3.9
scene45_dial6_sheet  on scene45  sprite 40 163x91  Dial=6 Turn=0..3.9
scene45_dial7_sheet  on scene45  sprite 40 163x91  Dial=7 Turn=0..3.9
scene45_dial8_sheet  on scene45  sprite 40 163x88  Dial=8 Turn=0..3.9
scene45_button1  on scene45  Pressed=1
scene45_button2  on scene45  Pressed=2
scene45_button3  on scene45  Pressed=3
scene45_button4  on scene45  Pressed=4
scene45_button5  on scene45  Pressed=5
scene45_button6  on scene45  Pressed=6
scene45_button7  on scene45  Pressed=7
scene45_button8  on scene45  Pressed=8
scene45_button9  on scene45  Pressed=9
scene45_button10  on scene45  Pressed=10
scene45_button11  on scene45  Pressed=11
scene45_button12  on scene45  Pressed=12
scene45_button13  on scene45  Pressed=13
scene45_button14  on scene45  Pressed=14
scene45_button15  on scene45  Pressed=15
scene45_button16  on scene45  Pressed=16
*/
// Screen 45: the lock of the truck. Eight dials with four faces each; the key on a dial's left rolls it on, the right one back.
#include "kit.inc"
#include "truck_paint.inc"
#ifndef (Dial)    #declare Dial = 0;    #end // this one
#ifndef (Turn)    #declare Turn = 0;    #end // has rolled on by so many faces
#ifndef (Pressed) #declare Pressed = 0; #end // this key is held
View(<0,-.11,-2.56>, <0,-.11,0>, 43.6) // 2.05 wide at the plate: neither buttons nor the open bag cover a dial

#declare Window = <.26,.146,0>;
#macro DialAt(N) <(int((N-1)/4)-.5)*.66, .3-mod(N-1,4)*.2, 0> #end // two columns, from top to bottom
#declare Enamel = texture {
 pigment {
  bozo turbulence 1 scale .2
  color_map { [0 rgb <.018,.028,.03>] [.8 rgb <.03,.042,.044>] [1 rgb <.075,.05,.035>] }
 }
 finish { specular .12 roughness .05 }
}
#declare Drum4 = union { // four faces round an upright axle
 intersection { box { <-.125,-.08,-.125>, <.125,.08,.125> } cylinder { -y, y, .163 } texture { Enamel } }
 #for (I,0,3) object { Mark(I+1) scale .2 translate -z*.126 rotate -y*90*I texture { RunePaint } } #end }
#declare Key = union { // points to the left
 object { Block(<-.042,-.062,-.028>, <.042,.062,.03>, .009) Bakelite(<.030,.036,.036>) }
 prism { linear_spline 0, .004, 4, <.018,-.034>, <.018,.034>, <-.024,0>, <.018,-.034> rotate -x*90 translate -z*.028 pigment { rgb <.78,.72,.56> } } }
// short of a halo, which would reach into the window
#declare HeldKey = union {
 object { Key translate z*.02 }
 prism {
  linear_spline 0, .004, 4, <.018,-.034>, <.018,.034>, <-.024,0>, <.018,-.034> rotate -x*90 translate -z*.0095
  pigment { rgb <1,.62,.2> }
  finish { diffuse 0 emission .72 }
 }
}
#macro KeyAt(K) DialAt(int((K+1)/2)) + (mod(K,2)*-2+1)*x*.19 #end

difference {
 object { Block(<-.69,-.455,0>, <.69,.455,.3>, .02) }
 #for (N,1,8) object { Block(DialAt(N)-Window/2-z*.2, DialAt(N)+Window/2+z*.28, .008) } #end
 #for (K,1,16) box { KeyAt(K)-<.046,.066,.2>, KeyAt(K)+<.046,.066,.06> } #end
 FinePaint(<.060,.105,.102>) }
object { Engraving(19, .13, .13) translate <0,0,-.001> }
#for (N,1,8)
 object { Drum4 rotate y*90*Turn*(N=Dial) translate DialAt(N)+z*.165 }
 #local W = Window/2; // a worn brass rim round each window
 difference { object { Block(DialAt(N)-W-<.012,.012,.012>, DialAt(N)+W+<.012,.012,.01>, .006) } box { DialAt(N)-W-z, DialAt(N)+W+z } texture { Brass } }
#end
// so that a held key changes nothing beside it
#for (K,1,16)
 object {
  #if (K=Pressed) HeldKey #else Key #end
  #if (mod(K,2)=0) scale <-1,1,1> #end translate KeyAt(K) no_shadow no_reflection
 }
#end
#declare Stems = union { object { Stem(-3.07, 1.9) } object { Stem(3.07, 1.9) } scale .2 texture { RunePaint } } // as beside the runes
object { Stems translate -z*.002 }
#for (I,0,3) object { Screw(.018) translate <(mod(I,2)-.5)*1.31,(int(I/2)-.5)*.844,0> } #end
// The door around it, its handle and its frame
difference { box { <-2,-1.5,.03>, <.93,2.4,.2> } box { <-.65,.48,-1>, <.65,1.32,1> } OldPaint(Cream*.85) translate -y*.9 }
union {
 cylinder { <.82,-1.5,-.2>, <.82,1.5,-.2>, .036 } // runs on above and below, as one sees from afar
 object { Block(<.76,0,-.22>, <.88,.138,.04>, .015) }
 texture { Steel }
}
union {
 object { Block(<.955,-2,-.03>, <1.25,2,.2>, .02) OldPaint(Cream) translate -y*.9 }
 #for (I,0,9) sphere { <1.01,-.95+I*.2,-.03>, .016 texture { Rust } } #end
}
// A pressed steel rim holds the plate; beside it what a driver sticks on his truck
difference { object { Block(<-.745,-.51,-.012>, <.745,.51,.1>, .012) } box { <-.70,-.465,-1>, <.70,.465,1> } OldPaint(OxRed) }
#for (I,0,10) #for (S,-1,1,2) sphere { <-.70+I*.14,S*.488,-.012>, .009 scale <1,1,.6> texture { Steel } } #end #end
object { TapedPicture(44, .17, .17, -7) translate <-.885,.20,.028> }
object { Streak(.34, .5, RustStain) translate <-.2,-.51,.03> } object { Streak(.25, .6, RustStain) translate <.45,-.51,.03> }
object { TiedTag(.16, -6) translate <.82,.17,-.245> } cylinder { <.82,.172,-.2535>, <.82,.006,-.2535>, .0021 Matt(<.10,.06,.035>) }
#declare LampColor = Warm; Shine(<-1.2,1.75,-1.4>, 1.9, 1.9) #declare LampColor = <.35,.65,1>; Shine(<1.5,-.2,-1.2>, .9, 1.2)
Neglect(.6, .35) LightPool(<0,0,0>, .95, <1.15,1.1,1>, <.62,.70,.85>)
HotspotArea("scene45Handle", <.76,-.01,-.25>, <.90,.17,.04>) // and the tag that hangs from it
HotspotArea("scene45Photo", <-.98,.10,.02>, <-.79,.30,.03>)
#for (N,1,8) Hotspot(concat("scene45_dial",str(N,0,0),"_sheet"), box { DialAt(N)-Window/2+z*.0, DialAt(N)+Window/2+z*.001 }) #end
