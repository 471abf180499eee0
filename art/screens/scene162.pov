/* bake
folder scenes/scene162_assets
scene162
scene162_lightgreen  on scene162  Free=1
scene162_dial_sheet  on scene162  sprite 8 160x160  Shown=1..8
*/
// Screen 162: the panel of section 1. Each dial shows one to four stripes, as the bays do; a press brings the next.
// The dials stand as the bays lie: two above, three below, and above on the left there is none.
#include "kit.inc"
#include "bays.inc" // its figures, and stripes as they lie there
#ifndef (Shown) #declare Shown = 0; #end // the first dial's stripes; 4 more while it is pressed
#ifndef (Free)  #declare Free = 0;  #end // the door is unlocked
View(<0,0,-7>, <0,0,0>, 8.2) // from afar, so that all dials look alike
LightPool(<.01,.045,0>, .56, <1.42,1.34,1.2>, <.22,.33,.56>) // even where the dials are: the game lays pictures of the first on all
#declare DialAt = array[5] { <.01,.148,0>, <.245,.148,0>, <-.225,-.058,0>, <.01,-.058,0>, <.245,-.058,0> };
#declare BayYellow = texture {
 pigment { bozo turbulence 1 octaves 5 scale .03 color_map { [.6 rgb <.72,.46,.05>] [.8 rgb <.5,.31,.05>] } }
 finish { diffuse .9 emission .3 }
}
#declare Bezel = union { // turned, so its light runs round
 torus { .0775,.0058 rotate x*90 scale <1,1,1.5> translate -z*.022 } cylinder { -z*.024, 0, .0835 open } cylinder { -z*.024, 0, .0715 open }
 texture {
  pigment {
   radial frequency 5 rotate x*90 rotate z*20
   color_map {
    [0 rgb <.15,.16,.165>] [.3 rgb <.40,.41,.40>] [.42 rgb <.50,.51,.49>] [.6 rgb <.22,.23,.24>] [1 rgb <.15,.16,.165>]
   }
  }
  finish { diffuse .75 specular .8 roughness .02 metallic }
 }
 }
box { <-1,-1,.045>, <1,1,.05> texture { Concrete scale .4 } } // the portal, and the cables as they leave to the right
#for (I,0,2)
 union {
  object {
   Tubing(array[4] {<.41,.10-I*.08,.01>,<.46,.105-I*.08,.005>,<.52,.14-I*.075,0>,<.8,.27-I*.06,-.01>}, .015)
   Plastic(<.016,.017,.019>)
  }
 cylinder { <.405,.10-I*.08,.01>, <.432,.10-I*.08,.01>, .023 texture { Chrome } }
 torus { .0195,.005 rotate z*90 translate <.436,.10-I*.08,.01> texture { CastIron } }
 } #end
BackPlate(.82, .60, <.40,.245,.032>, 20)
object { Block(<-.45,.285,-.05>, <.45,.36,.05>, .008) FinePaint(<.035,.042,.05>) } // a hood: the vault drips
object { Recess(.74, .42, .012, <.045,.055,.065>) translate y*.045 }
#declare Patch = 3; #declare FieldPaint = FinePaint(<.024,.040,.050>)
box { <-.37,-.165,-.0016>, <.37,.255,-.001> texture { FieldPaint scale .22 } }
object { CornerWear(.80, .58, 1) translate -z*.0006 }
object { Decal("swallow.svg", .10, .065) rotate z*7 translate <-.315,-.232,-.0016> } // children stick it wherever a door has to open
object { TapedPicture(44, .125, .095, -4) translate <-.085,-.233,-.002> } // whoever stood guard here would rather have been outside
object { Engraving(16, .099, .086) translate <.296,-.2218,-.0024> } // the maker's plate, clear of the frame
object { TiedTag(.012, -7) scale 1.25 translate <.456,-.079,-.02> }
#for (I,0,1) object { RustRun(.010,.085) translate <.345-I*.69,-.245,-.0022> } #end
#for (I,0,4)
 #local On = (I=0)*Shown; #local Sunk = (On>4.5)*.014; #local N = int(On+.5)-4*(On>4.5);
 union {
   object { Bezel }
  union { object { Drum(.069, .040, .005) rotate -x*90 translate z*.002 Bakelite(<.020,.022,.025>) }
   #if (N>0)
    union {
     #for (J,0,N-1) box { <-.12,-.75,-.003>, <.12,.75,0> translate x*(J-(N-1)/2)*.44 } #end scale <.060,.060,1>
     translate -z*.0385
     texture { BayYellow }
    }
   #end translate z*Sunk
   }
  translate DialAt[I] }
 object {
  Figure(I+1) rotate -x*90 scale <.036,.036/1.42,1> translate DialAt[I]+<-.109,.076,-.002>
  texture { pigment { rgb <.62,.60,.53> } finish { diffuse .8 } }
 }
 HotspotFlat(concat("dial",str(I+1,0,0)), DialAt[I]-<.084,.084,.03>, DialAt[I]+<.084,.084,-.03>)
#end
Hotspot("scene162_dial_sheet", box { DialAt[0]-<.084,.084,.03>, DialAt[0]+<.084,.084,-.03> })
// where another dial would be: is the door free?
#macro LitGlass(Rim, Heart) texture {
 pigment { spherical scale .05 translate -z*.019 color_map { [.25 rgb Rim] [.9 rgb Heart] } } finish { emission 1 diffuse .25 specular .3 roughness .03 } } #end
#for (S,0,1) union { torus { .034,.006 rotate x*90 texture { Chrome } } sphere { 0, .032 scale <1,1,.6>
   #if (S=Free) LitGlass((S ? <.02,.30,.10> : <.50,.020,.010>), (S ? <.10,.70,.26> : <.95,.13,.055>)) #else #if (S) Plastic(<.02,.10,.04>)
    #else Plastic(<.13,.015,.01>) #end #end }
  translate <-.27+S*.09,.148,-.008> } #end
#declare LampColor = <1,.86,.62>; Shine(<-1.2,1.7,-2.2>, 1.7, 2.6) #declare LampColor = Cold; Shine(<1.9,-.5,-2.6>, .25, 3)
#declare LampColor = (Free ? <.1,1,.4> : <1,.1,.04>); Shine(<-.225,.148,-.09>, .35, .05)
