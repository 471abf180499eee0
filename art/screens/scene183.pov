/* bake
scene183
scene183_green_light_off  on scene183  Lab2=2
scene183_red_light_on     on scene183  Lab2=-1
scene183_green_light_on   on scene183  Lab2=1
scene183_sign_*           on scene183  Named=1
scene183_light1           on scene183  lamp near *.5
scene183_door_sheet       on scene183_green_light_off  sprite 9 420x600 Ajar=0..1
*/
// Screen 183: before the second laboratory. Somebody scratched its number out.
#ifndef (Lab2) #declare Lab2 = -2; #end
#declare Close = 1;
#include "lab_corridor.inc"
#include "plain_handle.inc"
// So near, what broke shows crushed stone of all sizes, as dusty as its mortar
#declare RawConcrete = texture {
 pigment {
  crackle turbulence .12 octaves 3
  pigment_map {
   [.05 granite scale 3 color_map { [.1 rgb <.075,.071,.063>] [.5 rgb <.135,.127,.112>] [.9 rgb <.19,.178,.155>] }]
   [.12 crackle solid color_map {
    [0 rgb <.12,.113,.10>] [.5 rgb <.165,.155,.135>] [.5 rgb <.20,.19,.165>] [.7 rgb <.27,.255,.215>] [.7 rgb <.125,.13,.135>] [.88 rgb <.19,.195,.195>]
    [.88 rgb <.19,.14,.10>] [1 rgb <.24,.185,.14>]
   }]
  } scale .026
 }
 normal { average normal_map { [1 crackle .8 turbulence .12 octaves 3 scale .026] [1.2 granite .8 scale .14] [.6 bumps .4 scale .012] } } finish { diffuse .9 }
}
View(<1.35,1.42,2.35>, <-1.6,1.18,4.3>, 66)
LabMood(<-1.6,1.4,4.1>, 1.6)
BrokenHall()
Called("near") LabTube(<-.4,2.5,3.4>, z, 1.4) WorkLamp(<1.05,1.15,3.5>, <-.2,1.2,6.8>, 1.7)
EyeLight(<-1.28,1.95,4.58>, Lab2)
Hotspot("scene183Door", box { <-1.65,0,2.9>, <-1.55,2.16,4.18> })
Hotspot("scene183_door_sheet", box { <-1.65,0,3.0>, <-1.6,2.08,4.08> })
HotspotGrown("scene183Label", box { <-1.62,1.22,4.44>, <-1.6,1.33,4.72> }, .012)
