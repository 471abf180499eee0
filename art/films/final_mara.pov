// Mara, who asked every evening whether the train has come, at her door. Pose: from 0 to 1 she raises her hand.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Pose) #declare Pose = 0; #end
View(<0,1.1,-4>, <0,1.1,0>, 61.93)
EchoStands()
HandsHang()
#local Was = Joints()
#declare HandR = <.34,1.74,-.16>;
#declare AlongR = <.12,1,-.1>;
#declare PalmR = -z;
#declare Splay = .6;
FilmMoves(Was, Pose)
object { FilmPerson(2, 0) scale .95 }
Daylight()
