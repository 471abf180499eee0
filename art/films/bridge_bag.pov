// Our bag, which we lose.
#include "kit.inc"
#include "items/household.inc"
View(<0,0,-1>, 0, 61.93)
object { Item_bag1 translate -y*.18 rotate <18,30,-24> }
light_source { <.6,-.8,1.6>, rgb <1,.80,.78>*1.6 } light_source { <-1,1.5,-1.6>, rgb <.35,.38,.46> }
