/* bake
scene235
scene235_unscrewed   on scene235  Lid=1
scene235_incomplete  on scene235  Lid=2
scene235_complete    on scene235  Lid=2 Solved=1
scene235_text_*      on scene235  Named=1
*/
// Screen 235: the laser box (210).
#include "laser_box_near.inc"
// Pulses(KIND, SIZE, C): what is seen in the jar of this kind, and its glass before it, which is darker at the sides and mirrors a lamp
#macro Pulses(Kind, Size, C)
 #local Look = mod(Kind,3); #local R = .032+.012*Look; #local H = .09+.035*Look;
 #local S = seed(Kind+3); #local Full = H*(.55+.3*rand(S)); #local Rows = int(Full/(Size*1.55)); #local N = int(2*pi*R/(Size*2));
 union {
  cylinder { y*.002, y*(Full-.001), R*1.002 pigment { rgb C*.12 } }
  #for (J,0,Rows-1)
   #for (I,0,N-1)
    sphere {
     0, Size scale <1.08,.84,.42> rotate z*360*rand(S) translate <0,(J+.5)*Full/Rows+Size*.3*(rand(S)-.5)*(J>0 & J<Rows-1),-R>
     rotate y*360*(I+.5*mod(J,2)+.3*rand(S))/N
     pigment { rgb C*(.75+.45*rand(S)) }
    }
   #end
  #end
  difference {
   Drum(R+.0035, H+.002, .002)
   cylinder { -y, y, R+.0028 }
   pigment {
    function { min(1,max(0,.4-.4*pow(abs(sin(atan2(x,-z)-.35)),14)+.6*exp(-pow((atan2(x,-z)+.20)/.075,2)))) }
    color_map { [0 rgbt <.05,.08,.07,.35>] [.4 rgbt <.5,.6,.57,.93>] [1 rgbt <1,.97,.90,.48>] }
   }
   finish { diffuse .5 emission .35*LampOn } no_shadow
  }
  finish { diffuse .8 specular .5 roughness .01 }
 }
#end
View(Placed(<-.50,.60,-1.0>, LaserAt), Placed(<.01,.16,.0>, LaserAt), 56)
Neglect(.5, .4) LightPool(Placed(<0,.1,0>, LaserAt), .48, <1.15,1.05,.92>, <.55,.62,.82>) Focus(.3, 1.7)
EngineeringThings() object { LaserFeed } object { LeftAtBox } LaserWarning()
union { // on the wall's board
 object { Pulses(3, .0042, <.16,.22,.05>) scale .9 translate <.20,0,-.06> }
 object { Pulses(11, .0062, <.46,.36,.22>) scale .9 translate <.42,0,-.06> }
 translate <-1.75,1.07,4.8>
}
#declare LampColor = <1,.76,.48>; Gleam(Placed(<.10,1.15,-.70>, LaserAt), Placed(<.05,.12,.05>, LaserAt), 2.3, 44)
#declare LampColor = <.45,.68,1>; Gleam(Placed(<-.95,.55,-.25>, LaserAt), Placed(<-.1,.1,-.1>, LaserAt), 1.1, 45)
Wash(<-1,BeamY,BeamZ>, <.7,.04,.02>, .22)
Hotspot("scene235to210", union { object { LaserBody } object { LaserLid translate y*.15 } transform LaserAt })
