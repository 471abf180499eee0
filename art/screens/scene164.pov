/* bake
scene164
scene164_map_*  on scene164  Named=4
*/
// Screen 164: the map of the town.
#include "works_corridor.inc"
// From near by, the rooms are seen to be sawn from wood, painted and glued on the plan. Its numbers are those of town_plan.svg
#declare PlanPaint = pigment { image_map { png concat("town_plan.svg",".png") interpolate 2 once } scale <1.16,.78,1> translate <.07,.07,0> }
#macro Sawn(X, Y, W, H) object { Block(<.0664+X/1000,.8464-(Y+H)/1000,-.080>, <.0736+(X+W)/1000,.8536-Y/1000,-.050>, .003) } #end // as far as its drawn wall
// What each room is for, cut from tin: whoever could not read found the way too. Each about .05 high, its middle at the origin
#macro RoomBadge(Kind)
 #switch (Kind)
  #case (0) union { torus { .021,.0035 rotate x*90 scale <1.7,1,1> } cylinder { -z*.003, 0, .010 } } #break
  #case (1) union { #for (I,-1,1) Block(<I*.021-.009,-.024,-.003>, <I*.021+.009,.024,0>, .002) #end } #break
  #case (2)
  union {
   Block(<-.022,-.020,-.003>, <.022,.004,0>, .003)
   Block(<-.026,.007,-.003>, <.026,.012,0>, .002)
   cylinder { <0,.017,-.003>, <0,.017,0>, .005 }
   #for (S,-1,1,2) Block(<S*.029-.006,-.006,-.003>, <S*.029+.006,-.001,0>, .002) #end
  }
  #break
  #case (3)
  union {
   Block(<-.016,-.003,-.003>, <.018,.003,0>, .002)
   Block(<-.019,-.024,-.003>, <-.013,.026,0>, .002)
   Block(<.012,-.024,-.003>, <.018,0,0>, .002)
  }
  #break
  #case (4) union { #for (I,0,3) Block(<-.032+I*.016,-.022,-.003>, <-.0158+I*.016,-.012+I*.011,0>, .0002) #end } #break
  #case (5)
  union {
   sphere { 0, .019 scale <1,1,.2> translate -y*.010 }
   cone { -y*.004, .018, <.005,.030,0>, .001 scale <1,1,.2> }
   cone { <.008,-.006,0>, .010, <.020,.016,0>, .001 scale <1,1,.2> }
  }
  #break
  #else
  union {
   #for (S,-1,1,2)
    Block(<S*.022-.003,-.022,-.003>, <S*.022+.003,.022,0>, .001)
    Block(<-.022,S*.020-.003,-.003>, <.022,S*.020+.003,0>, .001)
    object { Block(<-.026,-.0025,-.003>, <.026,.0025,-.001>, .001) rotate z*S*42 }
   #end
  }
 #end
#end
// RoomFace(X, Y, W, H, KIND): on a sawn room its badge, and below it its name out of town_names.svg, a little smaller than there
#macro RoomFace(X, Y, W, H, Kind)
 #local Mid = <.07+(X+W/2)/1000,.85-(Y+H/2)/1000,0>;
 object {
  RoomBadge(Kind) scale min(1.3,H/125) translate Mid+<0,H*.00021,-.080>
  texture { pigment { rgb <.085,.055,.035> } finish { diffuse .8 specular .5 roughness .03 } }
 }
 #if (Named=4)
  object {
   Drawing("town_names.svg", 1.16, .78) translate <.07,.07,0>
   clipped_by { box { Mid-<W/2000,H/2000,1>, Mid+<W/2000,H/2000,1> } } translate -Mid scale <.86,.86,1>
   translate Mid-<0,H*.00019,.0812>
  }
 #end
#end
#macro TownMap()
 union {
  union {
   Block(<0,0,-.090>, <1.3,.055,0>, .012)
   Block(<0,.865,-.090>, <1.3,.92,0>, .012)
   Block(<0,.03,-.090>, <.055,.89,0>, .012)
   Block(<1.245,.03,-.090>, <1.3,.89,0>, .012)
   Varnished(<.26,.11,.045>)
  }
  box { <.05,.05,-.052>, <1.25,.87,-.01> Felted(<.30,.26,.18>) } object { Drawing("town_plan.svg", 1.16, .78) translate <.07,.07,-.054> }
  union {
   Sawn(40,330,780,90)
   Sawn(60,110,230,220)
   Sawn(520,130,240,200)
   Sawn(200,420,210,170)
   Sawn(520,420,230,120)
   Sawn(470,540,280,140)
   Sawn(750,560,200,140)
   Sawn(820,260,280,230)
   pigment { PlanPaint }
   normal { average normal_map { [1 wrinkles .18 scale <.12,.008,.01>] [1 bumps .08 scale .004] } }
   finish { diffuse .85 specular .18 roughness .04 }
   }
  RoomFace(64,114,222,212, 0)
  RoomFace(524,134,232,192, 1)
  RoomFace(524,424,222,112, 2)
  RoomFace(474,544,272,132, 3)
  RoomFace(754,564,192,132, 4)
  RoomFace(824,264,272,222, 5)
  RoomFace(204,424,202,162, 6)
  object { TapedPicture(38, .19, .19, -7) translate <1.45,.72,0> }
  object { TapedPicture(31, .17, .22, 5) translate <1.48,.44,0> }
  object { TapedPicture(24, .13, .18, 6) translate <-.11,.55,0> }
  object { Tubing(array[3] {<.65,.92,-.02>,<.65,1.02,-.12>,<.65,1.0,-.24>}, .010) texture { Brass } }
  cylinder { <.35,1,-.25>, <.95,1,-.25>, .028 texture { Brass } }
  rotate -y*90 translate <-1.3,1.05,7.75> }
#end
View(<.04,1.50,7.95>, <-1.3,1.53,8.43>, 70)
Neglect(.3, .5) TubeGlow(<-1.05,2.04,8.4>, z*.27, .2, Warm*.17)
WorksCorridor()
union { // in the map's own measures
 cylinder { <.37,.985,-.245>, <.93,.985,-.245>, .02 Glow(<1.05,.87,.54>) no_shadow }
 #for (I,0,3) object { Block(<-.035,-.035,-.064>, <.035,.035,0>, .004) texture { Brass } translate <.03+mod(I,2)*1.24,.03+int(I/2)*.86,-.029> }
  object { Screw(.01) translate <.03+mod(I,2)*1.24,.03+int(I/2)*.86,-.093> } #end
 object { Block(<-.03,-.025,-.18>, <1.33,0,0>, .006) FiguredWood(<.2,.085,.035>, 1) }
 object { WornCrayon(<.5,.05,.03>, .06) rotate y*20 translate <.42,0,-.135> } object { ChippedMug(<.5,.45,.34>) translate <1.22,0,-.137> }
 rotate -y*90 translate <-1.3,1.05,7.75> }
#declare LampColor = <1,.80,.52>; Gleam(<-.66,2.04,8.4>, <-1.3,1.40,8.42>, .62, 74)
#declare LampColor = <1,.66,.34>; Shine(<-.62,1.95,9.75>, .55, .8) // on the window beside it
#declare LampColor = <.5,.72,1>; Shine(<.2,1.9,6.6>, .4, 1.6)
Hotspot("scene164Map", box { <-1.36,1.05,7.75>, <-1.3,1.97,9.05> })
