/* bake
folder scenes/scene60_assets
scene60
scene60_dial_sheet  on scene60  sprite 30 150x147  Turn=0..4.834
*/
// Screen 60: the lock of the teacher's desk. One roller is painted for all eight.
#include "kit.inc"
#include "desk_lock.inc"
View(<0,0,-7>, <0,0,0>, 13.04) // from afar, so that all rollers look alike; 1.6 wide at the plate
Neglect(.45, .4) LightPool(<-.30,.16,0>, .55, <1.08,1,.9>, <.50,.58,.74>)
#undef NameCard
#macro NameCard(Kind) // in a tin holder, a name that was written by hand; some are gone
 union {
  difference { Block(<-.058,-.023,-.005>, <.058,.022,.002>, .0015) box { <-.050,-.015,-1>, <.050,1,1> } texture { CastIron } }
  #if (mod(Kind,5)!=2)
   union {
    box { <-.049,-.0155,-.0016>, <.049,.018,0> pigment { bozo turbulence 1 scale .03 translate Kind color_map { [.3 rgb <.50,.44,.30>] [.8 rgb <.37,.30,.17>] } } }
    box {
     <0,.04,0>, <1,.96,.0002> pigment { image_map { png concat("locker_names_near.svg",".png") interpolate 2 } scale <1,8,1> translate -y*Kind }
     scale <.092,.029,1> translate <-.046,-.0135,-.0018>
    }
    rotate z*(2*sin(Kind*2.1)) no_shadow
   }
  #end
 }
#end
// Eight children painted and used their little lockers, each in its own way: no yellow is like another
#declare LockerYellows = array[8] { <.50,.32,.055>, <.42,.245,.045>, <.52,.37,.10>, <.37,.25,.06>, <.44,.30,.08>, <.52,.31,.04>, <.38,.22,.04>, <.46,.34,.11> };
#macro Locker(I)
 #declare Patch = 3+I*2;
 union {
  difference { // its vents are cut right through
   object { Block(<-.132,-.185,-.016>, <.132,.185,.01>, .006) }
   union {
    box { -WindowHalf-z, WindowHalf+z }
    #for (K,0,2) box { <-.056,.1225+K*.017,-1>, <.056,.1305+K*.017,1> } #end
   }
   FinePaint(LockerYellows[I]) texture { Scratches scale .5 translate I*<1.3,.7,0> }
  }
  union { // the tin they were cut from is bent out above them
   #for (K,0,2) sphere_sweep { linear_spline 2, <-.054,.1325+K*.017,-.0165>, .0034, <.054,.1325+K*.017,-.0165>, .0034 } #end
   #for (S,-1,1,2) object { Block(<S*.1-.018,-.205,-.012>, <S*.1+.018,-.18,.01>, .004) } #end
   FinePaint(LockerYellows[I])
  }
  box { <-.06,.118,-.0006>, <.06,.170,0> texture { Dark } }
  object { #if (mod(I,3)=1) EdgeWear(.272, .380, I) #else CornerWear(.272, .380, I*3+1) #end translate -z*.0163 clipped_by { box { -WindowHalf*1.03-z, WindowHalf*1.03+z inverse } } }
  union { // hinges, rivets, a bolt, and a rim round the window
   #for (S,-1,1,2)
    cylinder { <-.134,S*.11-.025,-.018>, <-.134,S*.11+.025,-.018>, .008 }
    cylinder { <-.104,S*.102,-.016>, <.104,S*.102,-.016>, .004 }
    cylinder { <S*.104,-.102,-.016>, <S*.104,.102,-.016>, .004 }
    sphere { <S*.112,.165,-.016>, .006 }
   #end
   object { Block(<-.006,-.019,-.030>, <.006,.019,-.01>, .003) rotate z*9*sin(I*2.4) translate <.113,-.131,0> }
   texture { pigment { bozo turbulence 1 scale .05 translate I color_map { [.3 rgb <.34,.23,.08>] [.7 rgb <.15,.09,.035>] } } finish { diffuse .6 specular .7 roughness .02 metallic } }
  }
  object { NameCard(I) translate <-.008,-.140,-.0165> }
  translate DeskDials[I]
 }
#end
#declare Patch = 2;
difference {
 object { Block(<-.64,-.465,0>, <.64,.465,.5>, .02) }
 #for (I,0,7) box { DeskDials[I]-WindowHalf-z, DeskDials[I]+WindowHalf+z*.4 } #end FinePaint(<.050,.125,.088>)
}
#for (I,0,7) object { Roller rotate x*72*Turn*(I=0) translate DeskDials[I]+z*.185 } Locker(I) #end
#for (I,0,3) object { Screw(.016) translate <(mod(I,2)-.5)*1.22,(int(I/2)-.5)*.865,0> } #end
object { CornerWear(1.28, .93, 1) translate -z*.0003 clipped_by { box { <-.58,-.40,-1>, <.58,.42,1> inverse } } }
#declare Patch = 5;
difference { box { <-1,-1,.08>, <1,1,.45> } box { <-.6,-.43,0>, <.6,.43,1> } FinePaint(<.03,.09,.06>) } // the door
object { TapedPicture(39, .26, .26, 7) no_shadow translate <.80,.09,.07> } // it lies close on the wood
object { TiedTag(.03, 4) scale <2.4,2.4,.8> translate <-.725,.25,.08> }
// One lamp, near and from the left: what is far from it stands in the dusk
#declare LampColor = <1,.76,.46>; Gleam(<-1.12,.78,-1.05>, <-.28,.06,0>, 1.7, 52) #declare LampColor = <.4,.72,1>; Shine(<2.6,-.8,-1.8>, .22, 3)
Hotspot("scene60_dial_sheet", box { DeskDials[0]-WindowHalf, DeskDials[0]+WindowHalf+z*.001 })
#for (I,0,7) Hotspot(concat("dial",str(I+1,0,0)), box { DeskDials[I]-WindowHalf, DeskDials[I]+WindowHalf+z*.001 }) #end
