/* bake
scene77
scene77_scraper         on scene77  Scraper=1
scene77_puzzledial      on scene77  Dial=1
scene77_extensioncable  on scene77  Lit=1
scene77_light1          on scene77  lamp screens
*/
// Screen 77: before the far wall. Left the clocks (78), right the belt's console (40).
#include "kit.inc"
#include "security_room.inc"
#include "security_near.inc"
View(<-.10,1.45,-.42>, <-.10,1.45,2.4>, 74)
Neglect(.55, .9) LightPool(<-.5,1.6,2.4>, 1.7, <1.40,1.32,1.20>, <.86,.92,.96>) AirGlow(<.70,1.88,.72>, .35, <.12,.3,.14>*.4)
#declare PostCards = object { Decal("postcards.svg", ClockStep*4, ClockStep*4*260/1840) translate <-1.12,1.6365,2.398> } // no dirt gathers round a film
SecurityNear() SecurityLamps() object { SwitchTips transform PanelTurn }
union { // the lamp's shade is white inside, and has a rim
 lathe { cubic_spline 8, <.168,-.06>, <.1615,-.029>, <.145,.015>, <.124,.050>, <.086,.078>, <.046,.100>, <.03,.112>, <.02,.118>
  pigment { rgb <.62,.60,.50> } finish { diffuse .6 emission Burns(1)*<.62,.52,.34> } }
 torus { .167,.0045 translate -y*.030 pigment { rgb <.16,.36,.22> } finish { diffuse .7 specular .9 roughness .01 emission Burns(1)*<.06,.13,.08> } }
 no_shadow translate <.70,1.88,.72>
}
HotspotGrown("scene77Scraper", object { ScraperThing }, .015)
HotspotArea("scene77to78", <ClocksLeft-.08,1.25,2.3>, <ClocksLeft+ClockStep*4+.14,2.15,2.35>)
HotspotArea("scene77to40", <.42,.80,1.9>, <1.78,1.46,2.0>)
ClockPlaces() ScreenPlace()
HotspotGrown("scene77Phone", object { Phone }, .01)
HotspotArea("scene77Cupboards", <-2.06,.10,1.90>, <-.14,.72,1.91>)
HotspotArea("scene77ConsoleDoors", <.47,.14,1.50>, <1.73,.80,1.51>)
HotspotArea("scene77Blinds", <.42,1.51,2.35>, <1.78,2.21,2.36>)
