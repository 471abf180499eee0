/* bake
scene320_page1  Page=0
scene320_page2  Page=1
scene320_page3  Page=2
*/
// Screen 320: the report on the store's desk, three pages under one clip. Their words are in ui/scene320.svg.
#include "chemical_store.inc"
View(<0,.6,-.06>, 0, 36)
Neglect(.22, .15) LightPool(<.02,0,.02>, .17, <1.15,1.08,.98>, <.5,.65,.75>)

// A sheet whose right edge has curled from turning
#macro ReportSheet(Curl) #local P = array[9][17];
 #for (J,0,8) #for (I,0,16) #local P[J][I] = <-.105+.21*I/16, Curl*(pow(I/16,7)+.5*pow(1-I/16,6))*(1.1-J/8)+.0004*sin(I*.8+J), -.19+.297*J/8>; #end #end
 Net(P, 8, 16)
#end
#declare Foxed = texture {
 pigment { bozo turbulence .8 scale .06 color_map { [.3 rgb <.62,.56,.41>] [.9 rgb <.53,.45,.29>] } }
 normal { wrinkles .12 scale .04 }
}
box { <-1,-.1,-1>, <1,-.008,1> Varnished(<.20,.095,.04>) } object { Block(<-.6,-.01,-.2>, <.165,-.006,.095>, .001) texture { DeskLeather } }
#for (I,1,3) object { ReportSheet(.003) texture { Foxed } rotate y*(mod(I*3,5)*1.6-3) translate -y*I*.0014 } #end
object { ReportSheet(.012+.003*Page) texture { Foxed }
 texture {
  pigment {
   image_map { png concat("dust_sketches.svg",".png") interpolate 2 once } scale <.63,.2955,1> rotate x*90
   translate <-.105-.21*Page,0,-.2005>
  }
 }
 texture { // where a cup stood
  pigment {
   function { min(.999, abs(sqrt(x*x+z*z)-.0265)/.0017+.22+.22*sin(2*atan2(z,x)+1)) }
   color_map { [0 rgbt <.30,.17,.06,.4>] [.7 rgbt <.30,.17,.06,.62>] [1 rgbt <.30,.17,.06,1>] } translate <.062-.06*Page,0,-.118>
  }
 }
 }
union {
 object { Block(<-.032,0,.092>, <.032,.008,.112>, .002) }
 cylinder { <-.032,.008,.11>, <.032,.008,.11>, .005 }
 torus { .011,.002 translate <0,.012,.1> }
 texture { Brass }
}
union {
 object { InkWell rotate y*20 translate <.15,0,.035> }
 disc { <.15,.0403,.035>, y, .012 pigment { rgb <.002,.004,.018> } finish { diffuse .8 } } // ink, up to the neck
 object { Pencil(<.35,.04,.02>) rotate y*98 translate <.128,0,-.005> }
 object { JarTag(-14) translate <-.135,0,-.03> }
 object { JarTag(22) translate <-.17,.001,-.02> }
 object { Blot(.03, <.005,.01,.04>, .9, 2) translate <.16,.0004,-.02> }
 object { TeaMug(<.42,.38,.28>) rotate y*120 translate <-.17,0,.092> } translate -y*.006
 }
#declare LampColor = <1,.80,.54>; Shine(<.36,.25,.12>, 1.5, .5)
#declare LampColor = <.5,.85,.9>; Shine(<-.4,.25,0>, .45, .5)
