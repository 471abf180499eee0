/* bake
folder scenes/scene210_assets
scene210
scene210_mirror1_45      on scene210  Small=1
scene210_mirror1_135     on scene210  Small=-1
scene210_mirror2_45      on scene210  Large=1
scene210_mirror2_135     on scene210  Large=-1
scene210_light_red       on scene210  Lit=1
scene210_light_green     on scene210  Lit=2
scene210_light_blue      on scene210  Lit=4
*/
// Screen 210: into the laser box, from above. The game sets its mirrors and draws the beams between them.
#ifndef (Small) #declare Small = 0; #end // a mirror in the middle of the field: 1 rising to the right, -1 falling
#ifndef (Large) #declare Large = 0; #end // a large one, over the corner of four fields
#ifndef (Lit)   #declare Lit = 0;   #end
#declare Tables = 0;
#include "engineering.inc"
#macro Mirror(L) union { object { Block(<-L,0,-.0042>, <L,.014,.0042>, .0015) pigment { rgb <.05,.06,.07> } }
 box {
  <-L*.96,.0142,-.0029>, <L*.96,.0146,.0029>
  pigment { // glass: the room lies in it in slanting bands
   gradient <1,0,.35>
   color_map {
    [0 rgb <.15,.23,.30>] [.22 rgb <.26,.38,.47>] [.34 rgb <.38,.52,.61>] [.36 rgb <.95,1.02,1.05>] [.43 rgb <.95,1.02,1.05>] [.45 rgb <.36,.50,.59>]
     [.60 rgb <.24,.36,.45>] [.62 rgb <.60,.72,.79>] [.65 rgb <.60,.72,.79>] [.67 rgb <.24,.36,.45>] [1 rgb <.15,.23,.30>]
   } translate -x*.5 scale 2*L
  }
  finish { diffuse .6 }
 }
 #for (S,-1,1,2) box { <-L*.96,.0143,S*.0026-.0004>, <L*.96,.0148,S*.0026+.0004> pigment { rgb <.035,.075,.085> } } #end // its ground edge
 #for (S,-1,1,2) object { Block(<S*(L-.002)-.0025,0,-.0052>, <S*(L-.002)+.0025,.017,.0052>, .0012) texture { OldBrass } } #end } #end
#declare Turntable = union { object { Drum(.0235, .012, .002) translate -y*.012 } #for (I,0,27) sphere { <.0228,-.001,0>, .0016 rotate y*I*360/28 } #end
 cylinder { 0, y*.001, .0185 pigment { radial sine_wave frequency 2 color_map { [0 rgb <.02,.024,.03>] [1 rgb <.10,.115,.13>] } } }
 #for (I,0,3) sphere { <.0135,.001,0>, .0021 rotate y*I*90 texture { Chrome } } #end texture { OldBrass } }
