/* bake
folder scenes/scene328_assets
scene328                  hole Lit=1
scene328_remote           on scene328  Remote=1
scene328_remote_light     on scene328_remote  Sending=1
scene328_button1_pressed  on scene328_remote  Pressed=1
scene328_button2_pressed  on scene328_remote  Pressed=2
scene328_button3_pressed  on scene328_remote  Pressed=3
scene328_button4_pressed  on scene328_remote  Pressed=4
*/
// Close-up 328: the living monitor, straight on; the picture is 1.6 wide. The game lays the camera's picture behind its glass, and the
// remote control hangs beside it once it is there. Ways: 1 up, 2 right, 3 down, 4 left.
#include "her_notes_near.inc"
#include "console_post.inc"
#include "console_tube.inc"
#include "camera_remote.inc"
#ifndef (Lit) #declare Lit = 0; #end
View(<0,0,-3>, <0,0,0>, 29.863)
#macro Place(X, Y) <(X-.5)*1.6, .5-Y, 0> #end // fractions of the picture
#declare GlassFrom = Place(.1192,.9316); #declare GlassTo = Place(.7542,.0703); // the frame covers its edges
#declare SeenFrom = Place(.130,.912); #declare SeenTo = Place(.726,.126);

// --- The monitor, in its rack between two broken ones ---
#declare SeenSize = SeenTo-SeenFrom;
union {
 object { PostMonitorCase(PostLiving) translate PostTube(PostLiving) } PostMonitor(PostLiving-1) PostMonitor(PostLiving+1)
 object { TubeBoard translate PostTube(PostLiving+1) } object { PostRack } object { PostNotes }
 translate -PostTube(PostLiving)+z*.055 scale <SeenSize.x/PostTubeW,SeenSize.y/PostTubeH,1.8> translate (SeenFrom+SeenTo)/2
}
box { GlassFrom+z*.05, GlassTo+z*.051 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }

// --- The remote control ---
#declare Buttons = array[5];
#declare Buttons[1] = Place(.83581,.50052);
#declare Buttons[2] = Place(.91976,.60742);
#declare Buttons[3] = Place(.84014,.71431);
#declare Buttons[4] = Place(.75990,.59587);
#declare RemoteMiddle = Place(.838,.606);
#if (Remote) object { CameraRemote() translate RemoteMiddle } #end

#if (LampOn)
 light_source { <.1,.9,-.9>, rgb <.55,.88,1>*1.5 Wide(x*.2, y*.2, 4, 4) fade_distance 1 fade_power 2 }
 light_source { <-1.3,-.3,-.5>, rgb <1,.66,.52>*1.1 fade_distance .8 fade_power 2 shadowless }
#end
HotspotFlat("scene328Monitor", Place(0,1), Place(1,0))
HotspotFlat("glass", GlassFrom, GlassTo)
#for (I,1,4) HotspotFlat(concat("button",str(I,0,0)), Buttons[I]-<.072,.072,0>, Buttons[I]+<.072,.072,0>) #end
