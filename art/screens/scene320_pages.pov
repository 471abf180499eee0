/* bake
scene320_page1  Page=0
scene320_page2  Page=1
scene320_page3  Page=2
*/
// Screen 320: the report on the store's desk, three pages under one clip. Their words are in ui/scene320.svg.
#include "chemical_store.inc"
View(<0,.6,-.06>, 0, 36)
Neglect(.22, .15) LightPool(<.02,0,.02>, .17, <1.15,1.08,.98>, <.56,.66,.74>)

box { <-1,-.1,-1>, <1,-.008,1> Varnished(<.20,.095,.04>) } object { Block(<-.6,-.01,-.2>, <.135,-.006,.115>, .001) texture { DeskLeather } }
object { Report(Page, 1) }
#declare ClipPaint = texture { // black enamel on spring steel: gone where it is pressed, scratched by other clips
 pigment {
  function {
   min(.99,max(0,1.0*exp(-min(.0350-abs(x),.0176-abs(z))/.0011)+.85*(f_noise3d(x*420,1,z*420)-.5)+.7*(f_noise3d(x*90,2,z*90)-.5)
    +.75*pow(max(0,1-abs(f_noise3d(x*60+z*25,5,z*9-x*6)-.5)*60),2)*f_noise3d(x*70,6,z*70)))
  }
  pigment_map {
   [.50 gradient x turbulence <.12,0,.05> color_map { // what it mirrors of the lamp
    [0 rgb <.018,.022,.027>] [.38 rgb <.030,.037,.044>] [.52 rgb <.120,.125,.120>] [.60 rgb <.150,.145,.130>] [.66 rgb <.045,.052,.058>] [1 rgb <.016,.020,.024>]
   } rotate y*24 scale .078 translate x*-.036]
   [.56 rgb <.012,.012,.012>] [.62 rgb <.20,.195,.18>] [.85 rgb <.34,.33,.30>]
  }
 }
 finish { diffuse .75 specular .7 roughness .012 reflection { .02,.10 falloff 2 } }
}
union { // its upper jaw, domed; its lip is rolled
 superellipsoid { <.12,.50> rotate x*90 scale <.0350,.0052,.0176> texture { ClipPaint } }
 cylinder { <-.0345,-.0012,-.0168>, <.0345,-.0012,-.0168>, .0025 texture { ClipPaint translate z*-.010 } }
 rotate x*-15 translate <0,.0112,.1020> no_shadow
}
#macro OnPage(X, Z) #local U = (X+.105)/.21; #local V = (Z+.19)/.297; // where the upper sheet lies
 <X,(.012+.003*Page)*(pow(U,7)+.5*pow(1-U,6))*(1.1-V)+.0004*sin(U*12.8+V*8)+.0002,Z>
#end
#declare CaveDust = union { // shaken out of a sleeve; each page that was turned has less of it
 #local S = seed(5+Page);
 #for (I,1,1300-330*Page)
  #local Apart = pow(rand(S),1.6); #local A = 2*pi*rand(S); #local Sideways = Apart*.060*cos(A)+.010*(rand(S)-.5);
  #local X = -.044-.010*Page+Sideways; #local Z = -.099-.006*Page+Apart*.022*sin(A)+5*Sideways*Sideways;
  #if (mod(I,5)=0) #local X = .18*(rand(S)-.5); #local Z = -.120+.095*rand(S); #end // some went astray
  #local Bright = pow(rand(S),9);
  #if (abs(X)<.095)
   sphere { OnPage(X, Z), .00012+.00032*pow(rand(S),4)+.00022*Bright
    pigment { rgb <.62,.74,.84>*(.45+.5*rand(S)) } finish { diffuse .7 emission (.10+2.2*Bright)*LampOn specular 1 roughness .02 } }
  #end
 #end
}
object { CaveDust }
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
#if (LampOn) light_source { <.30,.20,-.22>, rgb <1,.62,.36>*.40 shadowless fade_distance .25 fade_power 2 } #end // the boards under the cup keep their grain
#declare LampColor = <.5,.85,.9>; Shine(<-.4,.25,0>, .45, .5)
