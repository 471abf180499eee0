/* bake
scene110
scene110_coin            on scene110  Coin2=1
scene110_sign_*          on scene110  MessSign=1 MapNames=1
scene110_light1          on scene110  lamp mess *.4
scene110_light2          on scene110  lamp map *.4
*/
// Screen 110: the junction. Left the dark hallway (126), ahead a map (248), right the mess hall (125).
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "landing_near.inc"
View(<-5.75,1.5,2.62>, <-10.4,1.22,2.70>, 80)
Neglect(.4, 1) LightPool(<-9.2,1.0,2.8>, 1.7, <1.30,1.18,1.0>, <.38,.45,.60>) AirBeam(<-10.15,2.0,2.7>, <-10.3,.6,2.7>, 45, Warm*.15)
WestHall() WestLights() WestHallNear()
union { MessHall() SupperWalls() translate <-8.25,0,4.22> }
#declare LampColor = <1,.78,.50>; Pendant(<-7.95,2.14,2.22>, <.42,.14,.03>, 0, 3.0) AirBeam(<-7.95,2.14,2.22>, <-7.95,0,2.22>, 45, LampColor*.16)
NightFill(<-8.3,1.5,.9>, .5, 1.2) #declare LampColor = <.50,.74,.80>; Shine(<-8.3,2.2,-2.4>, 1.5, 1.2) // the dark hallway, lit from where its ceiling broke
// The floor was waxed once: beside the trodden way it still mirrors the doors and the lamps
box {
 <-10.37,.0010,-2>, <-5.6,.0013,4.2>
 texture {
  bozo turbulence .5 octaves 4 scale <.7,1,.3>
  texture_map {
   [.30 pigment { rgbt <.030,.026,.018,.35> } finish { diffuse .8 reflection { .02, .30 falloff 2.5 } }]
   [.50 pigment { rgbt <.02,.02,.016,.70> } normal { bumps .006 scale .2 } finish { diffuse .5 specular .5 roughness .008 reflection { .07, .65 falloff 2 } }]
  }
 }
 no_shadow no_radiosity #if (Far) no_image #end
}
// Shoulders, trolleys and damp: on the mess hall's frame, and on the walls
union {
 object { EdgeWear(.35, 1.98, 1) rotate -y*90 translate <-9.479,.99,4.02> }
 object { Blots(.35, 1.98, 2) rotate -y*90 translate <-9.478,.99,4.02> }
 #for (I,0,1) object { EdgeWear(.12, 1.98, I+1) translate <-9.54+I*1.98,.99,3.839> } #end
 object { EdgeWear(2.1, .12, 2) translate <-8.55,2.06,3.839> }
 object { Blots(2.3, 2.4, 1) rotate -y*90 translate <-10.379,1.25,2.7> }
 object { Blots(2.2, 2.4, 3) translate <-6.4,1.25,3.894> }
 object { Blots(2.2, 2.4, 2) rotate y*180 translate <-6.4,1.25,1.506> }
}
object { Streak(1.9, 1.5, DampStain) rotate y*180 translate <-6.5,2.5,1.508> }
object { Streak(1.9, 1.3, DampStain) translate <-6.5,2.5,3.892> }
HotspotArea("scene110to125", <-9.5,0,3.85>, <-7.6,2.45,3.9>)
HotspotArea("scene110to126", <-9.5,0,1.5>, <-7.6,2.3,1.55>)
HotspotGrown("scene110to248", object { MapFrame transform MapAt }, .01)
HotspotArea("scene110Slippers", <-9.75,0,1.85>, <-9.7,.46,3.55>)
