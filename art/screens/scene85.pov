/* bake
scene85
scene85_door_*    on scene85  DoorTitle=1
scene85_poster_*  on scene85  PosterTitle=1
*/
// Screen 85: the poster, which shows the children's lockers the wrong way up.
#include "office.inc"
#include "dark_fingers.inc"
View(PosterAt+<.70,.60,-1.86>, PosterAt+<.06,.63,0>, 66)
Neglect(.45, .7) LightPool(PosterAt+<.35,.65,0>, .85, <1.05,.92,.76>, <.42,.56,.74>) AirGlow(PosterAt+<.42,1.24,-.2>, .35, Warm*.1)
// From here one sees how they were folded: long wings, a forked tail, and a keel to fly by
#declare NearSwallow = union { #for (S,-1,1,2)
  triangle { <0,.002,-.105>, <S*.030,.012,-.060>, <0,.003,.045> }
  triangle { <S*.030,.012,-.060>, <S*.115,.030,-.030>, <0,.003,.045> }
  triangle { <S*.115,.030,-.030>, <S*.225,.026,.085>, <0,.003,.045> }
  triangle { <0,.001,.030>, <S*.062,.008,.185>, <S*.010,.001,.095> }
  triangle { <0,.001,.030>, <S*.010,.001,.095>, <0,.001,.080> }
  triangle { <S*.001,.002,-.100>, <S*.001,-.030,-.010>, <S*.001,.002,.045> }
  #end }
#declare Swallows = union {
 #for (I,0,2)
  union {
   object {
    NearSwallow rotate y*Chosen(array[3] {35,-52,20}, I) rotate <50,0,Chosen(array[3] {8,-6,-14}, I)> scale .58
   }
   cylinder { 0, y, .0011 } translate Chosen(array[3] {<-1.20,1.98,5.9>,<-.85,2.035,6.0>,<-.70,2.07,6.15>}, I)
  pigment { rgb Chosen(array[3] {<.66,.63,.54>,<.50,.10,.06>,<.62,.60,.52>}, I) } finish { diffuse .9 } } #end }
Office()
object { RoundPoster }
#declare LampColor = <1,.72,.40>; Shine(<1.285,1.78,6.2>, 1.2, .48)
#declare LampColor = <1,.78,.46>; Gleam(PosterAt+<.2,1.3,-1.3>, PosterAt+<-.55,.3,-.2>, 1.0, 36)
Hotspot("scene85Poster", object { Poster })
HotspotArea("scene85Title", PosterAt+<.02,.95,-.002>, PosterAt+<.82,1.1,-.001>)
