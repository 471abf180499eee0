/* bake
scene96
scene96_bag1_4  on scene96  BagOn1=4
scene96_bag1_5  on scene96  BagOn1=5
scene96_bag1_6  on scene96  BagOn1=6
scene96_bag2_4  on scene96  BagOn2=4
scene96_bag2_5  on scene96  BagOn2=5
scene96_bag2_6  on scene96  BagOn2=6
scene96_bag3_4  on scene96  BagOn3=4
scene96_bag3_5  on scene96  BagOn3=5
scene96_bag3_6  on scene96  BagOn3=6
*/
// Screen 96: where the belt ends and gives the bags back.
#include "bag_hall.inc"
#include "luggage.inc"
View(<-3.42,1.85,3.55>, <-2.74,1.09,6.1>, 70)
Neglect(.7, .7) LightPool(<-2.7,1.1,6.1>, 1.2, <1.15,1.05,.9>, <.40,.52,.62>)
BagHall() BeltFinery() BeltLights()
BeltEndPosters()
#for (M,1,3) SpotShape(concat("scene96Bag",str(M,0,0),"Pos"), M+3, .25, .25) #end
HotspotArea("scene96Switches", <-3.83,.94,6.40>, <-3.57,1.30,6.54>)
