/* bake
scene335
scene335_sign_*   on scene335  Words=1
scene335_light1   on scene335  lamp bulkhead
*/
// Screen 335: the second bulkhead, and before it a sign (356) and a pair of shoes.
#include "ring_hall.inc"
View(Placed(<-.35,1.5,-1.2>,BulkheadWayAt), Placed(<.10,1.30,BulkheadZ>,BulkheadWayAt), 60)
Neglect(.65, .8) LightPool(Placed(<0,1.3,BulkheadZ-.3>,BulkheadWayAt), 3.0, <1.18,1.08,1.0>, <.34,.41,.56>)
object { Underfoot } BulkheadWay()
#declare LampColor = RingCold; Called("bulkhead") Shine(Placed(<.45,2.4,2.1>,BulkheadWayAt), .62, 1.2)
#declare LampColor = <1,.66,.54>; Called("rim") Shine(Placed(<-.2,2.75,BulkheadZ-.9>,BulkheadWayAt), .75, 1.1) #declare LampColor = Warm;
#if (LampOn) // on the sign
 light_source { Placed(<.55,2.1,1.3>,BulkheadWayAt), rgb <.86,.94,1>*1.3 spotlight point_at Placed(<1.30,1.35,3.5>,BulkheadWayAt) radius 9 falloff 17 fade_distance 1.6 fade_power 2 }
#end
// The ring of light round the door rakes its steel
#for (I,0,7)
 #local P = <1.70*cos((I+.5)*pi/4),1.15+1.62*sin((I+.5)*pi/4),BulkheadZ-.40>;
 #if (LampOn & P.y>0) light_source { Placed(P,BulkheadWayAt), rgb <1,.80,.74>*.9 shadowless fade_distance .45 fade_power 2 } #end
#end
#for (I,-3,27) AirGlow(Placed(<1.69*cos(I*pi/24),1.1+1.72*sin(I*pi/24),BulkheadZ-.15>,BulkheadWayAt), .26, <1,.80,.74>*.05) #end
#declare TurnedSteel = texture { // it was turned on a lathe, and scratched since; its sheen stands in wedges, as on all that is turned
 pigment {
  function {
   min(.999,max(0, .20+.42*pow(abs(cos(atan2(y,x)*1.5+.5)),7)+.22*(f_noise3d(sqrt(x*x+y*y)*130,atan2(y,x)*1.3,2)-.5)
    +.35*(f_noise3d(x*3,y*3,6)-.5)-.9*max(0,f_noise3d(x*7,y*4,9)-.62)))
  }
  color_map { [0 rgb <.022,.028,.032>] [.3 rgb <.060,.088,.108>] [1 rgb <.40,.45,.48>] }
 }
 finish { diffuse .75 specular .5 roughness .05 reflection .03 }
}
#declare WayDirt = function(x,y,z) { // soot under the vault, and what ran down from its joints
 .55*f_noise3d(x*1.3,y*1.3,z*1.3)+.30*f_noise3d(x*5,y*3,z*5)+.15*f_noise3d(x*17,y*9,z*17)
}
union { #declare RingBow = 0;
 object { // the walls
  RingSheet(0, BulkheadZ, -2, 182, .0085)
  pigment {
   function {
    min(.999,max(0, 1.5*(WayDirt(x,y,z)-.47)+.42*min(1,max(0,(y-2.3)/.9))
     +1.5*max(0,f_noise3d(x*2,y*.45,z*15)-.50)*min(1,max(0,(2.35-y)*2.2+.25))*f_noise3d(1,y*.3,z*2.3)
     +.40*exp(-(BulkheadZ-z)/.35)))
   }
   color_map { [.02 rgbt <.10,.085,.065,1>] [.40 rgbt <.085,.070,.052,.55>] [1 rgbt <.035,.030,.026,.15>] }
  }
 }
 box { // the floor: dust by the walls, and black arcs where heavy carts were turned before the door
  <-2,.0006,0>, <2,.0016,BulkheadZ-.46>
  pigment {
   function {
    min(.999,max(0, .95*(f_noise3d(x*2,1,z*2)*.6+f_noise3d(x*9,1,z*9)*.4-.42)+.55*max(0,abs(x)-1.15)
     +.50*min(1,max(0,4*f_noise3d(x*4,4,z*1.6)-1.3))*max(0,1-abs(abs(x-.30-.32*sin(z*.85+.4))-.36)/.020)
     +.50*min(1,max(0,4*f_noise3d(x*4,7,z*1.6)-1.6))*max(0,1-abs(abs(sqrt(pow(x+2.6,2)+pow(z-2.2,2))-2.9)-.27)/.018)
     +.45*min(1,max(0,4*f_noise3d(x*4,9,z*1.6)-1.6))*max(0,1-abs(abs(sqrt(pow(x-3.1,2)+pow(z-4.0,2))-2.8)-.27)/.016)))
   }
   color_map { [0 rgbt <.05,.045,.04,1>] [.35 rgbt <.035,.032,.030,.55>] [1 rgbt <.010,.010,.011,.10>] }
  }
 }
 no_shadow no_radiosity transform BulkheadWayAt
 #if (Far) no_image #end
}
union { // the door's steel
 disc { z*.0990, z, 1.58, .985 }
 disc { z*.0990, z, .797, .62 }
 disc { z*.0190, z, .555 }
 no_shadow texture { TurnedSteel } translate <0,1.25,BulkheadZ> transform BulkheadWayAt
}
union {
 #declare RingBow = 0;
 // the dead hoop is boarded up, from floor to floor
 difference { object { RingOval(4.64, 4.87, .02) } object { RingOval(4, 6, -.056) } FinePaint(<.16,.19,.20>) no_shadow }
 #for (I,0,1) object { RingSheet(0, BulkheadZ, -29+I*235, -26+I*235, .014) FinePaint(RingPetrol) no_shadow } #end // no white wall shines through above the skirting
 #for (S,-1,1,2) // where the pipes go into the door's frame
  #for (I,0,1)
   #local T = radians(90+S*(28+4.5*I)); #local R = .088-.036*I;
   union {
    cylinder { -z*.03, z*.01, R } cylinder { -z*.07, z*.01, R*.70 }
    #for (K,0,5) sphere { <R*.84*cos(K*pi/3),R*.84*sin(K*pi/3),-.03>, R*.11 } #end
    #if (I) texture { OldCopper } #else FinePaint(<.16,.21,.23>) #end
    translate <(RingW-.10+.02*I)*cos(T),RingMid+(RingH-.10+.02*I)*sin(T),BulkheadZ>
   }
  #end
 #end
 transform BulkheadWayAt
}
Hotspot("scene335BulkheadDoor", object { SecondDoor translate z*BulkheadZ transform BulkheadWayAt })
HotspotGrown("scene335Shoes", object { Shoes transform BulkheadWayAt }, .012)
HotspotGrown("scene335to356", object { StandSign transform BulkheadWayAt }, .01)
