/* bake
scene384
*/
// Screen 384: a broken monitor. No way leads here.
#include "console_post.inc"
View(Placed(<-.36,1.13,-1.0>, PostScreensAt), Placed(<-.60,1.02,0>, PostScreensAt), 52)
#declare TubeBoard = union { // From so near one tells the parts on the board in it
 box {
  <-.235,-.17,.1485>, <-.07,.15,.1495>
  pigment { bozo scale .05 color_map { [0 rgb <.022,.085,.055>] [1 rgb <.034,.115,.075>] } } finish { diffuse .85 specular .2 roughness .03 }
 }
 union { // tracks run down, step aside, and end in solder
  #for (I,0,7)
   #local X = -.226+I*.0205; #local Y = -.10+.19*mod(I*3,8)/8; #local S = .010*(mod(I,3)-1);
   cylinder { <X,-.162,.1485>, <X,Y,.1485>, .0013 }
   cylinder { <X,Y,.1485>, <X+S,Y+.010,.1485>, .0013 }
   cylinder { <X+S,Y+.010,.1485>, <X+S,.142,.1485>, .0013 }
   sphere { <X,-.162,.1485>, .003 } sphere { <X+S,.142,.1485>, .003 }
  #end
  pigment { rgb <.40,.25,.08> } finish { diffuse .8 specular .6 roughness .02 }
 }
 #for (I,0,2)
  union { // chips on their legs
   object { Block(<-.016,-.030,-.012>, <.016,.030,-.003>, .002) pigment { rgb <.012,.013,.015> } finish { diffuse .8 specular .4 roughness .03 } }
   #for (K,0,5) box { <-.021,-.0265+K*.010,-.006>, <.021,-.0235+K*.010,0> pigment { rgb <.42,.43,.42> } finish { diffuse .8 specular .6 } } #end
   rotate z*90*(I=1) translate Chosen(array[3] {<-.205,.095,.1485>,<-.185,.020,.1485>,<-.150,-.115,.1485>}, I)
  }
 #end
 #for (I,0,5)
  union { // resistors, ringed in colours
   cylinder { -y*.012, y*.012, .0042 Matt(<.44,.33,.19>) } cylinder { -y*.018, y*.018, .0010 texture { FineSteel } }
   #for (K,0,2)
    cylinder {
     y*(K*.006-.0075), y*(K*.006-.0050), .0045
     Matt(Chosen(array[4] {<.45,.05,.03>,<.05,.10,.30>,<.50,.30,.03>,<.02,.02,.02>}, mod(I*3+K*2,4)))
    }
   #end
   translate <-.166+mod(I,3)*.0135,.112-int(I/3)*.160,.144>
  }
 #end
 #for (I,0,3)
  union { // condensers stand up
   cylinder { 0, -z*.026, .0095 Plastic(Chosen(array[2] {<.03,.07,.16>,<.16,.05,.025>}, mod(I,2))) }
   cylinder { -z*.0262, 0, .0078 texture { FineSteel } }
   translate Chosen(array[4] {<-.215,-.060,.1485>,<-.215,-.088,.1485>,<-.105,.125,.1485>,<-.215,-.140,.1485>}, I)
  }
 #end
}
#declare PostScreens = union {
 object { PostRack }
 #for (I,0,5) union { PostMonitor(I) #if (I=3) clipped_by { plane { -y, -1.33 } } #end } #end
 #for (I,0,1) object { TubeBoard translate PostTube(I) } #end
 object { PostSplinters } transform PostScreensAt
}
PostHall() PostLamps() PostLampGleam(3)
