/* bake
folder scenes/scene309_assets
scene309_card1  item 384x384
scene309_card2  item 384x384
scene309_card3  item 384x384
scene309_card4  item 384x384
scene309_shadow item 192x192
*/
// The cards of screen 309, each in the middle of a frame 1.15 cards high.
#include "kit.inc"
#include "items/cards.inc"
#macro InCardFrame(Thing) union { object { Thing } box { <-.0506,-.0506,.001>, <.0506,.0506,.0011> pigment { rgbt 1 } finish { diffuse 0 } no_shadow } } #end
#declare Creases = array[4] { <.10,.98,.42>, <-.75,-.66,1.02>, <.16,.99,-.18>, <.86,-.50,1.05> }; // card 4 first: the way across it, and how far out
#macro Thumbed(N) // a hundred nights of dirty hands, and a crease; over the third one a cup has stood
 #local Fold = Chosen(Creases, N); #local FoldX = Fold.x; #local FoldY = Fold.y; #local FoldAt = Fold.z;
 polygon { 4, <-1,-1>, <1,-1>, <1,1>, <-1,1> no_shadow
  pigment {
   function {
    min(.99,.42*pow(abs(x),9)+.42*pow(abs(y),12)+.30*f_noise3d(x*2,y*3,N*3)+.14*f_noise3d(x*22,y*30,N)+.055*(N+x-y*.6)+select(N-3,1,0,1)*.26*exp(-80*abs(x*FoldX+y*FoldY-FoldAt))+(N=3)*.20*exp(-55*abs(sqrt(pow(x+.75,2)+pow((y+.62)*1.4,2))-.98)))
   }
   color_map { [.15 rgbt <.36,.20,.06,1>] [.55 rgbt <.24,.13,.045,.6>] [1 rgbt <.10,.055,.025,.2>] } } scale <.0315,.044,1> translate -z*.0008 }
#end
#macro LooseCard(N) InCardFrame(union { object { PlayingCard(N) translate -y*.044 } Thumbed(N) }) #end
#declare Item_scene309_card1 = LooseCard(1) #declare Turn_scene309_card1 = 0*x;
#declare Item_scene309_card2 = LooseCard(2) #declare Turn_scene309_card2 = 0*x;
#declare Item_scene309_card3 = LooseCard(3) #declare Turn_scene309_card3 = 0*x;
#declare Item_scene309_card4 = LooseCard(4) #declare Turn_scene309_card4 = 0*x;
#declare Item_scene309_shadow = InCardFrame(union {
 #for (I,0,4)
  object { Block(<-.0305-I*.0008,-.043-I*.0008,I*.0001>, <.0305+I*.0008,.043+I*.0008,I*.0001+.00005>, .00001) }
 #end
 pigment { rgbt <0,0,0,.72> }
 finish { diffuse 0 } no_shadow
})
#declare Turn_scene309_shadow = 0*x;
