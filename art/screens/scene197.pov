/* bake
scene197
scene197_sign_*           on scene197  Warned=1
scene197_fumehood_open    on scene197  Sash=1
scene197_firecabinet_open on scene197  Cabinet=1
scene197_hose             on scene197  Hose=1
scene197_flame            on scene197  Burning=.3
scene197_flask            on scene197  FlaskIn=3
scene197_tray             on scene197  Lump=7
scene197_scale            on scene197  Lump=7 OnPan=1
scene197_flask1_solo            on scene197_fumehood_open  FlaskIn=1 Mixed=0
scene197_flask1_ethanol         on scene197_fumehood_open  FlaskIn=1 Mixed=1
scene197_flask1_red             on scene197_fumehood_open  FlaskIn=1 Mixed=2
scene197_flask1_sugarpotassium  on scene197_fumehood_open  FlaskIn=1 Mixed=3
scene197_flask1_potassium       on scene197_fumehood_open  FlaskIn=1 Mixed=4
scene197_flask1_sugar           on scene197_fumehood_open  FlaskIn=1 Mixed=5
scene197_flask1_acid            on scene197_fumehood_open  FlaskIn=1 Mixed=6
scene197_flask2_solo            on scene197  FlaskIn=2 Mixed=0
scene197_flask2_ethanol         on scene197  FlaskIn=2 Mixed=1
scene197_flask2_red             on scene197  FlaskIn=2 Mixed=2
scene197_flask2_sugarpotassium  on scene197  FlaskIn=2 Mixed=3
scene197_flask2_potassium       on scene197  FlaskIn=2 Mixed=4
scene197_flask2_sugar           on scene197  FlaskIn=2 Mixed=5
scene197_light1           on scene197  lamp hood *.6
scene197_light2           on scene197  lamp desk *.6
*/
// Screen 197: the chemistry laboratory, as one enters. Ahead the fume hood and the balance (198), on the right the burner (201).
#declare CabinetPower = .7;
#include "balance_near.inc"
#include "fume_hood.inc"
// Somebody's knitting, whose ball is wound strand by strand and whose thread is thin
#declare Stitches = function(x,y) { sqrt(abs(sin(pi*(y-.7*abs(x-floor(x)-.5)))))*sqrt(abs(sin(2*pi*x))) } // rows of V
#declare Knitting = union {
 union {
  object { Net(KnitCloth, 56, 32) }
  texture {
   uv_mapping
   pigment { function { Stitches(x*11,y*22) } color_map { [0 rgb <.085,.008,.005>] [.5 rgb <.32,.036,.018>] [1 rgb <.48,.065,.032>] } }
   finish { diffuse .95 }
  }
 }
 union {
  #local S = seed(6); sphere { 0, .056 pigment { rgb <.10,.012,.008> } }
  #for (B,0,8) #local Lean = 360*<rand(S),rand(S),rand(S)>; #local Shade = .45+.7*rand(S);
   #for (I,-2,2) torus { sqrt(.0036-I*I*.000169), .0060 translate y*I*.013 rotate Lean Matt(<.40,.050,.024>*Shade) } #end
  #end
  translate <.06,.076,.06>
 }
 #for (I,0,1) union { cylinder { <-.17,.08,.02>, <.17,.125,.08>, .004 } sphere { <-.17,.08,.02>, .009 } rotate y*(I*50-10) texture { Chrome } } #end
}
#declare StoolAt = transform { translate <.30,0,3.30> }; // where four tiles meet
#declare Stool = union {
 object { AnyChair(<.2,.1,.05>, 2) translate <-.2,0,-.2> scale <1,1.2,1> }
 object { Knitting rotate y*25 translate y*.575 } transform StoolAt
}
#declare Wool = object { // it rolled away when somebody jumped up
 Tubing(array[12] {
  <.32,.600,3.28>, <.375,.597,3.165>, <.398,.50,3.128>, <.402,.25,3.125>, <.395,.03,3.122>, <.32,.003,3.05>, <.05,.003,2.98>, <-.13,.003,2.72>,
   <.05,.003,2.45>, <-.27,.003,2.22>, <-.55,.003,2.30>, <-.89,.004,1.90>
 }, .0028)
 Cloth(<.40,.050,.024>)
}
View(<-1.35,1.32,.12>, <.50,1.06,5>, 74)
ChemMood(<.5,1,3.6>, 2.6, 1) AirGlow(<.45,2.05,3.15>, .7, Warm*.16) AirGlow(Placed(CabinetBulb, FireAt), .4, Warm*.10)
ChemRoom() object { HoodInside } object { Still } object { Weighing }
#if (!Cabinet & !Warned) object { Pictogram(7, .125, <.34,.04,.015>) translate <.48,1.602,-FireD-.0395> transform FireAt } #end
Hotspot("scene197to198", union {
 object { HoodBody transform HoodAt }
 object { ScalesBench transform ScalesAt }
 object { ChemShelf1 transform ScalesAt }
 object { ChemShelf2 transform ScalesAt }
})
Hotspot("scene197to201", union { object { LabBenchThing transform BenchAt } object { CorkBoard } })
Hotspot("scene197Knitting", object { Stool })
FireLamps()
Hotspot("scene197Cabinet", object { FireBody transform FireAt })
HotspotGrown("scene197Flask", object { LabFlask(0) translate ShelfFlask transform ScalesAt }, .02)
HotspotGrown("scene197Scale", box { <-.17,0,-.15>, <.53,.21,.17> transform BalanceAt }, .005)
Hotspot("scene197Still", object { Still })
