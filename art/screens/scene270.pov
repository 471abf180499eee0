/* bake
folder scenes/scene270_assets
scene270
*/
// Screen 270: the lock of the medicine cabinet. The game lays the three rings on it.
#include "medical_cabinets.inc"
View(MedLockAt-z*1.2, MedLockAt, 25.7)
Focus(.5, 1.21) // what the cabinet keeps is behind glass, and the lock before it
// Bottles blown in one piece, for this near view
#macro Phial(C, H, Fill) // H high; its medicine stands up to FILL of it
 union {
  lathe {
   cubic_spline 11, <-.1,0>, <0,0>, <.026,.001>, <.030,.006>, <.030,.070>, <.0285,.080>, <.020,.090>, <.0145,.096>, <.0145,.108>, <0,.109>, <-.1,.109>
   pigment { gradient y color_map { [0 rgb C*.45] [Fill*.75 rgb C*1.1] [Fill*.76 rgb C*2.2] [1 rgb C*1.5] } scale .11 }
   finish { diffuse .6 specular 1 roughness .008 reflection { .02, .2 fresnel off } emission .10*LampOn }
  }
  object { Drum(.0165, .022, .003) Bakelite(<.02,.018,.018>) translate y*.101 }
  NeedLabels() Wrapped(13, .0302, .013, .066)
  scale H/.123
 }
#end
#declare MedContents = union {
 object { Phial(<.03,.07,.15>, .108, .8) translate <.065,.273,0> } object { AnyJar(3) scale .95 translate <.575,.273,0> }
 object { Phial(<.20,.075,.018>, .13, .6) translate <.065,.488,0> } object { AnyJar(6) translate <.175,.488,0> }
 object { Phial(<.20,.075,.018>, .125, .7) translate <.310,.488,0> } object { Phial(<.24,.11,.03>, .12, .5) translate <.440,.488,0> }
 object { Phial(<.22,.06,.018>, .17, .7) translate <.560,.488,0> }
 translate -z*.075
}
box {
 <-.5,-.5,.19>, <1.1,1.2,.2>
 pigment { bozo turbulence .7 octaves 4 scale .25 color_map { [.2 rgb <.065,.085,.075>] [.8 rgb <.115,.145,.125>] } }
  finish { diffuse .85 specular .15 roughness .05 }
}
union { object { MedShelves } object { MedContents } translate z*MedCabinetSize.z }
object { MedDoor(0, 0) }
#if (LampOn) #for (I,0,1) light_source { <.05+I*.54,.47,.03>, rgb <1,.66,.34>*1.5 fade_distance .12 fade_power 2 shadowless } #end #end // so that one sees what it keeps
// A warm lamp from the side: it shines on brass and steel, and throws the lock's shadow over the bars
#declare LampColor = <1,.74,.44>; Gleam(<-.42,.78,-.42>, MedLockAt+<-.03,.02,0>, 1.9, 46)
#declare LampColor = <.36,.85,.80>; Shine(<1.2,.2,-.6>, .38, 1)
// The rings are cut apart by a hair.
#macro RingPlace(Name, R) HotspotFlat(Name, MedLockAt-<R,R,.043>, MedLockAt+<R,R,-.043>) #end
RingPlace("middle", MedRings[0])
#for (I,1,3) RingPlace(concat("ring",str(I,0,0)), MedRings[I]-.0007) #end
