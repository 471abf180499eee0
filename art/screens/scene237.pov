/* bake
scene237         RedBox=1
scene237_slides  on scene237  Specimens=1
*/
// Screen 237: into the red box.
#ifndef (Specimens) #declare Specimens = 0; #end
#include "engineering.inc"
#include "slides.inc"
#declare Lacquer = FinePaint(<.27,.018,.012>) #declare Lining = Velvet(<.012,.035,.05>)
#declare BoxShell = union { object { BoxShell } // with what shows only from near: lacquer, a lining, brass
 union {
  #for (I,0,1)
   Block(<I*.328-.0005,0,-.0005>, <.0125+I*.328,.0855,.2305>, .003)
   Block(<-.0005,0,I*.218-.0005>, <.3405,.0855,.0125+I*.218>, .003)
  #end
  texture { Lacquer scale .25 }
 }
 union {
  box { <.01,.03,.01>, <.33,.043,.22> }
  #for (I,0,1)
   Block(<.011+I*.311,.03,.012>, <.018+I*.311,.081,.218>, .003)
   Block(<.012,.03,.011+I*.201>, <.328,.081,.018+I*.201>, .003)
  #end
  #for (I,0,2) Block(<.016,.04,.034+.076*I>, <.324,.049,.043+.076*I>, .003) #end texture { Lining scale .4 } }
 union { // felt, on which the slides rest
  #for (I,0,1) Block(<.087,.042,.049+.076*I>, <.253,.0443,.105+.076*I>, .001) #end
  Velvet(<.006,.014,.019>)
 }
 union {
  #for (I,0,1)
   cylinder { <.002,.085,.002+I*.226>, <.338,.085,.002+I*.226>, .0022 }
   cylinder { <.002+I*.336,.085,.002>, <.002+I*.336,.085,.228>, .0022 }
   cylinder { <.05+I*.19,.088,.226>, <.10+I*.19,.088,.226>, .005 }
  #end
  #for (I,0,3)
   #local P = <.012+.316*mod(I,2),0,.012+.206*int(I/2)>;
   difference { object { Block(P-<.0135,0,.0135>, P+<.0135,.087,.0135>, .002) } box { <.012,0,.012>, <.328,1,.218> } }
  #end
  Block(<.142,.038,-.003>, <.198,.083,0>, .0015)
  torus { .0098,.0014 rotate x*90 translate <.17,.0595,-.0032> } // round its keyhole
  #for (I,0,3)
   union { // a spring clip that holds the glass by its end
    Block(<-.0045,0,-.010>, <-.0030,.0056,.010>, .0005) Block(<-.0045,.0046,-.010>, <.0066,.0056,.010>, .0004) sphere { <.0046,.0052,0>, .0013 }
    scale <1-2*mod(I,2),1,1> translate <.0945+.151*mod(I,2),.043,.076+.076*int(I/2)>
   }
  #end
  texture { OldBrass }
  }
 union { cylinder { <.17,.0635,-.0033>, <.17,.0635,0>, .0036 } prism { linear_spline 0, .0033, 5, <-.0014,0>, <.0014,0>, <.0027,-.0105>, <-.0027,-.0105>, <-.0014,0> rotate -x*90 translate <.17,.0625,0> }
  pigment { rgb .004 } finish { diffuse .2 } }
 #for (I,0,3) object { Screw(.0027) translate <.1475+.045*mod(I,2),.0435+.034*int(I/2),-.003> } #end object { Scores(<.04,.03,-.0007>, <.30,.078,-.0007>, 26, .018, 2) } }
#declare BoxLid = union {
 object { BoxLid }
 object { Block(<.012,-.004,-.218>, <.328,.002,-.012>, .003) texture { Lining scale .4 } }
 object { // the list of what belongs in it, on pins
  Block(<.1066,-.0062,-.1436>, <.2334,-.0056,-.0264>, .0002) Paper(<.40,.36,.26>)
 }
 object { Label(25, .13, .12) finish { diffuse .4 } rotate -x*90 translate <.105,-.0064,-.025> }
 #for (I,0,3) sphere { 0, .0034 scale <1,.6,1> translate <.1125+.115*mod(I,2),-.0075,-.0315-.107*int(I/2)> texture { OldBrass } } #end
}
#declare TwoSlides = union {
 object { FineSlide(3) scale 1.95 rotate y*2 translate <.17,.0445,.077> }
 object { FineSlide(4) scale 1.95 rotate -y*3 translate <.17,.0445,.153> } transform BoxAt
}
View(Placed(<.08,.38,-.24>, BoxAt), Placed(<.185,.075,.105>, BoxAt), 60)
Neglect(.35, .2) Focus(.1, .62)
EngineeringThings() #if (Specimens) object { TwoSlides } #end
#declare LampColor = <1,.78,.52>;
Gleam(Placed(<.42,.36,-.2>, BoxAt), Placed(<.17,.04,.11>, BoxAt), 2.3, 42)
Wash(Placed(<-.15,.2,-.15>, BoxAt), <.5,.7,1.2>, .3)
WriteBox("scene237Base", 0, 0, 1, 1)
HotspotGrown("scene237Slides", object { TwoSlides }, .01)
