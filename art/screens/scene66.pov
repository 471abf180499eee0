/* bake
scene66_closed
scene66_closed_*       on scene66_closed  Title=1
scene66_open           LidOff=1
scene66_open_*         on scene66_open  Note=1
scene66_jigsawpieces   on scene66_open  Pieces=1
scene66_closeup        LidOff=1 Near=1
scene66_closeup_*      on scene66_closeup  Note=1
*/
// Screen 66: the jigsaw box from above, and the back of its lid, on which somebody wrote.
#include "waiting_room.inc"
#ifndef (Near) #declare Near = 0; #end // the lid's back fills the view
#if (Near) #declare Eye = <0,.44,-.16>; View(Placed(Eye, LidBackAt), Placed(<0,0,.005>, LidBackAt), 56)
#else #declare Eye = <-.22,.66,-.42>; View(Placed(Eye, JigsawAt), Placed(<-.22,0,-.01>, JigsawAt), 68) #end
WaitingRoom()
#if (Near) Hotspot("scene66Foreground", object { LidBack transform LidBackAt })
#else Hotspot("scene66BoxLidBack", object { LidBack transform LidBackAt })
 HotspotGrown("scene66BoxLid", union { object { JigsawTray } object { JigsawLid() transform JigsawAt } }, .01) #end
WriteBox("scene66Background", 0, 0, 1, 1)
