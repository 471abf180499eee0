/* bake
scene5_off
scene5_off_nospark_wrench  on scene5_off  Wrench=1
scene5_off_spark_wrench    on scene5_off_nospark_wrench  lamp spark unlit
scene5_off_cables          on scene5_off  Jumper=1
scene5_spark               on scene5_off  lamp spark unlit
scene5_sparkanim__sheet    on scene5_off  lamp arcs bare  sprite 30 245x396 Time=0..1
scene5_on                  Current=1 Jumper=1
scene5_on_wrench           on scene5_on   Wrench=1
*/
// Screen 5: before the electrical box. The torn wire sparks; a pipe wrench lies on the crate below it.
#include "tunnel_near.inc"
#include "clothes.inc"
#if (!Bare) #include "box_near.inc" #include "tunnel_mouth.inc" #include "box_corner.inc" #end
#declare DomeTop = function(r) { .152*pow(1-pow(r/.123,2.6),.42) }
#declare HungHelmet = union { // a miner's, round from near by: three ribs, and a clip for his lamp
 lathe {
  bezier_spline 16, <0,.150>, <.070,.150>, <.118,.110>, <.121,.040>, <.121,.040>, <.123,.012>, <.135,-.004>, <.151,-.014>,
   <.151,-.014>, <.155,-.018>, <.151,-.022>, <.146,-.019>, <.146,-.019>, <.110,.010>, <.114,.130>, <0,.143>
 }
 #for (I,-1,1)
  sphere_sweep {
   b_spline 9 #for (K,-4,4) , <I*.040,DomeTop(sqrt(.0016*I*I+pow(K*.0280,2))),K*.0280>, .0085 #end tolerance .01
  }
 #end
 union { Block(<-.013,.045,-.124>, <.013,.085,-.112>, .003) torus { .009,.0025 translate <0,.052,-.128> } texture { Brass } }
 scale <1,1,1.14> rotate x*-78 translate <0,-.10,-.045>
}
View(<.85,1.5,1.7>, <-1.5,1.05,2.42>, 66)
#macro Corner5() // what stands and hangs about the electrical box
 #declare Dice = seed(1126); // pale boards hang behind the torn ends
 union { object { Lagging(4.7, 11, 3) translate <-.85,-1.15,.3> } box { <-1.5,-1.2,.350>, <4.2,1.6,.38> pigment { granite scale .2 color_map { [.3 rgb <.022,.018,.016>] [.8 rgb <.085,.066,.050>] } } normal { bumps .6 scale .06 } } // earth behind the boards
  object { Blot(.40, <.008,.007,.006>, .85, 5) rotate -x*90 translate <1.19,.30,.295> #if (Far) no_image #end } // soot of the sparks
  union { object { FrozenRope } cylinder { <0,-.019,.02>, <0,-.012,-.095>, .0115 texture { CastIron } } sphere { <0,-.012,-.098>, .0175 texture { CastIron } } translate <2.63,.01,.3> }
  object { HungHelmet FinePaint(<.115,.062,.016>) texture { Dusty } translate <1.94,-.12,.3> }
  object { PinnedPaper(.2, .27, 32) translate <.74,-.33,.295> }
  union { object { ClipBoard(6) } object { Drawing("tunnel_canary.svg", .21, .27) translate <.01,.01,-.0060> }
   box { <.01,.01,-.0066>, <.22,.28,-.0065> pigment { bozo turbulence .5 scale .09 color_map { [.3 rgb <.66,.61,.52> filter 1] [.8 rgb <.46,.40,.31> filter 1] } } finish { diffuse 0 } no_shadow } // yellowed
   rotate z*4 translate <-.42,.05,.295> }
  union { cylinder { <0,.115,.02>, <0,.123,-.060>, .007 } sphere { <0,.124,-.063>, .0115 } texture { CastIron } translate <1.94,-.12,.3> }
  #for (S,-1,1,2) // the helmet's strap over its peg
   sphere_sweep { cubic_spline 6, <S*.13,-.04,-.02>, .0048, <S*.098,.012,-.030>, .0048, <S*.060,.072,-.036>, .0048, <S*.020,.122,-.040>, .0048, <0,.131,-.040>, .0048, <-S*.02,.128,-.04>, .0048
    tolerance .01 Hide(<.10,.05,.025>) translate <1.94,-.12,.3> } #end
  union { object { RustyDrum scale .72 } object { ThrownCable translate y*.625 } translate <1.98,-1.15,0> }
  union { #declare WoodTint = Timber*.6; #for (I,0,1) Board(<.84,-1.28,-.34+I*.37>, <1.62,-1.152,-.23+I*.37>) #end } // what the crate stands on
  object { Shovel scale <1,.75,1> rotate <14,0,-4> translate <-.3,-.88,-.02> }
  object { CrateRime }
  object { Icicles(.6, 16, 2) translate <.01,0,.02> }
  #for (I,0,1) #local Foot = <1.67+I*.45,.040+I*.072,.296>; #local Pin = <Foot.x,.07+I*.072,.05+I*.062>;
   union { // the insulators' arms are screwed to the boards, and braced
    Block(Foot-<.026,.062,.010>, Foot+<.026,.046,.02>, .004) cylinder { Foot-y*.045, Pin+z*.05, .008 } #for (K,-1,1,2) sphere { Foot+<0,K*.036-.008,-.011>, .0075 } #end texture { CastIron } } #end
  object { Blots(.78, .49, 1) rotate x*90 translate <1.23,-.5338,-.085> } object { Blots(.60, .56, 2) translate <1.23,-.86,-.3204> } // the crate is dirty
  transform BoxAt }
 object { Clumps }
 union { #declare WoodTint = Timber*<.74,.83,.92>; // props that were never set up
  #for (I,0,5) union { Weathered(<-.06,-.1,-.06>, <.06,1.05+.28*abs(sin(I*2.3)),.06>, I) rotate y*I*31 rotate z*(13+2*sin(I*4)) rotate y*41 translate <-1.10-.03*mod(I,2),0,3.78+I*.115> } #end }
#end
#if (Bare) SparkShower(.55)
#else #declare Flame = <.13,.19,.31>*(1+3.5*Current); Tunnel() #declare Flame = <1,.58,.24>; Corner5() MinersLantern() #end // from the mouth comes only dusk
#if (LampOn)
 light_source { <.7,1.7,-3.6>, rgb <.36,.54,.90>*5 spotlight point_at <-.5,.2,.4> radius 16 falloff 40 fade_distance 3.5 fade_power 2 Wide(x*.8, y*.8, 4, 4) } // dusk
 #include "fine_shadows.inc"
 light_source { // what leads the eye: the road's lamp, or before it burns the lantern
  #if (Current) <0,2.2,2.45>, rgb LampGlow*3.9 spotlight point_at GapAt+<0,-.04,-.04> radius 3 falloff 21 fade_distance 1.6
  #else LanternAt+<.55,.10,-.25>, rgb Flame*10.5 spotlight point_at GapAt-<.12,-.09,-.02> radius 1 falloff 60 tightness 14 fade_distance .8 #end fade_power 2 Wide(x*.30, z*.30, 4, 4) adaptive 2 }
 light_source { GapAt+<.34,.02,.04>, rgb Flame*(7+3*Current) fade_distance .16 fade_power 4 shadowless } // the wires' own shadows lie behind them: so they stay apart
 light_source { <.6,1.5,.2>, rgb <.20,.35,.64>*.6 fade_distance 2 fade_power 2 shadowless } // from the snow
#end
Neglect(.15, .6) AirGlow(LanternAt, .35, Flame*.30)
LightPool(GapAt-<0,0,.42>, .86, <1.33,1.29,1.20>, <.59,.69,.90>)
Hotspot("scene5_sparkanim__sheet", box { GapAt-<.02,.62,.3>, GapAt+<.02,.3,.3> })
HotspotGrown("scene5Wires", object { TornWire transform BoxAt }, .01)
Hotspot("scene5Fusebox", object { Fusebox transform BoxAt })
HotspotGrown("scene5Pipewrench", object { WrenchThing transform BoxAt }, .01)
Hotspot("scene5JumperCable", object { JumperCable transform BoxAt })
Hotspot("scene5Shovel", object { Shovel scale <1,.75,1> rotate <14,0,-4> translate <-.3,-.88,-.02> transform BoxAt })
Hotspot("scene5Canary", box { <-.42,.05,.29>, <-.19,.37,.30> transform BoxAt })
Hotspot("scene5Drawing", box { <.74,-.33,.29>, <.94,-.06,.30> transform BoxAt })
HotspotGrown("scene5Lantern", cylinder { LanternAt-y*.14, LanternAt+y*.22, .08 }, .005)
Hotspot("scene5Helmet", object { HungHelmet translate <1.94,-.12,.3> transform BoxAt })
#if (!Bare)
 Hotspot("scene5Rope", object { FrozenRope translate <2.63,.01,.3> transform BoxAt })
 Hotspot("scene5Cable", object { ThrownCable translate <1.98,-.525,0> transform BoxAt })
#end
