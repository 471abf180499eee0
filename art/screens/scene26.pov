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
#include "train_room_near.inc"
#if (Far) #declare HatchGrip = sphere { 0, .001 } #end // it moves, and so must leave no dirt where it was
View(<-1.4765,-.3464,.5107>, <-3.0447,-1.42,1.1188>, 50)
TrainRoom()
union { // the deck's tread, and oil that dripped on it
 object { DeckTread }
 object { EdgeWear(2.38, 1.18, 1) rotate x*90 rotate y*90 translate <0,.0038,.05> clipped_by { box { <-.37,-1,-.06>, <.37,1,1.04> inverse } } }
 object { Blot(.40, <.012,.010,.008>, .8, 3) translate <.24,.0052,-.52> } object { Blot(.26, <.16,.065,.02>, .7, 5) translate <-.34,.0058,-.72> }
 union { // the frame's edges were welded on, and kept their paint
  #for (S,-1,1,2) Block(<S*.366-.005,0,-.061>, <S*.366+.005,.0165,1.041>, .0025) Block(<S*.314-.004,0,-.004>, <S*.314+.004,.0160,.984>, .002) #end
  #for (I,0,1) Block(<-.371,0,-.061+I*1.092>, <.371,.0165,-.051+I*1.092>, .0025) Block(<-.318,0,-.004+I*.980>, <.318,.0160,.004+I*.980>, .002) #end
  pigment { bozo octaves 4 scale .07 color_map { [.3 rgb <.42,.255,.035>] [.8 rgb <.30,.175,.028>] } } finish { diffuse .85 specular .2 roughness .04 } }
 transform HatchAt }
PitFinds()
Lamps(1.35)
#declare LampColor = <1,.66,.34>; PitLamp() Shine(<-2.5,.30,2.1>, 1.15, .9) // the player's own
// cold air from the mine, the buffers' lamps
#if (LampOn)
 light_source { <-3.9,-.5,-1.1>, rgb <.30,.58,1>*.65 fade_distance .9 fade_power 2 shadowless }
 light_source { <-4.1,-.75,3.2>, rgb <1,.10,.05>*.7 fade_distance .9 fade_power 2 shadowless }
#end
#declare LampColor = Warm;
LightPool(<PitX,PitY+.1,1.2>, .8, <1.18,1.08,.95>, <.82,.9,1.08>) Neglect(.6, .35)
Hotspot("scene26_hatch_sheet", object { HatchHole transform HatchAt })
Hotspot("onHatchTap", object { HatchHole transform HatchAt })
HotspotGrown("scene26Ball", sphere { <-1.27,-.055,.62>, .085 transform HatchAt }, .01)
#macro Handle(Name, X, Y) WriteBox(Name, X-.05, Y-.1, X+.05, Y+.1) #end
Handle("drag_rect", .71, .405)
Handle("drag_end", .325, .53)
