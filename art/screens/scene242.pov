/* bake
scene242                      Coloured=0
scene242_sign_*               on scene242  Written=1
scene242_pipes_colored        on scene242  Coloured=1  twin
scene242_door_open            on scene242  Watched=1
scene242_window_sprayed       on scene242_door_open  Glazing=1
scene242_window_clean         on scene242_door_open  Glazing=2
scene242_medcabinet_open      on scene242  Medicine=1
scene242_film1                on scene242  Film=1
scene242_film2                on scene242  Film=2
scene242_film3                on scene242  Film=3
scene242_film4                on scene242  Film=4
scene242_light1               on scene242  lamp hall *.6
scene242_light2               on scene242  lamp xray *.3
*/
// Screen 242: the hall, with the observation room's door (244), the pipes (245) and the way into the ward (243).
#include "ward.inc"
View(<-.10,1.55,4.66>, <.22,1.27,9>, 70)
Neglect(.5, 1) LightPool(<.9,1.3,11.5>, 3.0, <1.2,1.14,1.05>, <.80,.90,.95>) AirGlow(<1.36,1.72,12.4>, .8, XrayBlue*.05)
// The chair's right wheel stands edge-on to the lamp: its shadow would be no ring, but a lump beside its foot
#declare WardChair = union {
 object { WardChair no_shadow }
 object { WardChair no_image no_reflection no_radiosity clipped_by { cylinder { <-.24,.316,.12>, <-.36,.316,.12>, .33 inverse rotate y*140 translate <-.40,0,8.0> } } }
}
Ward(6)
HotspotArea("scene242to243", <0,0,9>, <1.84,2.28,9.1>)
HotspotArea("scene242to244", <-2.06,0,8.95>, <-1.04,2.08,9>)
Hotspot("scene242to245", union { object { SixPipes } object { Grate } })
HotspotArea("lightbox", Placed(<-.5,-.24,0>, XrayAt), Placed(<.5,.24,.001>, XrayAt))
Hotspot("scene242Wheelchair", object { WardChair })
