/* bake
scene388
scene388_open  Open=1
scene388_fe    on scene388_open  Held=1
scene388_fire  on scene388  lamp fire *.62
*/
// Screen 388: the box. Its front is a lattice full of bars (295); in it hangs an extinguisher.
#include "burning_ring_near.inc"
#include "pipe_marks.inc"
View(Placed(<.36,.08,-1.98>,BoxAt), Placed(<-.02,.13,0>,BoxAt), 64)
// From near by the hoops are straps of steel, bolted to the wall; higher up they hold the lamps, which are out
#macro DeadHoop(S, Fallen)
 union {
  union {
   #for (T,-31,13,2) box { <RingW-.045,-.04,0>, <RingW+.05,.04,.22> rotate z*T } #end
   #for (T,15,89,2) #for (I,0,1) box { <RingW-.050,-.04,I*.175>, <RingW+.05,.04,.045+I*.175> rotate z*T } #end #end
   FinePaint(<.13,.145,.15>) texture { Soot }
  }
  union {
   #for (T,15,89,2) box { <RingW-.028,-.04,.04>, <RingW+.05,.04,.18> rotate z*T } #end
   pigment { rgb <.16,.155,.14> } finish { specular .3 } texture { Soot }
  }
  object { Block(<RingW-.058,-.03,-.006>, <RingW+.05,.03,.226>, .006) FinePaint(<.10,.11,.115>) rotate z*13.5 }
  #for (T,-27,13,8) #for (I,0,1)
   union { cylinder { 0, -x*.004, .021 } prism { linear_spline 0, .014, 7 #for (K,0,6) , <.014*cos(K*pi/3),.014*sin(K*pi/3)> #end
    rotate z*90 } texture { FineSteel } translate <RingW-.045,0,.045+I*.13> rotate z*T }
  #end #end
  translate y*RingMid transform { RingAt(S-.055) }
 }
