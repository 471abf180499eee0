/* bake
scene337_closed
scene337_open            on scene337_closed  Open=1
scene337_lid_anim_sheet  on scene337_closed  sprite 15 400x400  Lid=0..1
*/
// Screen 337: the hatch of the cold cellar (355). Under the lid is its lock (326); the game lights the rings.
#include "steam.inc"
View(<-.10,1.72,-1.62>, <.02,.02,.02>, 56)
Neglect(.5, .4) LightPool(<-.05,.1,.05>, .95, <1.15,1.13,1.10>, <.42,.50,.62>)
// Bare steel, as one sees it from near: boots and tools have scratched it in all directions. It rusts where it does from afar
#declare Scratched = function(x,z,k) { pow(f_noise3d(x*6,k,z*250),9)*min(1,max(0,f_noise3d(x*3.4,k+5,z*3.4)*4-1.9)) }
#declare SteelScratches = function(x,z) {
 min(.999,3.6*(Scratched(x,z,1)+Scratched(x*.82+z*.57,z*.82-x*.57,2)+Scratched(x*.26-z*.97,z*.26+x*.97,3)+Scratched(x*.6-z*.8,z*.6+x*.8,4)))
}
#undef HatchIron
#macro HatchIron(R, Corners, N)
 texture {
  pigment {
   function {
    .55*f_noise3d(x*4.5,N,z*4.5)+.25*f_noise3d(x*19,N,z*19)+.12*f_noise3d(x*64,N,z*64)
     +.15*exp(-max(0,R-pow(pow(abs(x),Corners)+pow(abs(z),Corners),1/Corners))/.035)
     -min(1,max(0,pow(pow(abs(x),Corners)+pow(abs(z),Corners),1/Corners)-R)*60)
   }
   pigment_map {
    [.676 average pigment_map {
     [1 bozo turbulence .9 octaves 6 omega .6 scale .30 color_map { [.2 rgb <.050,.060,.066>] [.5 rgb <.115,.135,.145>] [.8 rgb <.20,.225,.235>] }]
     [1 function { SteelScratches(x,z) } color_map { [.05 rgb <.095,.112,.122>] [.5 rgb <.30,.33,.34>] [1 rgb <.50,.53,.54>] }]
    }]
    [.680 rgb <.030,.028,.026>] [.690 rgb <.07,.035,.020>]
    [.722 granite scale .03 color_map { [0 rgb <.07,.032,.018>] [1 rgb <.25,.105,.040>] }]
   }
  }
  normal { average normal_map { [1 bumps .10 scale .004] [1.6 bumps .16 scale .09] [1 function { SteelScratches(x,z) } .25] } }
  finish { diffuse .74 specular .34 roughness .05 reflection .02 }
 }
