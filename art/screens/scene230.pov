/* bake
scene230_assets/scene230
*/
// Close-up 230: behind the projector's lid: two rows of sockets, between which the game draws the wires. The panel's width is 1.
#include "projector.inc"
View(<0,0,-1.374>, <0,0,0>, 40)
#macro At(U, V) <U-.5, (.5-V)/1.6, 0> #end
Neglect(.45, .35) LightPool(<-.1,.08,0>, .45, <1.2,1.1,.95>, <.5,.62,.8>)
// The machine's back, the frame that the lid shut on, and the lid's hinges
box { <-1,-1,.002>, <1,1,.01> texture { Hammered scale 2 } }
#for (S,-1,1,2)
 object { Block(<-.46,S*.303-.016,-.035>, <.46,S*.303+.016,.01>, .006) FinePaint(LidPaint) }
 object { Block(<S*.445-.018,-.32,-.036>, <S*.445+.018,.32,.01>, .006) FinePaint(LidPaint) }
 union { #for (J,-1,1) cylinder { y*(J*.036-.017), y*(J*.036+.017), .012 } #end texture { Brass } translate <-.452,S*.13,-.042> }
 #for (I,-1,1) object { Screw(.008) translate <S*.445,I*.22,-.036> } #end
#end
// Behind the wires: a guard of drilled tin, and through its holes the glow of the valves
box {
 <-.43,-.29,-.002>, <.43,.29,0>
 texture {
  function { min(.99, sqrt(pow(mod(x+1+.009*mod(floor((y+1)/.016),2),.018)-.009,2)+pow(mod(y+1,.016)-.008,2))/.012) }
  texture_map {
 [.34 pigment {
  function { min(.99, exp(-(pow(x+.27,2)+y*y*.3)*150)+.8*exp(-(pow(x-.3,2)+pow(y+.05,2)*.3)*150)) }
  color_map { [0 rgb .003] [1 rgb <.42,.13,.02>] }
 } finish { diffuse 0 emission 1 }]
 [.42 pigment { rgb <.055,.062,.07> } finish { specular .25 roughness .05 }] } } }
object { EdgeWear(.86, .44, 0) translate -z*.002 }
#declare Tarnish = texture { // bright where plugs rubbed, brown where nobody wipes
 pigment {
  bozo turbulence .8 octaves 5 scale .022
  color_map { [.25 rgb <.13,.085,.035>] [.5 rgb <.34,.23,.085>] [.8 rgb <.50,.35,.13>] }
 }
 finish { diffuse .55 specular .9 roughness .02 metallic }
}
#for (J,0,1)
 object {
  Block(At(.105,0)*x+y*(.238-J*.487-.030), At(.891,0)*x+y*(.238-J*.487+.030)-z*.014, .004)
  pigment { bozo turbulence .6 scale <.05,.01,.01> color_map { [0 rgb <.075,.028,.014>] [1 rgb <.14,.055,.024>] } }
  finish { specular .3 roughness .02 }
 }
 #for (I,0,5)
  union {
   object { Block(<-.034,-.025,-.001>, <.034,.025,.002>, .001) }
   #for (S,-1,1,2) object { Screw(.0042) translate <S*.027,0,-.001> } #end
   torus { .0165,.0042 rotate x*90 translate -z*.002 }
   cylinder { -z*.002, z*.001, .0165 texture { Dark } }
   cylinder { -z*.004, z*.001, .0042 }
   texture { Tarnish translate x*(I+J*7) } translate At(.171+.1308*I,0)*x+y*(.238-J*.487)-z*.0155
  }
 #end
#end
#for (I,0,3) object { Screw(.007) translate At(.118+.764*mod(I,2),0)*x+y*((int(I/2)-.5)*.487-.0055)-z*.015 } #end
#if (LampOn) light_source { <-.6,.6,-.6>, rgb <1,.84,.62>*1.8 fade_distance .8 fade_power 2 Wide(x*.12, y*.12, 4, 4) } #end
#if (LampOn) light_source { <.9,-.3,-.6>, rgb <.2,.32,.5> shadowless } #end
