/* bake
scene27
scene27_dooropen  on scene27  DoorOpen=1
scene27_lugwrench on scene27  LugWrench=1
scene27_pipe      on scene27  Pipe2=1 Screws=1
scene27_light1    on scene27  lamp tube *.6
scene27_light2    on scene27  lamp door *.6
scene27_light3    on scene27  lamp far  *.6
*/
// Screen 27: the small room behind the side door. Left the way down to the water (28), right the side room's door (32).
#include "flooded_rooms.inc"
View(<-.1,1.6,.2>, <-.05,1.15,4.2>, 72)
FloodedRooms()
#if (DoorOpen) SideRoom() #declare LampColor = Warm; Shine(<2.0,2.1,5.3>, 2.4, 1.2) #end // ajar: it hides what lies there
Called("tube") #declare LampColor = <.8,.95,.8>; Tube(<.2,2.6,2.3>, 1.2, x, .3)
Called("far")  #declare LampColor = <.62,1,.86>; Tube(<-1.0,2.6,7>, 1.2, z, .3)
#declare LampColor = Warm;
Called("door") CageLamp(<1.31,2.3,4.15>, -z, .22)
UprightTube()
HotspotArea("scene27to28", <-1.75,0,4.2>, <.15,2.15,4.25>)
Hotspot("scene27to32", object { SideDoor transform DoorAt })
