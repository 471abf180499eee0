// Anselm, who walks ahead over the bridge. Step: 0 to 4, a round of his walk. Back: from 0 to 1 he stops, looks back at us and shows the way.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Step) #declare Step = 0; #end
#ifndef (Back) #declare Back = 0; #end
View(<0,1.1,-4>, <0,1.1,0>, 61.93)
ShadeWalks(Step) ShadeLooksBack(Back)
#declare Glint = max(0, Back*2-1);
object { Shade(1) rotate y*180 }
ShadeLight(EchoColor*5)
