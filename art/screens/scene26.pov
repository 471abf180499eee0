/* bake
folder scenes/scene26_assets
scene26              Inside=0
scene26_unsolved     on scene26  Inside=1
scene26_solved       on scene26  Inside=3
scene26_gear         on scene26_solved  Inside=2
scene26_hatch        on scene26_unsolved  Lid=0 Rusty=1
scene26_hatch_sheet  on scene26_hatch  sprite 18 618x285 Rusty=0 Lid=0..1
*/
// Screen 26: over the hatch. Its handle goes from the right to the left, as the game draws it.
#include "train_room.inc"
#if (Far) #declare HatchGrip = sphere { 0, .001 } #end // it moves, and so must leave no dirt where it was
View(<-1.4765,-.3464,.5107>, <-3.0447,-1.42,1.1188>, 50)
TrainRoom()
union { // what only shows from near: the deck's tread
 #declare Tread = Block(<-.021,-.002,-.005>, <.021,.0035,.005>, .003)
 #for (I,0,18) #for (J,0,39) #local X = -.56+I*.0622; #local Z = -1.12+J*.06; #if (abs(X)>.40 | Z<-.09 | Z>1.07) object { Tread rotate y*(45-90*mod(I+J,2)) translate <X,0,Z> } #end #end #end
 Painted(<.17,.185,.175>) transform HatchAt }
Lamps(1.2)
#declare LampColor = <1,.66,.34>; PitLamp() Shine(<-2.4,.35,2.5>, 1.0, 1.0) // the player's own
#declare LampColor = <.35,.62,1>; Shine(<-3.6,.2,-1.6>, .55, 1.3)
#declare LampColor = Warm;
Hotspot("scene26_hatch_sheet", object { HatchHole transform HatchAt })
Hotspot("onHatchTap", object { HatchHole transform HatchAt })
#macro Handle(Name, X, Y) WriteBox(Name, X-.05, Y-.1, X+.05, Y+.1) #end
Handle("drag_rect", .71, .405)
Handle("drag_end", .325, .53)
