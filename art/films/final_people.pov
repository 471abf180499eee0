// Those who were held: Yusra at the bomb, Anselm behind her. Pose: 0 at work, 1 they look up, 2 he has stood up and shows how small we were,
// 3 how tall we are, 4 his hand on his heart.
#include "kit.inc"
#include "echo.inc"
#include "film_echoes.inc"
#ifndef (Pose) #declare Pose = 0; #end
View(<0,1.28,0>, <0,1.28,5>, 61.93)
EchoLamp(<.4,3.2,-.6>) EchoLamp(<-2,2.5,6>)
// Yusra kneels
EchoKneels() #declare HandR = <.42,.98,-.30>; #declare HandL = <.20,1.02,-.42>; #declare Gaze = <.5,-.75,-.5>;
#if (Pose>0) #declare Gaze = <.28,.06,-1>; #declare HeadAt = HeadAt+<0,.02,.02>; #end
#if (Pose>1) #declare HandL = <-.16,.70,-.30>; #declare HandR = <.16,.70,-.34>; #end
object { EchoPerson(3, 0) translate <-.88,0,3.25> }
// Anselm
#switch (Pose)
 #case (0) EchoBends(.42) #declare HandL = Chest+<-.34,-.42,-.20>; #declare HandR = Chest+<-.10,-.46,-.26>; #declare Gaze = <-.45,-.8,-.6>; #break
 #case (1) EchoBends(.20) #declare HandL = Chest+<-.30,-.50,-.14>; #declare HandR = Chest+<.05,-.52,-.20>; #declare Gaze = <-.10,.02,-1>; #break
 #else EchoStands() #declare Gaze = <-.13,.02,-1>;
  #switch (Pose) #case (2) #declare HandR = <.44,.84,-.30>; #declare Gaze = <.12,-.30,-1>; #break #case (3) #declare HandR = <.40,1.62,-.36>; #break #else #declare HandR = <-.02,1.28,-.20>; #end
#end
object { EchoPerson(2, select(Pose-.5,0,1)) translate <.66,0,3.1> }
