/* bake
folder scenes/scene215_assets
scene215             Blank=1
scene215_dial_sheet  on scene215  sprite 30 150x240  Blank=0 Shows=0..9.6667
*/
// Screen 215: the lock of the tool cabinet.
#include "gate_hall_near.inc"
#ifndef (Shows) #declare Shows = 0; #end // the first wheel
#ifndef (Blank) #declare Blank = 0; #end // its digits are left to the game, whose frames are a hair smaller than their windows
View(<0,0,-7>, <0,0,0>, 8) // from afar, so that all wheels look alike
Neglect(.25, .3)
// Drums of old yellow enamel, with milled rims. Thumbs have rubbed the paint thin, and the digits with it
#declare DrumRound = function(y,z) { atan2(y,-z) }
#declare DrumWorn = function(x,y,z) { // scratched the way it turns
 .46*f_noise3d(x*38,y*30,z*30)+.30*f_noise3d(x*130,y*100,z*100)+.30*f_noise3d(x*620,y*20,z*20)
}
#declare WheelEdge = WheelW/2-.0038;
#declare WheelDigits = union {
 cylinder {
  -x*(WheelEdge-.008), x*(WheelEdge-.008), WheelR
  pigment {
   function { min(.999,max(0,DrumWorn(x,y,z)-.9*pow(abs(x)/(WheelEdge-.008),6)*.35)) }
   color_map { [.22 rgb <.085,.050,.014>] [.40 rgb <.27,.165,.036>] [.60 rgb <.40,.255,.058>] [.74 rgb <.47,.31,.085>] [.78 rgb <.30,.25,.17>] }
  }
  finish { diffuse .8 specular .25 roughness .04 }
 }
 #for (S,-1,1,2)
  cylinder {
   x*S*(WheelEdge-.0075), x*S*WheelEdge, WheelR+.0012
   pigment { function { abs(sin(DrumRound(y,z)*60)) } color_map { [.15 rgb <.035,.022,.008>] [.6 rgb <.30,.20,.065>] [1 rgb <.52,.38,.15>] } }
   finish { diffuse .7 specular .7 roughness .03 }
  }
 #end
 #if (!Blank)
  #for (I,0,9) #local Digit = text { ttf "cyrvetic.ttf", str(I,0,0), .2, 0 }
   intersection { // printed on the drum
    union { #for (J,-1,1) object { Digit translate x*J*.022 } #end translate -(min_extent(Digit)+max_extent(Digit))*<.5,.5,0> scale <.098,.105,.1> translate -z*(WheelR+.002) }
    cylinder { -x, x, WheelR+.0004 }
    rotate x*36*I
    pigment { function { min(.999,DrumWorn(x,y,z)) } color_map { [.70 rgb .008] [.78 rgb <.06,.040,.014>] [.88 rgb <.20,.125,.035>] } }
    finish { diffuse .7 } no_shadow
   }
  #end
 #end
}
// Cream paint that dirty water ran down, dented, and chipped to the rust
#declare CabinetCream = texture {
 pigment {
  bozo turbulence .7 octaves 6 lambda 2.4 scale <.13,.10,.13> translate <2.3,.93,0>
  pigment_map {
   [.765 average pigment_map {
    [1 bozo turbulence .5 octaves 3 scale .35 color_map { [.25 rgb <.29,.27,.19>] [.5 rgb <.37,.35,.265>] [.8 rgb <.42,.405,.32>] }]
    [1 bozo turbulence .12 octaves 3 scale <.018,.55,.1> color_map { [.2 rgb <.20,.17,.10>] [.5 rgb <.37,.35,.27>] [.8 rgb <.42,.40,.32>] }]
   }]
   [.772 rgb <.15,.14,.10>] [.781 rgb <.10,.045,.025>] [.84 granite scale .02 color_map { [0 rgb <.08,.035,.02>] [1 rgb <.26,.12,.05>] }]
  }
 }
 normal { average normal_map { [1 bumps .34 scale .17] [1 bumps .05 scale .004] } }
 finish { diffuse .8 specular .35 roughness .035 }
}
// The cabinet's door: its bead, the foot of the handle and the vent
box { <-1,-1,0>, <1,1,.01> texture { CabinetCream } } object { Scores(<-.1,.18,-.0002>, <.34,.29,-.0002>, 26, .03, 5) }
#if (Far) // else dirt would gather all over the door, it is so near to the lock's case
 #for (S,-1,1,2) box { <-1,S*.57-.43,-.036>, <1,S*.57+.43,0> } box { <S*.70-.315,-1,-.036>, <S*.70+.315,1,0> } #end
#end
cylinder { <.478,-1,0>, <.478,1,0>, .011 texture { CabinetCream } }
union { Tubing(array[4] {<.42,.265,0>,<.42,.285,-.06>,<.42,.4,-.07>,<.42,.6,-.07>}, .014) cylinder { <.42,.265,-.006>, <.42,.265,0>, .028 } texture { Chrome } }
#for (I,0,1)
 union {
  box { <-.355,-.012,-.002>, <.095,0,0> texture { Dark } }
  object { Block(<-.36,0,-.02>, <.10,.019,0>, .006) texture { CabinetCream } } translate y*(-.25-I*.045)
 }
#end
object { ToolLockWear }
// dirty water ran down from the case
#for (I,0,6) object { Streak(.05+.04*mod(I*3,4), .22+.09*mod(I*5,3), Chosen(array[2] {DampStain,RustStain}, I)) translate <-.37+I*.125,-.162,-.0006-.0002*I> } #end
#for (I,0,3) object { Streak(.10+.05*mod(I,2), .34, DampStain) translate <-.55+I*.31,.52,-.0006-.0002*I> } #end
object { ToolLockCase translate -z*.002 }
#for (I,0,3)
 object { ToolWheel(Shows*(I=0)) translate ToolWheelAt(I) }
 Hotspot(concat("button_",str(I+1,0,0)), box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(I) })
#end
Hotspot("scene215_dial_sheet", box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(0) })
#if (LampOn) light_source { <-1.9,2.3,-2.5>, rgb <1,.80,.54>*2.1 spotlight point_at <.04,.03,0> radius 3 falloff 9 Wide(x*.7, y*.7, 4, 4) } #end
#if (LampOn) light_source { <2,-1,-2>, rgb <.14,.22,.3> shadowless } #end
