/* bake
scene383
*/
// Screen 383: six monitors. One of them still looks (328).
#include "console_post.inc"
View(Placed(<.05,1.12,-2.15>, PostScreensAt), Placed(<.05,1.12,0>, PostScreensAt), 62) // straight on: the game lays a picture on the living glass
Neglect(.6, .5) LightPool(Placed(PostTube(PostLiving), PostScreensAt), .8, <1,1.05,1.05>, <.62,.62,.72>)
PostHall() PostLamps()
// From near by: knobs and plates, the guts of the broken tubes, and her notes on the living one
union { #for (I,0,5) union { #for (K,0,2) object { Knob(.011, I*50+K*70) translate <-.24+K*.04,-.228,-.03> } #end object { Engraving(17, .05, .028) translate <0,.235,-.03> }
   #if (I!=PostLiving) #for (K,0,5) torus { .05-.003*K, .005 rotate x*90 translate z*(.095-K*.008) texture { OldCopper } } #end
    #if (mod(I,2)) #for (K,0,2) object { Tubing(array[5] {<0,0,.05>,<.03*K-.04,-.03,-.03>,<.05*K-.07,-.16,-.07>,<.04*K-.02,-.30-.04*K,-.06>,<.07*K-.08,-.36-.07*K,-.07>}, .0045)
      Plastic(Chosen(array[3] {<.5,.06,.03>,<.5,.36,.05>,<.3,.3,.28>}, K)) } #end #end #end
   translate PostTube(I) } #end
 #for (I,0,1) object { PinnedPaper(.11, .14, I*8) rotate z*(7-I*15) translate PostTube(PostLiving)+<.275,.04-I*.19,-.034> } #end
 object { HungCoil(.17, texture { BlackRubber }) translate <1.13,1.72,.05> }
 object { Block(<1.0,1.68,.03>, <1.2,1.73,.06>, .005) texture { PostBlack } }
 transform PostScreensAt }
#if (LampOn) light_source { Placed(<-1.5,.9,-.75>, PostScreensAt), rgb <1,.52,.20>*3 Wide(x*.15, y*.15, 3, 3) fade_distance 1 fade_power 2 } #end // the lamp by her bed
Hotspot("scene383Monitor", object { PostScreens })
Hotspot("scene383to328", union { PostMonitor(PostLiving) transform PostScreensAt })
HotspotFlat("screen", Placed(PostTube(PostLiving)-<PostTubeW/2-.008,PostTubeH/2-.008,0>, PostScreensAt), Placed(PostTube(PostLiving)+<PostTubeW/2-.008,PostTubeH/2-.008,0>, PostScreensAt))
