/* bake
scene319_page1
scene319_page2    Page=2
scene319_page1_*  on scene319_page1  Written=1
scene319_page2_*  on scene319_page2  Written=1
*/
// Screen 319: two pages on the teacher's desk, in the light of her lamp.
#ifndef (Page)    #declare Page = 1;    #end // the one that lies on top
#ifndef (Written) #declare Written = 0; #end
#include "office.inc"
#include "round_the_note.inc"
View(Placed(<.165,.47,-.06>,NoteAt), Placed(<.172,0,.128>,NoteAt), 58)
object { DeskBody transform DeskAt } object { OnDesk }
object { // so near, the leather's grain is fine
 Block(<.12,.78,.06>, <1.45,.7883,.70>, .002)
 pigment { bozo turbulence .6 octaves 4 scale .12 color_map { [.2 rgb BottleGreen*.95] [.8 rgb BottleGreen*1.25] } }
 normal { crackle .10 scale .0016 } finish { diffuse .85 specular .14 roughness .06 } transform DeskAt
}
#macro NotePage(Turn, Up) transform { translate <-.17,-.119,0> rotate x*90 rotate y*Turn translate <.17,Up,.119> transform NoteAt } #end
#declare NoteSheet = box {
 0, <.34,.238,.0004> pigment { image_map { png concat("note_near.svg",".png") interpolate 2 } scale <.3401,.2381,1> } normal { bumps .006 scale .09 }
}
#declare NoteEdges = union { // thumbed
 #for (I,0,1) box { <0,I*.2365,-.00002>, <.34,I*.2365+.0015,0> } box { <I*.3385,0,-.00002>, <I*.3385+.0015,.238,0> } #end
 pigment {
  function { min(.999,min(min(x,.34-x),min(y,.238-y))/.0015) }
  color_map { [0 rgb <.19,.14,.075>] [.35 rgb <.46,.38,.24>] [1 rgb <.73,.65,.47>] }
 }
 no_shadow
}
#declare NoteSheet = union { object { NoteSheet } object { NoteEdges } }
object { NoteSheet NotePage(select(Page-1.5,5,-6), .002) }
union { object { NoteSheet }
 #if (Written) object { Decal(#if (Page=1) "note_first.svg" #else "note_second.svg" #end, .34, .238) translate <.17,.119,0> } #end
 NotePage(select(Page-1.5,-1,1.5), .006) }
object { RoundTheNote }
#declare LampColor = <1,.78,.48>; Gleam(Placed(<.62,.42,.08>,NoteAt), Placed(<.17,0,.12>,NoteAt), 1.55, 42)
#if (LampOn) light_source { Placed(<-.5,.6,-.1>,NoteAt), rgb <.11,.17,.22> shadowless } #end
WriteBox("scene319Page1", 0, 0, .375, 1)
WriteBox("scene319Page2", .375, 0, 1, 1)
