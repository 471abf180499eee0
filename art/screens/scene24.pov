/* bake
scene24
scene24_free    on scene24  Inside=2
scene24_empty   on scene24  Inside=3
scene24_hatch   on scene24  Lid=0 Rusty=1
scene24_grease  on scene24  Lid=0
scene24_ladder  on scene24  Ladder=1
*/
// Screen 24: down on the track, which ends here. Between the rails the hatch (26).
#include "train_room.inc"
#include "train_room_near.inc"
// From so near the ballast needs stones with a body, worn at their corners
#declare BallastMesh = union { #local S = seed(31);
 #for (T,0,3)
  mesh {
   #for (L,0,1) #for (I,0,9) #for (J,0,9) #if (mod(I*7+J*3+L*2+int(J/4),6)=T | (T=0 & mod(I*7+J*3+L*2+int(J/4),6)>3))
    #local K = int(rand(S)*7.99); Stone(K) #local V = array[24]; #local Size = .046+.026*rand(S); #local Turn = <50*rand(S)-25,360*rand(S),50*rand(S)-25>;
    #local P = <(I+rand(S))*.05-.25,-.014+L*.018+.010*rand(S),(J+rand(S))*.05-.25>;
    #for (C,0,23) #local V[C] = vrotate(Stones[K][C]*Size*<1,1.15,1>, Turn)+P; #end StoneFaces(V)
   #end #end #end #end
   texture { StoneKinds[T] }
  }
 #end
}
#declare LadderDown = union { // both rails are clamped to the ladder's front
 object { Rungs(1.55) scale <1.25,1,1> rotate y*90 translate <-1.34,PitY,0> }
 #for (S,-1,1,2)
  union {
   Tubing(array[6] { <-1.392,-.5,S*.262>, <-1.392,.50,S*.262>, <-1.33,.88,S*.262>, <-1.05,.98,S*.262>, <-.82,.86,S*.262>, <-.78,.02,S*.262> }, .024)
   sphere { <-1.392,-.5,S*.262>, .024 }
   texture { Yellow }
  }
  #for (I,0,2) object { Block(<-1.422,-.44+I*.38,S*.262-.033>, <-1.318,-.40+I*.38,S*.262+.033>, .005) texture { CastIron } } #end
 #end
 translate z*2.9 }
// none that one would see from its edge, over the track
#declare Streamers = object { Streamers clipped_by { box { <-9,PitY-1,1.7>, <-1.75,PitY+.45,4.2> inverse } } }
View(<PitX+.42,-.02,-2.2>, <PitX-.28,-1.36,2.3>, 62)
TrainRoom()
object { DeckTread transform HatchAt }
PitFinds()
Lamps(1.2)
CageLamp(<-4.64,-.45,1.5>, x, .001) // as PitLamp, but from here the damp wall mirrors its light, which would seem to come from beside it
#if (LampOn) light_source { <-4.42,-.45,2.22>, rgb Warm*.75 Wide(x*.2, y*.2, 5, 5) fade_distance 1.4 fade_power 2 } #end
#if (LampOn) light_source { <PitX+.85,PitY+.85,.95>, rgb <1,.74,.46>*.42 fade_distance .5 fade_power 2 shadowless } #end // on the burst case
// the buffers' lamps
#declare LampColor = <1,.10,.05>;
#if (LampOn) light_source { <PitX,PitY+1.7,4.9>, rgb LampColor*1.3 fade_distance .8 fade_power 2 shadowless } #end
#declare LampColor = Warm;
Neglect(.7, .9) LightPool(<PitX,PitY+.1,1.2>, 1.5, <1.4,1.25,1.05>, <.80,.90,1.08>)
#for (S,-1,1,2) AirGlow(<PitX+S*1.12,PitY+1.56,5.2>, .28, <1,.08,.04>*.3) #end AirGlow(<-4.5,-.45,1.5>, .5, Warm*.2)
Hotspot("scene24TrainStopper", object { Buffers })
Hotspot("scene24Ladder", box { <-1.42,PitY+.35,2.6>, <-1.32,.5,3.2> })
HotspotGrown("scene24to26", object { HatchHole transform HatchAt }, .02)
HotspotGrown("scene24Ball", sphere { <-1.27,-.055,.62>, .085 transform HatchAt }, .012)
