/* bake
scene72_normal
scene72_scraped        Scraped=1
*/
// Screen 72: the wall over the breakfast table, plastered by somebody in a hurry. Below hides the code of the maintenance door.
#include "kitchenette_near.inc"
#include "plaster_near.inc"
View(<-.36,1.30,1.55>, <-.48,1.15,3.2>, 50)
Neglect(.5, .5) LightPool(<-.34,1.3,3.2>, .62, <1.1,1.03,.92>, <.80,.82,.88>)
KitchenetteNear()
#if (Scraped) // the scraper left a burr round the hole, which slopes down to the bricks
 #declare Burr = function(x,y) { (PlasterRelief(x,y)+.0025*min(1,max(0,(Covered(x,y)+.05)/.04))-.001)*min(1,max(0,(.085-Covered(x,y))/.065)) }
 object { Relief(Burr, <-.34,-.27,0>, <.34,.27,0>, .022, PlasterGrain) texture { PatchPlaster } translate (PatchLow+PatchHigh)/2 }
#end
#declare LampColor = <1,.86,.66>; Shine(<.22,1.82,2.86>, .62, .6) // grazes the plaster
HotspotArea("scene72Wall", PatchLow-<.03,.03,.01>, PatchHigh+<.03,.03,0>)
HotspotGrown("scene72Pot", object { CoffeePot rotate y*200 translate <-.63,.745,3.05> }, .005)
HotspotGrown("scene72Bowl", sphere { TableAt+<.22,.81,.52>, .065 }, .005)