#end
#declare BurntPaint = texture { // so near one sees its edges: a pale undercoat, and scorched wall where it came off
 pigment {
  function {
   min(.999,max(0,BurntHeat(x,y,z)*.62+.075+.22*(f_noise3d(x*15,y*15,z*15)-.5)+.11*(f_noise3d(x*40,y*40,z*40)-.5)+.06*(f_noise3d(x*110,y*110,z*110)-.5)))
  }
  color_map { [0 rgb <.040,.15,.19>] [.27 rgb <.032,.115,.14>] [.306 rgb <.022,.070,.080>] [.306 rgb <.17,.155,.125>] [.313 rgb <.10,.090,.072>]
   [.313 rgb <.020,.017,.015>] [.345 rgb <.035,.028,.022>] [.40 rgbt <.03,.025,.02,.55>] [.5 rgbt 1] }
 }
 finish { diffuse .8 }
}
#declare BoltPaint = FinePaint(<.36,.125,.016>)
#declare BoltEnd = union { // as far as it stands out of the lattice: two rods in a shoe
 object { Chamfered(<.050,BoltLow+.004,-.048>, <CornerAt.x+CellW*.1,BoltHigh-.004,0>, .010) }
 object { Chamfered(<CornerAt.x-.050,BoltLow+.004,-.082>, <CornerAt.x+CellW*.1-.002,BoltHigh-.004,0>, .012) }
 #for (I,0,1)
  cylinder { <.055,BoltLow+CellH*(.56+.88*I),-.046>, <CornerAt.x-.02,BoltLow+CellH*(.56+.88*I),-.046>, .034 }
 #end
 #for (I,0,3) sphere { 0, .010 scale <1,1,.7> texture { FineSteel } translate <CornerAt.x-.021,BoltLow+.028+I*(2*CellH-.056)/3,-.082> } #end
 texture { BoltPaint scale .2 }
}
BurningRing(5, 21) BurntTrim(8, 14) PearlLight(1.0) BurningLight(5.2) DimLight(.05)
union {
 union { FrontFinery() object { BoltEnd } scale LidScale translate <0,-BoxH/2,-.053> rotate y*158*Open translate -x*BoxW/2 }
 // inside the lid
 #if (Open)
  union {
   object { EdgeWear(BoxW, BoxH, 1) }
   object { Blots(BoxW, BoxH, 2) translate -z*.0006 }
   object { Label(15, .24, .30) translate <.2,-.05,-.002> }
  object { Streak(BoxW, .7, <.01,.006,.005>) scale <1,-1,1> translate <0,-BoxH/2,-.001> } rotate y*180
  translate <BoxW/2,0,.001> rotate y*158 translate -x*BoxW/2
  } #end
 union { object { Block(<-.17,-.155,-.014>, <.17,.165,0>, .006) Enamelled(BoxRed*.8) } object { PipeMark(1,3,.25) Matt(<.7,.66,.55>) translate -z*.0145 }
  #for (I,0,3) object { Screw(.008) translate <(mod(I,2)-.5)*.29,(int(I/2)-.5)*.27,-.014> } #end translate <0,BoxH/2+.16,0> }
 union { // the bell that nobody rang, and its wire
  lathe {
   linear_spline 6, <0,.07>, <.05,.066>, <.095,.048>, <.115,.02>, <.118,0>, <0,0> rotate -x*90
   texture { Brass }
  }
  sphere { -z*.07, .014 texture { Chrome } }
  union { // its striker
   cylinder { <-.045,-.165,-.030>, <-.086,-.112,-.030>, .006 } sphere { <-.094,-.101,-.030>, .019 } cylinder { <-.045,-.165,-.038>, <-.045,-.165,.02>, .010 }
   texture { Chrome }
  }
  object { Block(<-.06,-.2,0>, <.06,0,.1>, .008) FinePaint(BoxRed*.6) } translate <.47,BoxH/2+.19,.0> }
 object { Conduit(array[4] {<.5,BoxH/2+.05,.05>,<.80,BoxH/2+.05,.05>,<.80,-.6,.05>,<.80,-1.3,-.35>}) }
 // the fire has brought the cables down: some still hang from their box, others tore
 union {
  object { Block(<-.31,.74,-.16>, <-.10,.97,.45>, .010) FinePaint(<.12,.13,.13>) texture { Soot } }
  object { Block(<-.295,.755,-.172>, <-.115,.955,-.15>, .006) FinePaint(<.15,.16,.16>) }
  #for (I,0,3) object { Screw(.008) translate <-.278+mod(I,2)*.146,.772+int(I/2)*.166,-.172> } #end
 }
 #for (I,0,2)
  object { Hanging(<-1.7,.86-I*.07,-.12>, <-.33,.92-I*.06,-.10>, .16+I*.07, .013) texture { BlackRubber } }
  cylinder { <-.345,.910-I*.06,-.10>, <-.30,.925-I*.06,-.10>, .021 texture { Brass } }
  #local End = <-.90-I*.10,-.25+I*.2,.08>; #local Down = vnormalize(End-<-.84-I*.11,.1+I*.1,.1>);
  object { Tubing(array[4] {<-.88-I*.07,1.1,-.2>,<-.90-I*.08,.5,.05>,<-.84-I*.11,.1+I*.1,.1>,End}, .011) texture { BlackRubber } }
  #for (K,0,6) // bare copper, frayed
   #local Out = .0055*<cos(K*1.05),0,sin(K*1.05)>*(K<6);
   cone { End+Out, .0032, End+Out*(2.4+mod(K+I,3))+Down*(.045+.012*mod(K*2+I,4)), .0022 texture { OldCopper } }
  #end
 #end
 transform BoxAt }
#declare LampColor = TornPearl*<.75,.95,1.25>; Gleam(Placed(<1.5,.7,-1.3>,BoxAt), Placed(<.1,.05,0>,BoxAt), 1.1, 30) // from the tear
Neglect(1, .6) LightPool(Placed(<-.9,0,0>,BoxAt), 1.5, <1.15,1.05,1>, <.4,.42,.6>)
Hotspot("scene388to295", object { FireBoxThing })
HotspotGrown("scene388FireExtinguisher", object { ExtinguisherThing transform BoxAt }, .02)
ShowLattice()
