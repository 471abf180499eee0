// A floor on which at last every held thing lands, by the light of one lamp. Time: seconds since the floor is seen.
#include "kit.inc"
#include "luggage.inc"
#include "items/household.inc"
#include "final_air.inc"
#ifndef (Time) #declare Time = 14; #end
View(<0,1.15,0>, <0,.62,5>, 61.93)
#declare Slabs = FloorTiles(<.22,.20,.16>, <.10,.11,.105>, .52)
#declare Low = OldWall(<.12,.20,.18>) #declare High = OldWall(<.24,.23,.20>)
#declare Plaster = Dado(Low, High, 1.3)
box { <-20,-.1,-2>, <20,0,9.5> texture { Slabs } }
box { <-20,-1,7>, <20,9,7.4> texture { Plaster } }
object { Block(<-20,0,6.97>, <20,.16,7>, .008) Varnished(<.10,.055,.03>) }

// It falls, touches the floor with its left edge, which is AT, and T is when, tilts back on all of its foot, and rocks once
#macro Hop(U, Long) max(0, 4*U/Long*(1-U/Long)) #end
#macro Lands(Thing, At, T, Half, Tilt, Turn)
 #local U = Time-T;
 #if (U>-.62) // before, it is above all that is seen
  object {
   Thing
   translate x*Half rotate z*Tilt*select(U, 1-U, max(0,1-pow(U/.20,2))+.20*Hop(U-.20,.17)+.05*Hop(U-.37,.10)) translate -x*Half
   rotate y*Turn translate At+y*select(U, 4.9*U*U, 0)
  }
 #end
 #if (U>0 & U<2) // and dust runs from under it
  #local R = Half*1.2+.06+(Half+.10)*(1-exp(-U*3.5)); #local Thin = .24*min(1,U/.1)*exp(-U*1.8)*(1-U/2);
  #local Dust = function(x,z) { Thin*exp(-7*pow(sqrt(x*x+z*z)/R-.75,2))*(.2+1.6*f_noise3d(x*8+T*7,Time*.7,z*8)) }
  disc {
   0, y, 2*R pigment { function { min(.999, Dust(x,z)) } color_map { [0 rgbt <.85,.66,.42,1>] [1 rgbt <.85,.66,.42,0>] } } finish { diffuse 0 emission 1 }
   no_shadow no_reflection translate At+vrotate(x*Half, y*Turn)+y*.025
  }
 #end
#end
// How far something has rolled that began at T and rests after LONG seconds: 0 to 1
#macro Rolled(T, Long) (1-pow(1-min(1,max(0,(Time-T)/Long)),2)) #end

#declare Apple = union {
 lathe {
  cubic_spline 9, <-.02,.026>, <0,.027>, <.016,.036>, <.033,.028>, <.036,.006>, <.027,-.022>, <.011,-.034>, <0,-.029>, <-.02,-.034>
  pigment { bozo turbulence .4 scale <.015,.1,.015> color_map { [0 rgb <.42,.025,.015>] [.7 rgb <.46,.10,.03>] [1 rgb <.50,.26,.06>] } }
  finish { diffuse .8 specular .4 roughness .03 }
 }
 cone { y*.027, .0016, <.007,.052,0>, .0024 texture { Wood } }
}
#declare Red = Plastic(<.36,.035,.02>)
#declare Blue = Plastic(<.035,.10,.13>)
#declare Ochre = Plastic(<.40,.24,.05>)
#macro ToyTrain(Way) // its wheels have rolled so far
 union {
  object { Block(<-.16,.035,-.045>, <.16,.065,.045>, .006) texture { Blue } }
  cylinder { <-.145,.108,0>, <.05,.108,0>, .042 texture { Red } }
  cylinder { <-.152,.108,0>, <-.145,.108,0>, .034 texture { Ochre } }
  difference {
   object { Block(<.045,.065,-.045>, <.15,.19,.045>, .006) texture { Red } }
   object { Block(<.07,.125,-1>, <.125,.172,1>, .006) texture { Red } }
  }
  object { Block(<.03,.19,-.056>, <.165,.203,.056>, .005) texture { Blue } }
  cone { <-.10,.14,0>, .012, <-.10,.20,0>, .018 texture { Ochre } }
  sphere { <-.03,.15,0>, .016 texture { Ochre } }
  #for (I,0,2) #for (S,-1,1,2)
   union {
    cylinder { z*S*.048, z*S*.060, .033 texture { Ochre } }
    #for (J,0,2) cylinder { z*S*.058, z*S*.0615, .007 texture { Red } translate y*.019 rotate z*J*120 } #end
    rotate z*degrees(Way/.033) translate <-.11+I*.11,.033,0>
   }
  #end #end
 }
