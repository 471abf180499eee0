/* bake
scene123
scene123_glowstick  on scene123  Stick=1
*/
// Screen 123: slot B4, and what somebody put there among the snacks.
#include "vending_room.inc"
#declare Slot = Placed(SlotAt(1,4)+<0,.088,0>, SnackAt);
View(Slot+<.13,.07,-.54>, Slot+<-.025,.01,0>, 56)
Neglect(.35, .2) LightPool(Slot+z*.04, .2, <1.1,1.1,1.05>, <.6,.5,.68>) Focus(.4, .85)

// Only this shelf and its neighbours are built, finer than the machine has them
union {
 box { <0,.6,.5>, <.9,1.7,.51> pigment { rgb <.16,.07,.12> } } #for (I,0,1) box { <.05+I*.725,.6,.05>, <.065+I*.725,1.7,.5> FinePaint(<.13,.04,.08>) } #end
 #for (I,0,9) #for (J,0,1) object { Block(<WindowHi.x,1.07+I*.028,.17+J*.2>, <WindowHi.x+.01,1.083+I*.028,.18+J*.2>, .002) texture { Dark } } #end #end
 object { Block(<WindowHi.x,.6,-.012>, <WindowHi.x+.018,1.7,.02>, .005) texture { Chrome } }
 object { Block(<WindowHi.x+.01,.6,0>, <1,1.7,.06>, .005) texture { Shell } }
 #for (R,0,2) #local Y = SlotAt(R,1).y;
  object { Block(<WindowLo.x,Y-.012,.14>, <WindowHi.x,Y,.5>, .002) texture { Zinc } }
  object { Block(<WindowLo.x,Y-.050,.122>, <WindowHi.x,Y+.004,.14>, .003) Plastic(<.36,.05,.11>) }
  #for (I,0,1) cylinder { <WindowLo.x,Y+.002-I*.05,.121>, <WindowHi.x,Y+.002-I*.05,.121>, .0025 texture { Chrome } } #end
  #for (C,1,6)
   #local P = SlotAt(R,C);
   #if (R)
    object { Spiral translate P+z*.012 }
    object { Block(<-SlotStep/2,0,.02>, <.002-SlotStep/2,.03,.37>, .001) texture { Chrome } translate P }
   #end
   object { Block(<-.031,-.045,-.0115>, <.031,-.001,-.006>, .002) texture { OldPaper scale .3 } translate P }
   object { Sign(concat(chr(65+R),str(C,0,0)), .029) translate P+<0,-.023,-.0122> pigment { rgb <.03,.02,.025> } }
   object { Screw(.003) translate P+<SlotStep/2,-.023,-.008> }
   #if (R & Stock[R][C-1])
    #for (I,0,2)
     object { Packets[mod(Stock[R][C-1],6)] rotate <-4,9*sin(C*3+I*2),3*sin(C+I*3)> translate P+<0,.006,.045+I*.10> }
    #end
   #end
   #end #end
 // the pane
 #for (I,0,1)
  box {
   <0,-1,0>, <.05-I*.038,1,.0001> rotate -z*28 translate <.33+I*.07,1.15,.012>
   pigment { rgbt <.7,.9,1,.985> }
   finish { diffuse 0 emission 1 } no_shadow no_radiosity
   #if (Far) no_image #end
  }
 #end
 transform SnackAt }
TheGlowstick()
#if (Plain & Stick) // wide and bright where the baker looks what changed, or its glow would be cut off before it fades
 union { Rod(y*.012, y*.15, .030) pigment { rgb GlowGreen } finish { emission 4 } transform { GlowstickAt(Stick) } transform SnackAt no_shadow }
#end
#declare LampColor = <.85,1,.95>; Shine(Slot+<-.15,.2,-.22>, 2.0, .3)
NightFill(Slot+<0,.12,.12>, 9, .3)
#declare LampColor = PinkLight; Shine(Slot+<.3,-.02,-.4>, .35, .4)
HotspotGrown("scene123Glowstick", object { Item_glowstick transform { GlowstickAt(1) } transform SnackAt }, .03)
