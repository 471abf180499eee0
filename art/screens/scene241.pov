/* bake
scene241             Files=1
scene241_xrayimages  on scene241  Films=1
scene241_note        Files=1 Held=1
scene241_note_*      on scene241_note  Written=1
*/
// Screen 241: the opened drawer, with two x-ray films and a note that can be held near.
#include "ward.inc"
#if (Held) View(Placed(<0,0,-.185>, NoteAt), Placed(<0,0,0>, NoteAt), 62)
#else View(Placed(<.25,.86,-.34>, DrawerAt), Placed(<.25,.22,.17>, DrawerAt), 50) #end
Ward(1)
#declare LampColor = <1,.84,.60>; Shine(Placed(<.62,.80,-.12>, DrawerAt), .85, .6) // the desk's lamp would not reach into it
#if (Held) HotspotArea("scene241Foreground", Placed(<-NoteW/2,-NoteH/2,0>, NoteAt), Placed(<NoteW/2,NoteH/2,0>, NoteAt))
#else
 WriteBox("scene241Background", 0, 0, 1, 1)
 HotspotGrown("scene241Sticky", object { NoteThing }, .01)
 Hotspot("scene241XrayImages", object { FilmsThing })
#end