#end

#declare LampColor = Warm;
#declare Wakes = spline { linear_spline 8.6,0, 8.66,1, 8.74,.3, 8.9,1, 99,1 }
#declare Burning = select(Time-8.6, 0, Wakes(Time).x);
Lands(object { ChippedMug(<.50,.47,.38>) scale 1.25 rotate y*-25 }, <.36,0,3.22>, 1.4, .05, 24, 0)
Lands(object { AnyChair(<.22,.09,.05>, 0) translate <-.21,0,-.21> }, <-1.22,0,4.75>, 2.6, .19, 13, 28)
Lands(object { Suitcase(.56,.38,.17, <.11,.045,.025>) translate <-.28,0,-.085> }, <1.12,0,4.30>, 4.3, .27, 12, -16)
Lands(object { Item_boots }, <-.70,0,3.55>, 5.5, .13, 14, 38)
#local Way = .22*Rolled(6.6, 1.8);
Lands(object { Apple scale 1.2 rotate <20,0,-28+degrees(Way/.042)> translate y*.041 }, <-.16-Way,0,3.16>, 6.6, 0, 0, 0)
Lands(TableLamp(1, 1.5*Burning), <.10,0,4.55>, 7.7, .08, 12, 12)
#local Way = .34*Rolled(10.45, 2);
Lands(ToyTrain(Way), <.98,0,3.50>-vrotate(x,y*14)*Way, 10.4, .11, 10, 14)

// Light of a corridor falls through the panes of a door that we do not see, and through the dust behind it. The shadows of
// its bars are painted, the softer the further they fall: so a single point of light is enough
#declare Pane = <-5.0,2.75,.6>; #declare Onto = <.3,.20,4.75>; #declare Way = vnormalize(Onto-Pane);
light_source { Pane-Way*9, rgb <1,.74,.46>*2.5 spotlight point_at Onto radius 30 falloff 40 }
#declare Eased = function(u) { u*u*(3-2*u) }
#declare Across = function(u,v,w,r) { Eased(min(1, max(0, .5+.5*min(v/2-abs(u-w*floor(u/w+.5)), 1.5*w-abs(u))/r))) } // three panes, V wide, every W
#macro Bars(Along, V, W, Soft, Softer)
 disc {
  0, y, 9
  pigment {
   gradient Along
   color_map { [0 rgb 0] #for (I,0,90) #local U = I/90*2.8-1.4; [.5+U/18 rgbt <0,0,0,pow(Across(U,V,W,Soft+Softer*U),2)>] #end [1 rgb 0] } scale 18 translate -9*Along
  }
  finish { diffuse 0 } no_image no_reflection Facing(Way) translate Pane+Way*Along.x*.01
 }
#end
Bars(x, .61, .68, .045, 0) Bars(z, .64, .70, .042, .012)
#declare Shafts = function(x,y,z) { .055*Across(y,.64,.70,.09)*min(1,x/2)*max(0,1-x/7.2)*(.4+1.2*f_noise3d(x*.9-Time*.05,y*2.4,Time*.06)) }
Veil(Pane, Way, <0,9>, <1.3,1.3>, <1,.67,.35>, Shafts)
light_source { <3,3,-2>, rgb <.07,.085,.11> shadowless }
