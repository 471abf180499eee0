// Anselm, who walks ahead over the bridge. Step: 0 to 3; 4: he has stopped and looks back at us.
#include "kit.inc"
#include "echo.inc"
#include "film_echoes.inc"
#ifndef (Step) #declare Step = 0; #end
View(<0,1.1,-4>, <0,1.1,0>, 61.93)
EchoLamp(<-1,3,-4>) EchoLamp(<1.5,2.5,4>)
#if (Step<4) EchoWalks(Step) object { EchoPerson(2, 0) rotate y*180 }
#else EchoStands() #declare Gaze = <.75,-.05,.72>; #declare HandR = <.34,1.05,.12>; object { EchoPerson(2, 1) rotate y*140 } #end
