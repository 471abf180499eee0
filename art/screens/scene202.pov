/* bake
scene202
scene202_base_*         on scene202  Written=1
scene202_slide_far      on scene202  Slide=1
scene202_notepad        Near=1
scene202_notepad_*      on scene202_notepad  Written=1
*/
// Screen 202: what the chemist wrote down, and a model of balls (203).
#ifndef (Near) #declare Near = 0; #end
#include "chemistry.inc"
#if (Near) View(Placed(<0,-.13,-.63>, PadAt), Placed(<0,0,0>, PadAt), 50)
#else View(Placed(<2.12,1.58,-1.20>, BenchAt), Placed(<2.04,1.00,-.33>, BenchAt), 52) #end
ChemRoom()
#if (Near) HotspotArea("scene202Foreground", Placed(<-PadW/2,-PadH/2,0>, PadAt), Placed(<PadW/2,PadH/2,0>, PadAt))
#else
 WriteBox("scene202Background", 0, 0, 1, 1)
 HotspotGrown("scene202Notepad", object { NotePad }, .01)
 HotspotGrown("scene202Slide", object { SlideThing }, .02)
 HotspotGrown("scene202to203", object { ModelThing }, .01)
#end
