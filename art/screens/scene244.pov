/* bake
scene244
scene244_light1  on scene244  lamp ward *.3
*/
// Screen 244: the padded door of the observation room and its lock (273). Whoever went in left the shoes outside.
#include "kit.inc"
// so small, its lines would be noise
#declare BrushedSteel = FineSteel; #declare FineSteel = texture { pigment { rgb <.27,.28,.27> } finish { diffuse .8 specular .5 roughness .03 } }
#include "observation_door.inc"
#declare FineSteel = BrushedSteel;
#include "hospital.inc"
#include "house_slipper.inc"
#declare Mint = <.30,.44,.37>;
// A shoe of black leather along z, its heel at the origin, its toe towards -z; .28 long
#macro ShoeAt(T, A) // T from the heel to the toe, A over the foot from side to side
 #local Tip = pow(max(0,1-pow(abs(T*2-1),7)),.5); #local W = (.030+.017*exp(-pow((T-.66)/.24,2))+.004*exp(-pow((T-.1)/.12,2)))*Tip;
 #local H = (.070-.034*min(1,max(0,T-.36)/.34)*min(1,max(0,T-.36)/.34)*(3-2*min(1,max(0,T-.36)/.34)))*Tip;
 (<W*cos(A)*pow(abs(cos(A))+.001,-.35)+.006*sin(T*3)*T, .016+H*pow(abs(sin(A))+.0001,.75), -.28*T>)
#end
#declare Shoe = union {
 #local P = array[31][25]; #for (J,0,30) #for (I,0,24) #local P[J][I] = ShoeAt(J/30, pi*I/24); #end #end
 object { Net(P, 30, 24) }
 prism { linear_spline 0, .016, 49 #for (I,0,48) #local Q = ShoeAt(.5-.5*cos(pi*I/24), pi*(I>24)); , <Q.x*1.10,-.14+(Q.z+.14)*1.03> #end
  texture { BlackRubber } }
 torus { .036,.0048 scale <.82,1,1.45> rotate x*-7 translate <.002,.0835,-.068> }
 disc { 0, y, .035 scale <.82,1,1.45> rotate x*-7 translate <.002,.0845,-.068> texture { Dark } }
 #for (I,0,3)
  #local Lace = array[3]; #for (J,0,2) #local Lace[J] = ShoeAt(.46+.055*I, 1.05+.52*J)+y*.002; #end
  object { Tubing(Lace, .0022) texture { Dark } }
 #end
 pigment { rgb <.035,.026,.021> } normal { bumps .06 scale .01 } finish { diffuse .8 specular .35 roughness .03 }
}
View(<1.16,1.34,-2.45>, <.80,1.10,0>, 59)
#local Wall = Dado(SquareTiles(Mint, .15), OldWall(<.36,.40,.34>), 1.28)
difference { box { <-3,0,0>, <4,2.9,.2> } object { DoorHole(ObsDoorW, ObsDoorH) } texture { Wall } }
box { <-3,1.27,-.012>, <-.08,1.31,.01> Enamelled(Mint*.55) } box { <ObsDoorW+.08,1.27,-.012>, <4,1.31,.01> Enamelled(Mint*.55) }
box { <-3,-.1,-4>, <4,0,.2> Lino(<.20,.24,.21>) } box { <-3,2.7,-4>, <4,2.8,.2> OldWall(<.3,.32,.28>) }
object { ObsDoor(0) }
// the hall's corner, and its rail
box { <-.7,0,-4>, <-.54,2.9,0> texture { Wall rotate y*90 } }
cylinder { <-.48,.92,-3>, <-.48,.92,-.2>, .022 Varnished(<.26,.15,.07>) }
// a doctor hung it up before he went in
object { Stethoscope rotate <-90,0,94> translate -y*.16 rotate -x*9 translate <.905,1.00,-.105> }
object { RackBoards }
#for (S,-1,1,2) // who came last kicked them off
 object { HouseSlipper(<.30,.27,.22>, .225) scale <1.06,.80,1> rotate y*(S*4-3) translate RackAt+<.155+S*.047,.292,.012> }
 object { HouseSlipper(<.22,.075,.055>, .215) scale <1.06,.80,1> rotate y*(17+S*7) translate RackAt+<.17+S*.052,.022,.018-S*.006> }
#end
#for (S,-1,1,2) object { Shoe scale <S,1,1>*.9 rotate y*S*5 translate RackAt+<.47+S*.052,.292,.25> } #end
 object { Framed(85, .42, .32) translate <1.30,1.58,0> }
#declare LampColor = <1,.90,.72>; Called("ward") SpotLamp(<.75,2.62,-1.15>, <.72,1.15,0>, 1.15, 44)
#declare LampColor = <.50,.90,.85>; Shine(<2.4,1.9,-2.0>, .36, 1.4)
Neglect(.55, .8) LightPool(<.62,1.25,0>, 1.0, <1.3,1.16,1.0>, <.55,.70,.80>) AirBeam(<.75,2.9,-1.15>, <.72,1.1,0>, 24, <.22,.19,.14>)
HotspotGrown("scene244Door", box { <0,0,-.05>, <ObsDoorW,ObsDoorH,0> }, 0)
Hotspot("scene244Slippers", box { RackAt, RackAt+<.66,.44,.25> })
HotspotGrown("scene244to273", object { ObsLock transform ObsLockPlace }, .01)
ObsSquares()
