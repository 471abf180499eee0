/* bake
scene202                Written=0
scene202_base_*         on scene202  Written=1
scene202_slide_far      on scene202  Slide=1
scene202_notepad        Near=1 Written=0
scene202_notepad_*      on scene202_notepad  Written=1
*/
// Screen 202: what the chemist wrote down, and a model of balls (203).
#ifndef (Near) #declare Near = 0; #end
#if (!Near) #declare LampPower = .45; #end // the eye is used to the lamp
#declare HoodPower = 0; #declare ShelfPower = 0; #declare PendantPower = Near;
#declare LampZ = -.215;
#include "chemistry.inc"
#include "slides.inc"
#include "fine_shadows.inc"
// what lies so flat lets no dirt run down
#declare SlideThing = object { FineSlide(2) scale 1.8 rotate y*24 translate <1.75,.921,-.39> transform BenchAt #if (Far) no_image #end }
#if (Near) View(Placed(<0,-.13,-.63>, PadAt), Placed(<0,0,0>, PadAt), 50)
#else View(Placed(<2.16,1.50,-1.22>, BenchAt), Placed(<2.08,1.02,-.33>, BenchAt), 55) ChemMood(Placed(<2.05,.98,-.35>, BenchAt), .5, .3) #end
ChemRoom()
#if (!Near) #declare LampColor = <1,.76,.48>; Gleam(Placed(<1.8,1.6,-.75>, BenchAt), Placed(<2.12,.95,-.38>, BenchAt), 1.5, 42)
 union { object { Pencil(<.04,.14,.08>) rotate -y*68 translate <2.02,0,-.59> #if (Far) no_image #end } object { CupRing(.04, <.24,.20,.14>) translate <2.47,.0004,-.52> }
  object { Blot(.09, <.20,.19,.15>, .35, 2) translate <1.9,.0003,-.53> }
  object { Scores(<1.6,-.7,0>, <2.1,-.3,0>, 30, .05, 4) rotate x*90 translate y*.0005 } translate y*.92
  transform BenchAt
  }
#end
#if (Near) HotspotArea("scene202Foreground", Placed(<-PadW/2,-PadH/2,0>, PadAt), Placed(<PadW/2,PadH/2,0>, PadAt))
#else
 WriteBox("scene202Background", 0, 0, 1, 1)
 HotspotGrown("scene202Notepad", object { NotePad }, .01)
 HotspotGrown("scene202Slide", object { SlideThing }, .02)
 HotspotGrown("scene202to203", object { ModelThing }, .01)
#end
