/* bake
scene241             Files=1
scene241_xrayimages  on scene241  Films=1
scene241_note        Files=1 Held=1
scene241_note_*      on scene241_note  Written=1
*/
// Screen 241: the opened drawer, with two x-ray films and a note that can be held near.
#declare FileLetters = <.85,1.4,1>; // one reads them from above
#include "ward.inc"
#include "files_near.inc"
#if (Held) View(Placed(<0,0,-.185>, NoteAt), Placed(<0,0,0>, NoteAt), 62)
#else View(Placed(<.25,.86,-.34>, DrawerAt), Placed(<.25,.22,.17>, DrawerAt), 50) #end
Ward(1)
#declare LampColor = <1,.84,.60>; Shine(Placed(<.62,.80,-.12>, DrawerAt), .85, .6) // the desk's lamp would not reach into it
#if (!Held) #declare LampColor = <1,.80,.56>; Gleam(Placed(<.40,.62,-.70>, DrawerAt), Placed(<.25,.15,0>, DrawerAt), 1.0, 40) #end // nor to its front
#if (Held) HotspotArea("scene241Foreground", Placed(<-NoteW/2,-NoteH/2,0>, NoteAt), Placed(<NoteW/2,NoteH/2,0>, NoteAt))
#else
 object { FileFinery transform DrawerAt }
 union { // what was kept about him: sheets that stick out, and a picture of him before
  #for (I,0,13)
   object {
    Picture(PaperKind(I*5), .20, .07) rotate x*(9+mod(I,3)) rotate z*(2-mod(I*7,5))
    translate <.06+.05*mod(I*3,5),.214+.008*mod(I,3),.058+.031*I>
   }
  #end
  object { Picture(PaperKind(7), .085, .105) rotate x*11 rotate z*-6 translate <.352,.222,.262> }
  transform DrawerAt }
 Neglect(.35, .35) LightPool(Placed(<.28,.25,.12>, DrawerAt), .42, <1.25,1.14,1.0>, <.55,.66,.78>) Focus(.3, 1.15)
 WriteBox("scene241Background", 0, 0, 1, 1)
 HotspotGrown("scene241Sticky", object { NoteThing }, .01)
 Hotspot("scene241XrayImages", object { FilmsThing })
#end
