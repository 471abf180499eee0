// The last evening. Who: 1 Anselm, who walks home, 2 Mara, who asked every evening whether the train has come, in her door.
// Step: 0 to 4, a round of his walk. Back: from 0 to 1 he stops, looks back at us and shows the house. Shadow: only what he throws on the path.
// Wave: from 0 to 1 she raises her hand.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Who) #declare Who = 1; #end
#ifndef (Step) #declare Step = 0; #end
#ifndef (Back) #declare Back = 0; #end
#ifndef (Wave) #declare Wave = 0; #end
#ifndef (Shadow) #declare Shadow = 0; #end
View(<0,2.4,-14>, <0,.7,0>, 28)
#declare ShadeCloth = ShadeStuff(<.013,.014,.019>, .35) // the air is bright
#if (Who=1)
 ShadeWalks(Step) ShadeLooksBack(Back)
 object { Shade(1) rotate y*180 #if (Shadow) matrix <1,0,0, -1.3,.02,-2.6, 0,0,1, 0,0,0> #end }
#else
 EchoStands()
 HandsHang()
 #local Was = Joints()
 #declare HandR = <.34,1.74,-.16>;
 #declare AlongR = <.12,1,-.1>;
 #declare PalmR = -z;
 #declare Splay = .6;
 ShadeMoves(Was, Wave)
 object { Shade(2) scale .95 }
#end
#if (!Shadow)
 light_source { <.56,.25,1>*99, rgb <1,.42,.12>*7 parallel point_at 0 }
 light_source { <-.6,.5,1>*99, rgb <.7,.40,.25>*.3 parallel point_at 0 }
 light_source { EyeAt, rgb <2.4,1.6,1.3> shadowless }
#end
