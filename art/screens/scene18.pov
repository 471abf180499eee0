/* bake
scene18             hole Seen=1
scene18_hallway     on scene18  sprite 1 728x610  Raised=1..1
scene18_secondopen  on scene18  sprite 1 728x610  Secured=0 Raised=1..1
scene18_glow        on scene18  LidOpen=1 Raised=1  lamp hall unlit *1.5
scene18_door1       on scene18  sprite 1 696x678  Lift=0..0
scene18_door2       on scene18  sprite 1 696x678  Lift=.9..0.9
scene18_door3       on scene18  sprite 1 696x678  Lift=1.8..1.8
scene18_door4       on scene18  sprite 1 696x678  Lift=2.4..2.4
scene18_lidopen     on scene18  LidOpen=1
scene18_entrance_*  on scene18  Named=3
scene18_light1      on scene18  lamp gate
scene18_light2      on scene18  lamp near
scene18_light3      on scene18  lamp beacon
scene18_light4      on scene18  lamp train
*/
// Screen 18: the sliding door, seen straight on, so that it can rise as a picture. Right its controller (19).
#ifndef (Lift) #declare Lift = -1; #end  // the door alone, as the lamps light it this many metres higher
#ifndef (Seen) #declare Seen = 0;  #end  // marks what is seen through the doorway
#include "platform.inc"
#include "platform_near.inc"
View(<-4.26,1.95,2>, <-4.26,1.95,7.5>, 63.4) // the truck stays out of sight
#if (Lift<0)
  Platform() WaitingPlace() WaitingLife() PlatformLamps()
  #if (Seen) box { GateAt+<-2,-.1,.07>, GateAt+<2,3.2,.08> pigment { rgb .8 } finish { emission 1 diffuse 0 } } #end
#else // all else sinks instead, unseen, so that the door stays where it is
  object { GateDoor translate GateDoorAt }
  #declare Raised = 1; union { Platform() PlatformLamps() Shine(GateAt+<0,.3,-.8>, .25*Lift, 1) no_image translate -y*Lift }
#end
Neglect(.8, .9) AirGlow(GateAt+GateLamp-z*.1, .45, Beacon*.15)
LightPool(GateAt+<-.75,2.0,-.2>, 2.1, <1.30,1.20,1.05>, <.64,.76,.97>) // from the side, or door and light are too even
AirBeam(GateAt+<-3.1,4.6,-1.5>, GateAt+<1.0,.2,-.6>, 17, Warm*.20)
#for (N,1,4) HotspotArea(concat("scene18_door",str(N,0,0)), GateAt+<-1.9,-.04,.1>, GateAt+<1.9,3.66,.101>) #end
HotspotArea("scene18_hallway", GateAt+<-1.98,-.14,.07>, GateAt+<1.98,3.16,.071>) // with the security door at its end,
HotspotArea("scene18_secondopen", GateAt+<-1.98,-.14,.07>, GateAt+<1.98,3.16,.071>) // shut and open
HotspotArea("scene18Door", GateAt+<-1.8,0,0>, GateAt+<1.8,3,.01>)
HotspotGrown("scene18to19", object { Controller translate ControllerAt }, .012)
HotspotGrown("scene18Notices", object { NoticeBoard(.74, .62, 7, 5) translate <-7.48,1.62,7.49> }, .003)
HotspotArea("scene18Photo", GateAt+<-2.24,2.06,-.23>, GateAt+<-1.99,2.30,-.22>)
HotspotArea("scene18Drawing", GateAt+<-2.28,1.48,-.23>, GateAt+<-2.0,1.76,-.22>)
HotspotArea("scene18List", GateAt+<2.0,1.50,-.23>, GateAt+<2.24,1.80,-.22>)
