/* bake
scene34_closed  KeyLidOn=1
scene34_open
scene34_key     on scene34_open  Key=1
*/
// Screen 34: before the green key box.
#declare FarLid = 0;
#include "side_room.inc"
#include "key_wall.inc"
View(<2.82,1.33,7.45>, <2.82,1.33,8.35>, 52)
BoardBox()
Neglect(.4, .4) LightPool(<2.87,1.34,8.3>, .42, <1.12,1.06,.98>, <.84,.80,.72>)
#declare LidWear = union { object { LidWear } object { Decal("key_lines.svg", 5.24, 4.04) translate <2,-1.4,LidLow.z-.001> } }
KeyWall() KeyWallNear()
#if (LampOn) light_source { <3.5,1.15,7.7>, rgb <.50,.44,.32>*1.1 shadowless fade_distance .6 fade_power 2 } #end
#declare LampColor = Warm; CageLamp(<2.87,1.86,8.44>, -z, .4) Shine(<2.35,1.8,7.6>, .7, .9)
HotspotGrown("scene34to55", object { LidOn }, .01)
HotspotGrown("scene34Key", object { HangingKey }, .015)
