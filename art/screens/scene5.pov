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
#declare SnowLit = 1.35;
#if (!Bare) #include "box_near.inc" #include "tunnel_mouth.inc" #end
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
#if (Bare) SparkShower(.55) #else Tunnel() TunnelMouth() #end
#if (!Bare)
 union { // the insulators' arms are screwed to the boards, and braced
  #for (I,0,1) #local Foot = <1.62+I*.5,.040+I*.072,.296>; #local Pin = <Foot.x,.07+I*.072,.05+I*.062>;
   Block(Foot-<.026,.062,.010>, Foot+<.026,.046,.02>, .004) cylinder { Foot-y*.045, Pin+z*.05, .008 }
   #for (K,-1,1,2) sphere { Foot+<0,K*.036-.008,-.011>, .0075 } #end #end
  texture { CastIron } transform BoxAt }
 union { object { Blots(.78, .49, 1) rotate x*90 translate <1.23,-.5338,-.085> } object { Blots(.60, .56, 2) translate <1.23,-.86,-.3204> } transform BoxAt } // the crate is dirty
 union { // the rope's peg
  cylinder { <0,-.019,.02>, <0,-.012,-.095>, .0115 } sphere { <0,-.012,-.098>, .0175 }
  texture { CastIron } translate <2.63,.01,.3> transform BoxAt }
#end
RoadLamp(0, 1.5)
#if (LampOn) light_source { <.6,1.5,.2>, rgb <.20,.35,.64> fade_distance 2 fade_power 2 shadowless } #end // from the snow
Neglect(.15, .6) AirGlow(LanternAt, .35, Flame*.35)
LightPool(GapAt-y*.3, 1, <1.25,1.15,1.05>, <.6,.7,.9>)
Hotspot("scene5_sparkanim__sheet", box { GapAt-<.02,.62,.3>, GapAt+<.02,.3,.3> })
HotspotGrown("scene5Wires", object { TornWire transform BoxAt }, .01)
Hotspot("scene5Fusebox", object { Fusebox transform BoxAt })
HotspotGrown("scene5Pipewrench", object { WrenchThing transform BoxAt }, .01)
Hotspot("scene5JumperCable", object { JumperCable transform BoxAt })
Hotspot("scene5Shovel", object { Shovel scale <1,.75,1> rotate <14,0,-4> translate <-.3,-.88,-.02> transform BoxAt })
Hotspot("scene5Helmet", object { HungHelmet translate <1.94,-.12,.3> transform BoxAt })
Hotspot("scene5Rope", object { HungCoil(.17, texture { Sackcloth }) translate <2.63,.01,.3> transform BoxAt })
Hotspot("scene5Cable", object { CoiledCable(.14, 0) translate <1.98,-.52,0> transform BoxAt })
