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
Lamps(1.2)
#declare LampColor = Warm; PitLamp() Shine(<-2.2,.5,1.9>, .6, 1.2) // the player's own
Hotspot("scene26_hatch_sheet", object { HatchHole transform HatchAt })
Hotspot("onHatchTap", object { HatchHole transform HatchAt })
#macro Handle(Name, X, Y) WriteBox(Name, X-.05, Y-.1, X+.05, Y+.1) #end
Handle("drag_rect", .71, .405)
Handle("drag_end", .325, .53)
