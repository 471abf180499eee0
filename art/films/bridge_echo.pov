// Anselm, who walks ahead over the bridge, and one day home. Step: 0 to 4, a round of his walk. Back: from 0 to 1 he stops and looks back at us.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Step) #declare Step = 0; #end
#ifndef (Back) #declare Back = 0; #end
#ifndef (Day) #declare Day = 0; #end
View(<0,1.1,-4>, <0,1.1,0>, 61.93)
FilmWalks(Step)
#if (Back>0)
 #local Was = Joints()
 EchoStands()
 HandsHang()
 #declare Turned = 115;
 #declare Gaze = <-.90,-.02,-.42>;
 #declare HandL = <-.42,1.10,-.22>;
 #declare AlongL = <-.85,.12,-.45>;
 #declare PalmL = y;
 #declare Splay = .5;
 FilmMoves(Was, Back)
#end
object { FilmPerson(1, max(0, Back*2-1)) rotate y*180 }
#if (Day) Daylight() #else BackLight(0, 8) light_source { <0,2.4,9>, rgb <1,.80,.77>*3 } #end