#end
#declare HatchStripes = texture { // the paint has gone where people stepped over them
 pigment {
  function { .5*f_noise3d(x*7,3,z*7)+.3*f_noise3d(x*26,3,z*26)+.22*f_noise3d(x*90,3,z*90)+.35*SteelScratches(x,z) }
  pigment_map {
   [.66 function { mod(atan2(z,x)*10/pi+(sqrt(x*x+z*z)-.8)*3.4+50,1) }
    pigment_map { [.5 rgb .014] [.5 bozo turbulence 1 octaves 5 scale .2 color_map { [.2 rgb <.52,.32,.035>] [.7 rgb <.36,.215,.030>] [.9 rgb <.16,.095,.03>] }] }]
   [.672 rgb <.05,.045,.035>] [.69 rgb <.10,.115,.12>] [.85 rgb <.20,.22,.23>]
  }
 }
 finish { diffuse .8 specular .12 roughness .06 }
}
// Old clay tiles: each has its own shade, and dirt lies in the joints
#declare TileClay = function(x,z) { min(.999,.55*f_noise3d(floor(x)*7.3,.5,floor(z)*5.1)+.32*f_noise3d(x*1.3,1,z*1.3)+.28*f_noise3d(x*8,1,z*8)) }
#declare SteamTiles = texture {
 pigment {
  function { JointFun(x,z,0) }
  pigment_map {
   [.930 checker
    pigment { function { TileClay(x,z) } color_map { [.30 rgb <.045,.018,.012>] [.75 rgb <.20,.080,.050>] } }
    pigment { function { TileClay(x,z) } color_map { [.30 rgb <.028,.034,.034>] [.75 rgb <.115,.128,.124>] } }
    translate y*.5]
   [.965 rgb <.010,.009,.008>]
  }
  scale .32
 }
 normal { average normal_map { [1 bumps .30 scale .025] [1 bumps .25 scale .12] } }
 finish { diffuse .8 specular .45 roughness .035 reflection { 0, .05 fresnel off } }
}
// What they took off when they came up: boots of real leather, mittens knitted from thick wool
#declare SnowyBoots = union {
 #for (S,-1,1,2)
  object {
   ArmyBoot scale <.86,.80,.84> rotate y*(S*9+26*(S>0)) translate <S*.095,0,.06*S>
   pigment { bozo turbulence .8 octaves 6 scale .07 color_map { [.2 rgb <.085,.016,.010>] [.55 rgb <.20,.030,.018>] [.9 rgb <.26,.060,.035>] } }
   normal { average normal_map { [1 wrinkles .5 scale .03] [1 bumps .2 scale .004] } } finish { diffuse .8 specular .35 roughness .05 }
  }
 #end
 disc { // the wet round them
  y*.0026, y, .40
  pigment {
   function { min(.99,max(0,1.25-sqrt(x*x+z*z)/.29+1.1*(f_noise3d(x*9,2,z*9)-.5)+.5*(f_noise3d(x*30,2,z*30)-.5))) }
   color_map { [.30 rgbt <.010,.011,.013,1>] [.36 rgbt <.010,.011,.013,.42>] [1 rgbt <.010,.011,.013,.30>] }
  }
  finish { diffuse .6 } no_shadow #if (Far) no_image #end
 }
}
#declare Stitches = function(x,z) { abs(sin(x*pi/.0075))*(.55+.45*abs(sin((z+.35*abs(mod(abs(x)/.0075,1)-.5)*.0075*2)*pi/.0065))) }
#declare KnitMitten = union {
 superellipsoid { <1,.8> scale <.046,.025,.075> }
 sphere { 0, 1 scale <.017,.017,.04> rotate y*38 translate <.052,0,-.012> }
 cylinder { -z*.058, -z*.105, .036 scale <1,.62,1> }
 torus { .035,.0045 rotate x*90 scale <1,.62,1> translate -z*.104 }
 pigment {
  function { Stitches(x,z) }
  pigment_map {
   [.10 gradient z color_map { [.5 rgb <.018,.050,.075>] [.5 rgb <.12,.11,.085>] } scale .036]
   [.75 gradient z color_map { [.5 rgb <.075,.19,.28>] [.5 rgb <.43,.40,.32>] } scale .036]
  }
 }
 finish { diffuse .95 } translate y*.026
}
#declare CuffHollow = disc { -z*.1055, z, .0295 scale <1,.62,1> translate y*.026 Matt(<.010,.016,.022>) } // one looks into their cuffs
#declare MittensThing = union {
 object { MittensThing }
 union {
  union { object { KnitMitten } object { CuffHollow } scale <1.01,1.01,1.01> rotate y*25 translate -x*.08 }
  union { object { KnitMitten scale <-1,1,1> } object { CuffHollow } scale <1.01,1.01,1.01> rotate <0,-50,-5> translate <.09,.026,.05> }
  rotate y*20 scale 1.25 translate <-1.0,0,.30>
 }
}
#undef RimeNear // it leaves the shaft free
#declare RimeNear = function(x,z) { min(1,max(0,1.36+.85*(f_noise3d(x*2.3,7,z*2.3)-.5)-.5*sqrt(x*x+z*z)-.59*max(abs(x),abs(z)))*2.1)*(x*x+z*z>.6) }
SteamRoom()
// One lamp on the left draws every rivet and scratch. What comes from above and from the corridors is weak
#declare LampColor = <1,.89,.72>; Gleam(<-.85,2.15,.85>, <.02,0,-.02>, 1.25, 36)
#declare LampColor = SteamGreen; Shine(<1.9,1.9,2.6>, .55, 1.2)
#declare LampColor = <.50,.72,1>; Shine(<.7,2.5,-1.5>, .50, 1.5)
#if (Open) #declare LampColor = <.35,.75,1>; Shine(<0,-.75,-.1>, 2.2, .7) #end
#declare LampColor = Warm;
disc { // the cold comes out at the seam: rime in needles, away from it
 y*.0312, y, .80, .692
 pigment {
  function { min(.999,max(0,1.25-(sqrt(x*x+z*z)-.69)/.085-1.5*f_noise3d(atan2(z,x)*46,1,sqrt(x*x+z*z)*9)+.5*f_noise3d(x*90,2,z*90)-.25)) }
  color_map { [.10 rgbt <.60,.74,.84,1>] [.6 rgbt <.62,.76,.86,.40>] [1 rgbt <.70,.82,.90,.15>] }
 }
 finish { diffuse .9 } no_shadow #if (Far) no_image #end
}
Hotspot("scene337Hatch", object { HatchHole })
HotspotGrown("scene337to326", union { HatchLid(0) }, .01)
Hotspot("scene337to355", object { HatchHole })
HotspotArea("scene337_lid_anim_sheet", <-.46,.05,-.46>, <.46,.75,.46>)
HotspotGrown("scene337Mittens", object { MittensThing }, .01)
HatchRingSpots()