#macro Wire(Points, C) object { Tubing(Points, .0016) Plastic(C) } #end
#declare Brushed = pigment { bozo turbulence .3 scale <.5,1,.006> color_map { [.2 rgb <.017,.022,.029>] [.8 rgb <.027,.035,.045>] } }
#declare Works = union {
 // brushed, and blued
 box {
  <-.37,.03,-.22>, <.37,.0322,.22>
  pigment { Brushed }
 }
 // black bars round the field swallow what misses the eyes
 union {
  #for (S,-1,1,2)
   Block(<-.281,.03,S*.2155-.0055>, <.281,.0495,S*.2155+.0055>, .0015)
   Block(<.2700,.03,S*.1495-.0605>, <.281,.0495,S*.1495+.0605>, .0015)
   Block(<-.281,.03,S*.06-.036>, <-.2700,.0495,S*.06+.036>, .0015)
   Block(<-.281,.03,S*.1775-.0335>, <-.2700,.0495,S*.1775+.0335>, .0015)
  #end
  pigment { rgb .007 } finish { diffuse .7 specular .25 roughness .03 }
 }
 // the plate is drilled where its lines meet, and held by rails
 #for (I,0,9)
  #for (J,0,7)
   #local P = <(I-4.5)*CellSize,.032,(J-3.5)*CellSize>;
   cylinder { P, P+y*.0009, .0028 pigment { rgb <.13,.15,.17> } }
   cylinder { P, P+y*.001, .0017 pigment { rgb .003 } }
  #end
 #end
 #for (S,-1,1,2)
  object { Block(<-.37,.03,S*.234-.015>, <.37,.06,S*.234+.015>, .004) FinePaint(BoxBrown*.8) }
  object { Block(<-.285,.03,S*.2225-.002>, <.285,.051,S*.2225+.002>, .001) texture { OldBrass } }
  #for (I,0,6) object { Screw(.005) rotate x*90 translate <-.33+I*.11,.06,S*.23> } #end #end
 #for (I,0,2) #local C = BeamColors[I]/vlength(BeamColors[I])*.4;
  union { object { Block(<-.004,0,-.025>, <.07,.0185,.025>, .002) FinePaint(Graphite*.7) } // a ribbed barrel on each lamp
   union {
    cylinder { x*.004, x*.074, .0155 }
    cone { -x*.008, .008, x*.004, .0155 }
    sphere { x*.074, .011 }
    #for (K,0,4) torus { .016,.0024 rotate z*90 translate x*(.028+K*.008) } #end
    texture { OldBrass } translate y*.026
   }
   cylinder { <.009,.026,0>, <.017,.026,0>, .0162 Plastic(C) }
   #for (K,0,3) object { Screw(.0028) rotate x*90 translate <.003+.061*mod(K,2),.0185,(int(K/2)-.5)*.042> } #end
   translate PortAt(1, 3+I)
   }
  #local P = PortAt(1, 3+I); Wire(array[5] {P+<.08,.026,0>,P+<.087-I*.002,.02,.012>,<.364-I*.003,.055,.09>,<.35-I*.012,.05,.115>,<.345-I*.02,.05,.135>}, C)
  #local P = PortAt(-1, 2+2*I);
  Wire(array[6] {
   P-<.018,.012,0>,P-<.036,.014,.006+.003*(2-I)>,P-<.046+I*.004,.014,.035+.032*(2-I)>, <-.325-I*.004,.036,-.17+.025*(2-I)>, <-.335-I*.004,.036,-.2>,
    <-.33-I*.004,.036,-.23>
  }, C)
  #for (K,0,2) object { Screw(.0022) rotate x*90 translate P+vrotate(x*.0172, y*(30+K*120))+y*.002 } #end #end
 // what feeds them: a coil, and a board of parts
 union {
  object { Block(<.288,.03,.13>, <.358,.07,.205>, .004) texture { Iron } }
  #for (K,0,13) cylinder { <.296,.068,.145+K*.0035>, <.35,.068,.145+K*.0035>, .005 texture { OldCopper } } #end
 }
 object { Block(<.285,.03,-.205>, <.36,.04,-.10>, .002) Plastic(<.02,.085,.05>) }
 #for (K,0,1) object { Drum(.013, .03, .002) texture { Zinc } translate <.305+K*.034,.04,-.122> } #end
 #for (K,0,4)
  #local P = <.297+K*.013,.043,-.175>;
  cylinder { P-z*.02, P+z*.02, .0007 texture { Chrome } }
  cylinder { P-z*.009, P+z*.009, .0035 Plastic(<.30,.20,.10>) }
 #end
 }
#macro OnTable(L, Size, Way, At)
 union {
  object { Turntable scale Size translate -y*.001 } // high enough above the plate to be another thing than its lines
  #if (Plain) cylinder { -y*.018, y*.0010, .0243*Size pigment { rgb <0,.4,.4> } finish { diffuse 0 emission 1 } } #end // all of it hides the lines below
  object { Mirror(L) rotate -y*45*Way } translate At no_shadow no_radiosity
 }
#end
View(<-.022,3.0,-.004>, <-.022,.04,-.001>, 14.8) // the button for the way back lies on the left
Neglect(.4, .25) LightPool(<-.03,.04,.05>, .36, <1.5,1.4,1.25>, <.6,.7,.9>)
object { LaserBody } LaserInside(Lit) object { Works }
#if (Small) OnTable(.026, 1, Small, MirrorCell(5, 4)) #end
#if (Large) OnTable(.062, 1.55, Large, MirrorCell(5.5, 4.5)) #end
#declare LampColor = <1,.84,.62>; Shine(<-.6,1.5,.7>, 1.15, 1.5) #declare LampColor = Cold; Shine(<.9,1.2,-.5>, .55, 1.4)
HotspotFlat("grid", MirrorCell(1, 7), MirrorCell(9, 1)) // from middle to middle of its corners
