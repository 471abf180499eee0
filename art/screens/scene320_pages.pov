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
box { <-1,-.1,-1>, <1,-.008,1> Varnished(<.20,.095,.04>) } object { Block(<-.6,-.01,-.2>, <.135,-.006,.115>, .001) texture { DeskLeather } }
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
union { // a clip: two jaws of spring steel, and arms of wire to press them open
 object { Block(<-.034,0,0>, <.034,.0016,.0325>, .0007) rotate x*-15 translate <0,.0052,.0860> }
 object { Block(<-.034,-.004,.1150>, <.034,.0142,.1170>, .0008) }
 cylinder { <-.034,.0062,.0865>, <.034,.0062,.0865>, .0021 }
 pigment { bozo scale .03 color_map { [.3 rgb <.020,.026,.034>] [.9 rgb <.035,.042,.050>] } } finish { diffuse .8 specular .55 roughness .03 }
 no_shadow // a sharp, cold one looked like a hole in the paper
}
box { // its own is soft and brown
 <-.060,.0030,.066>, <.040,.0031,.1065>
 pigment {
  function { min(.999,min(1,max(0,(x+.060)/.026))*min(1,max(0,(.040-x)/.010))*min(1,max(0,(z-.066)/.020))) }
  color_map { [0 rgbt <.13,.065,.022,1>] [1 rgbt <.13,.065,.022,.35>] }
 }
 finish { diffuse .8 } no_shadow no_radiosity #if (Far) no_image #end
}
object {
 Tubing(array[9] {<-.0155,.0064,.0870>,<-.0150,.0085,.0835>,<-.0105,.0100,.0800>,<-.0095,.0108,.0765>,<0,.0112,.0745>,<.0095,.0108,.0765>,<.0105,.0100,.0800>,<.0150,.0085,.0835>,<.0155,.0064,.0870>}, .0011)
 texture { Chrome } no_shadow
}
union { // as they lie round it on the desk
 object { InkWell rotate y*20 translate <-.160,0,.035> }
 union { // its cap, screwed on
  object { Drum(.0152, .0125, .0022) } #for (I,0,29) cylinder { <.0150,.001,0>, <.0150,.0100,0>, .0008 rotate y*I*12 } #end
  torus { .0098, .0008 translate y*.0124 }
  Bakelite(<.040,.022,.016>) translate <-.160,.0395,.035>
 }
 object { Pencil(<.35,.04,.02>) rotate -y*84 translate <-.150,0,-.155> }
 object { TeaMug(<.42,.38,.28>) translate <.190,0,-.005> } translate -y*.006
}
// no dice in its light: they would leave grain on clean paper
#if (LampOn) light_source { <.30,.36,.36>, rgb <1,.80,.54>*1.75 fade_distance .5 fade_power 2 #if (!Glance) area_light x*.10, z*.10, 9, 9 adaptive 1 #end } #end
#declare LampColor = <.5,.85,.9>; Shine(<-.4,.25,0>, .45, .5)
