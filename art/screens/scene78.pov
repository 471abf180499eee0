/* bake
scene78
scene78_extensioncable  on scene78  Lit=1
scene78_scraper         on scene78  Scraper=1
*/
// Screen 78: four clocks without current, and the picture that each guard pinned below his own.
#include "kit.inc"
#include "security_room.inc"
#include "security_near.inc"
View(<-1.09,1.32,.20>, <-1.09,1.32,2.4>, 72)
Neglect(.6, .6) AirGlow(<-1.12,2.22,2.2>, .30, Warm*.13)
#declare PostCards = object { Decal("postcards.svg", ClockStep*4, ClockStep*4*260/1840) translate <-1.12,1.6365,2.398> } // no dirt gathers round a film
#declare StubWall = sphere { -y*9, .01 } // the eye stands where it would be
SecurityNear()
union { // edges that many knees rubbed bright
 #for (I,0,3)
  #local Left = -2.06+I*.48;
  union {
   cylinder { <Left+.09,.719,1.906>, <Left+.35,.719,1.906>, .0026 }
   cylinder { <Left+.004,.798,1.902>, <Left+.436,.798,1.902>, .0022 }
   pigment { bozo turbulence .6 scale <.09,.09,.02> color_map { [.2 rgb Walnut*1.15] [.9 rgb Walnut*1.7] } } finish { diffuse .85 specular .08 roughness .08 }
  }
 #end
}
#declare LampColor = <1,.72,.38>;
#for (I,0,1) Gleam(<-1.60+I*.96,2.24,1.86>, <-1.60+I*.96,1.55,2.4>, 1.25, 56) #end
#declare LampColor = <.42,1,.52>; Shine(<.75,1.25,1.75>, .55, .8)
// the doors below
#if (LampOn) light_source { <-1.6,1.3,.9>, rgb <.16,.13,.10> shadowless } #end #if (LampOn) light_source { <-1.1,.62,.75>, rgb <1,.68,.42>*.60 shadowless fade_distance .9 fade_power 2 } #end
#if (Lit) light_source { <-1.12,ClocksY,2.0>, rgb <1,.40,.10>*.2 shadowless fade_distance .4 fade_power 2 } #end
#for (C,1,4) Hotspot(concat("scene78Clock",str(C,0,0)), object { ClockCase translate ClockAt(C) }) #end
HotspotArea("scene78Socket", SocketAt-<.16,.22,.05>, SocketAt+<.16,.16,-.04>)
HotspotArea("scene78Plug", PlugAt-<.10,.26,.02>, PlugAt+<.20,.10,-.01>)
HotspotGrown("scene78Scraper", object { ScraperThing }, .015)
ClockPlaces()
HotspotArea("scene78Cupboards", <-2.06,.10,1.90>, <-.14,.72,1.91>)
