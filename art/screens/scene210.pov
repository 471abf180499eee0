/* bake
folder scenes/scene210_assets
scene210
scene210_mirror1_45      on scene210  Small=1
scene210_mirror1_135     on scene210  Small=-1
scene210_mirror2_45      on scene210  Large=1
scene210_mirror2_135     on scene210  Large=-1
scene210_light_red       on scene210  Lit=1
scene210_light_green     on scene210  Lit=2
scene210_light_blue      on scene210  Lit=4
*/
// Screen 210: into the laser box, from above. The game sets its mirrors and draws the beams between them.
#ifndef (Small) #declare Small = 0; #end // a mirror in the middle of the field: 1 rising to the right, -1 falling
#ifndef (Large) #declare Large = 0; #end // a large one
#ifndef (Lit)   #declare Lit = 0;   #end
#declare Tables = 0;
#include "engineering.inc"
#macro Mirror(L) union { object { Block(<-L,0,-.0042>, <L,.014,.0042>, .0015) pigment { rgb <.30,.19,.07> } finish { diffuse .6 } } box { <-L*.96,.0142,-.0022>, <L*.96,.0146,.0022> pigment { rgb <.50,.56,.60> } finish { diffuse .7 } } } #end
#macro OnTable(L, Size, Way) union { object { Turntable scale Size translate -y*.006 } object { Mirror(L) rotate -y*45*Way } translate MirrorCell(5, 4) no_shadow no_radiosity } #end
View(<-.022,3.0,-.004>, <-.022,.04,-.001>, 14.8) // the button for the way back lies on the left
object { LaserBody } LaserInside(Lit)
#if (Small) OnTable(.026, 1, Small) #end
#if (Large) OnTable(.062, 1.55, Large) #end
#declare LampColor = <1,.84,.62>; Shine(<-.6,1.5,.7>, 1.15, 1.5) #declare LampColor = Cold; Shine(<.9,1.2,-.5>, .3, 1.4)
HotspotArea("grid", MirrorCell(1, 7), MirrorCell(9, 1)) // from middle to middle of its corners
