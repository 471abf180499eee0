/* bake
scene385
scene385_text_*   on scene385  Note=1
*/
// Screen 385: before the window. The Artifact, seen whole, and a note (365) for whoever stands here.
#include "great_lab_hall.inc"
View(<.10,1.60,8.35>, <.02,1.95,15>, 64)
GreatLab() object { LabSky } object { LabPapered } object { LabTaken }
#ifdef (Note) object { Drawing("artifact_note.svg", .30, .40) no_shadow translate <-.15,.012,-.006> transform NoteStandAt } #end
LabLight(-1, 10.2, .3)
#if (LampOn)
 light_source {
  NoteLightAt, rgb <1,.80,.52>*.75 spotlight point_at
  Placed(<0,.15,0>,NoteStandAt) radius 40 falloff 75 fade_distance .5 fade_power 2
 }
#end
Hotspot("anomaly", ArtifactBox(LabArtifact, LabArtifactR))
HotspotShape("scene385Artifact", array[4] { LabWindow+<-1.4,1.4,0>, LabWindow+<1.4,1.4,0>, LabWindow+<1.4,-1.4,0>, LabWindow+<-1.4,-1.4,0> })
HotspotGrown("scene385to365", object { NoteStand transform NoteStandAt }, .02)
