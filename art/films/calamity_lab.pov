// The great laboratory, as one enters it. Lamps: how many still burn, the nearest longest; the last one stands behind us.
// Ruin: afterwards, 1 by the light of a red lamp, 2 also of a fire.
#include "great_lab.inc"
#ifndef (Lamps) #declare Lamps = 5; #end
#ifndef (Ruin) #declare Ruin = 0; #end
View(<.30,1.58,.45>, <.10,1.75,15>, 71)
#macro Column(S, Z, Burning) // Alone puts out what glows
 #if (!Burning) #declare Alone = "none"; #end LabColumn(S, Z) #declare Alone = "";
 #if (Burning) light_source { <S*3.25,1.75,Z>, rgb LampColor*select(Z-6,.42,.9) fade_distance 1.5 fade_power 2 #if (Z>6) shadowless #end } #end
#end
#macro Fallen(Turn, At) rotate Turn translate At #end

object { LabVault } object { LabWindowFrame } ArtifactCave(LabArtifact, LabArtifactR)
#if (!Ruin)
 ArtifactBall(LabArtifact, LabArtifactR)
 #for (S,-1,1,2) Column(S, 13.6, (Lamps>4)) Column(S, 2.1, (Lamps>0)) #end Column(-1, 10.2, (Lamps>3)) Column(1, 5.7, (Lamps>2)) Column(-1, 5.7, (Lamps>1))
 object { LabCorner }
 object { LabChairs }
 object { LabLeft }
 object { NoteStand transform NoteStandAt }
 object { FallenCup }
 object { Gramophone transform GramophoneAt }
 object { LabBench(2.6, 3) rotate y*90 translate <1.62,0,5.3> } object { LabBench(2.2, 9) rotate -y*90 translate <-1.55,0,2.8> }
 union { object { CabinetBody } #if (Lamps<4) box { <.09,1.79,.05>, <1.41,1.83,.07> texture { LabBirch } } #end transform CabinetAt } // its lamp is out too
#else
 union { ArtifactBall(LabArtifact, LabArtifactR) translate -LabArtifact scale <.30,1.12,1> rotate z*7 translate LabArtifact } // torn
 #for (S,-1,1,2) Column(S, 13.6, 0) #end
 union { Column(-1, 10.2, 0) translate <3.5,0,-10.2> Fallen(<0,0,-74>, <-3.6,.1,8.6>) }
 union { Column(1, 5.7, 0) translate <-3.5,0,-5.7> Fallen(<0,40,62>, <3.3,.1,6.9>) }
 object { LabCorner }
 object { AnyChair(<.20,.085,.075>, 4) scale 1.12 Fallen(<0,150,96>, <1.5,.45,8.2>) }
 object { AnyChair(<.20,.085,.075>, 4) scale 1.12 Fallen(<-98,25,0>, <-1.9,.1,9.4>) }
 object { AnyChair(<.07,.12,.12>, 3) Fallen(<92,-30,0>, <.55,.5,5.2>) }
 object { Gramophone Fallen(<0,200,84>, <.4,.3,10.4>) }
 object { LabBench(2.6, 3) Fallen(<0,72,11>, <1.75,-.15,5.6>) }
 object { LabBench(2.2, 9) Fallen(<-14,-96,0>, <-1.7,-.1,3.2>) }
 // arches of the vault have come down
 #for (I,0,4)
  object {
   Block(<-.13,-.16,-2.3>, <.13,.16,2.3>, .02)
   Varnished(<.14,.085,.05>)
   Fallen(Chosen(array[5] {
    <-33,28,10>, <-24,-52,0>, <-58,8,14>, <-12,70,0>, <-40,-20,-12>
   }, I), Chosen(array[5] {<-2.7,1.2,6.8>,<2.9,1.0,9.2>,<2.3,1.9,11.4>,<-.6,.35,11.8>,<-3.1,1.5,12.2>}, I))
  }
 #end
 object { Rubble(<-4.2,0,3>, <4.2,0,14>, 300, .15) texture { LabWall } }
 object { Rubble(<-4.2,0,6>, <-1.4,0,13>, 16, .55) texture { LabWall } }
 object { Rubble(<2.2,0,7>, <4.2,0,13>, 12, .5) texture { LabWall } }
 union { sphere { 0, .11 scale <1,1.2,1> Glow(<3.2,.14,.06>) } cylinder { y*.09, y*.16, .15 texture { CastIron } } no_shadow translate <2.0,3.75,6.0> }
 light_source { <2.0,3.55,6.0>, rgb <1,.07,.035>*.9 fade_distance 2.2 fade_power 2 }
 #if (Ruin=2) light_source { <-1.4,.9,8.9>, rgb <1,.34,.07>*1.1 fade_distance 2.2 fade_power 2 } #end
#end
ArtifactGlow(LabWindow-z*.5, select(Ruin,1,.2+.26*Lamps,.5))
light_source { <0,4.6,6>, rgb <.030,.036,.046>*select(Ruin,1,.4+.12*Lamps,1) shadowless }
