/* bake
scene145
scene145_section1_*     on scene145  Words=7
scene145_unlocked       on scene145  Section1=1
scene145_door_open      on scene145  Section1=2
scene145_bulkhead_open  on scene145  BulkheadUp=1
scene145_section3_open  on scene145  Section3=1
scene145_light1  on scene145  lamp foot
scene145_light2  on scene145  lamp mast2
*/
// Screen 145: out of the lift, and there it lies. Stairs lead down to the road (146).
#declare Faint = 0;
#include "cavern.inc"
#include "cavern_left.inc"
#include "cavern_near.inc"
View(<-1.52,10.85,1.3>, <-1.0,10.75,20>, 64) Neglect(.6, 6)
LightPool(<0,5,95>, 55, <1.65,1.56,1.42>, <.45,.56,.86>)
// Two pennants are gone, where a container tells its port
#declare OnGallery = object { OnGallery clipped_by {
  box { <0,-.3,-1>, <.408,-.006,1> rotate z*6.9 translate <-.361,GalleryY+.937,5.22> inverse }
 }
}
Cavern() CavernLeft()
union { // the great pipes beside the road have rims, and are dark inside, or they melt into the ground
 #for (J,0,2)
  #for (I,0,3-J)
   union { torus { .345,.035 rotate x*90 Matt(<.12,.115,.11>) } disc { z*.2, z, .35 Matt(.006) } translate <I*.74+J*.37,.37+J*.64,0> }
  #end
 #end
 rotate y*12 translate <-13.4,0,39>
}
union { // a stick at the corner post holds the cord of the pennants
 cylinder { <.491,GalleryY+.58,5.264>, <.450,GalleryY+1.085,5.221>, .0125 texture { Wood } }
 #for (I,0,5) torus { .028,.0042 scale <1,1,1.4> translate <.494,GalleryY+.70+.009*I+.12*int(I/3),5.287> Matt(<.40,.34,.23>) } #end
 #for (I,0,1) torus { .0145,.0045 translate <.452,GalleryY+1.046+.008*I,5.223> Matt(<.40,.34,.23>) } #end
}
CavernLamps() NearGlow(<3,24,14>, .35, 24)
StairLamps() DoorLamp() ShuttleLamp()
// What stands at the rail is more than a shadow: it has an edge of the road's light
#if (LampOn) light_source { <1.2,12.4,6.4>, rgb RoadLight*2.4 spotlight point_at <-2.7,10.1,4.7> radius 16 falloff 34 shadowless fade_distance 3 fade_power 2 } #end
// What was never carried in is dark on dark ground: low light from the side gives it faces
#if (LampOn)
 light_source { <-3,3.6,34>, rgb RoadLight*3 spotlight point_at <-11.2,1,43.5> radius 9 falloff 17 shadowless fade_distance 12 fade_power 4 }
 light_source { <8.5,2.4,30>, rgb RoadLight*1.7 spotlight point_at <13,1.5,43> radius 12 falloff 24 shadowless fade_distance 12 fade_power 4 }
#end
HotspotShape("scene145to146", array[6] { <-22,0,70>, <-22,11,70>, <22,11,70>, <22,0,70>, <StairsX.y+.6,GalleryY-.2,4.9>, <-4,GalleryY-.2,4.9> })
HotspotGrown("scene145Viewer", object { Viewer rotate y*14 translate <-2.72,GalleryY,4.62> }, .005)
