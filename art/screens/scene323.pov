/* bake
scene323
scene323_islandbase_*  on scene323  Titled=1
scene323_reportbase_*  on scene323  Titled=2
scene323_base_island   HeldPage=1
scene323_island_*      on scene323_base_island   Titled=3
scene323_base_papers1  HeldPage=2
scene323_page1_*       on scene323_base_papers1  Titled=2
scene323_base_papers2  HeldPage=3
scene323_page2_*       on scene323_base_papers2  Titled=2
scene323_base_papers3  HeldPage=4
scene323_page3_*       on scene323_base_papers3  Titled=2
*/
// Screen 323: the major's papers; each can be held near, and the report has three pages.
#declare PencilPaint = texture { pigment { rgb <.55,.055,.032> } } // its gloss would make it pink
#include "walkway.inc"
#declare OverPapers = <.47,DeskTop,.30>;
View(Placed(OverPapers+<0,.74,-.36>, DeskAt), Placed(OverPapers, DeskAt), 56)
Neglect(.30, .2) LightPool(Placed(<.47,DeskTop+.15,.28>, DeskAt), .42, <1.20,1.12,1.0>, <.34,.40,.52>)

// His sheet: it was folded twice, and has curled since. Its drawing and words are printed on it, so they bend with it
#declare IslandSheet = union {
 #local P = array[41][31];
 #for (J,0,40) #for (I,0,30)
  #local X = SheetW*I/30; #local Y = SheetH*J/40; #local Out = max(0,X-Y-SheetW+.080)/sqrt(2); #local Up = max(0,Y-X-SheetH+.050)/sqrt(2);
  #local P[J][I] = <X-Out*Out*2.6,Y+Out*Out*2.6,-.0016-7.5*Out*Out-3.5*Up*Up-.0008*sin(X*31)*sin(Y*23)>;
 #end #end
 object {
  Net(P, 40, 30)
  texture { pigment { bozo turbulence 1 scale .11 translate 1 color_map { [.3 rgb <.60,.56,.45>] [1 rgb <.47,.42,.31>] } } normal { wrinkles .10 scale .03 } }
  texture { // folds, grey with handling, and brown edges
   pigment {
    function {
     min(.99,max(0,.62*exp(-abs(y-SheetH*.497)/.0007)+.50*exp(-abs(x-SheetW*.512)/.0007)+.18*exp(-abs(y-SheetH*.49)/.006)+.15*exp(-abs(x-SheetW*.50)/.006)
      +.34*exp(-min(min(x,SheetW-x),min(y,SheetH-y))/.0045)*(.4+f_noise3d(x*90,y*90,1)) ))
    }
    color_map { [0 rgbt <.20,.13,.06,1>] [1 rgbt <.20,.13,.06,.35>] }
   }
  }
  texture { pigment { image_map { png concat("walkway_ossel.svg",".png") interpolate 2 once } } scale <SheetW,SheetH,1> }
  #if (Has(Titled,1)) texture { pigment { image_map { png concat("walkway_island.svg",".png") interpolate 2 once } } scale <SheetW,SheetH,1> } #end
 }
}
#declare IslandThing = object { IslandSheet transform PaperOnDesk[0] }
// The folder's cloth is rubbed to the card at its edges, one corner was bent, and an office once left its stamp
#declare FolderWear = object {
 #local W = SheetW+.014; #local H = SheetH+.016; // beside its back
 polygon {
  5, <.022,0>, <W,0>, <W,H>, <.022,H>, <.022,0>
  texture { // soiled by many hands
   pigment {
    function { min(.99,max(0,1.1*f_noise3d(x*16,y*16,5)+.5*f_noise3d(x*60,y*60,6)-.55)) }
    color_map { [0 rgbt <.030,.026,.012,1>] [.6 rgbt <.030,.026,.012,.45>] }
   }
  }
  texture { // a stamp, so smeared that only its rings are left
   pigment {
    function {
     min(.99,max(0,max(exp(-pow((sqrt(x*x+y*y)-.0225)/.0010,4)),exp(-pow((sqrt(x*x+y*y)-.0185)/.0005,4)))*(1.5*f_noise3d(x*95+3,y*95,1)+.35*f_noise3d(x*600,y*600,2)-.25)))
    }
    color_map { [.15 rgbt <.09,.035,.10,1>] [.75 rgbt <.09,.035,.10,.40>] } translate <.074,.046,0>
   }
  }
  texture {
   pigment {
    function {
     min(.99,max(0,.95*exp(-min(W-x,min(y,H-y))/.0030)+.42*exp(-sqrt((W-x)*(W-x)+min(y,H-y)*min(y,H-y))/.016)
      +.95*(f_noise3d(x*70,y*70,2)-.5)+.45*(f_noise3d(x*260,y*260,3)-.5)+.55*exp(-abs(W-x+H-y-.052)/.0007)-.10))
    }
    color_map { [.30 rgbt <.33,.29,.19,1>] [.55 rgbt <.33,.29,.19,.35>] [1 rgbt <.40,.35,.24,.05>] }
   }
  }
 }
 no_shadow no_radiosity #if (Far) no_image #end translate <-.006,-.008,-.0023> transform PaperOnDesk[1]
}
#declare LabelWear = object { // glued on long ago
 polygon {
  5, 0, x*.175, <.175,.077>, y*.077, 0
  pigment {
   function {
    min(.99,max(0,.75*exp(-min(min(x,.175-x),min(y,.077-y))/.0035)*(.3+f_noise3d(x*80,y*80,1))+1.3*f_noise3d(x*22,y*22,4)+.3*f_noise3d(x*120,y*120,2)-.72))
   }
   color_map { [0 rgbt <.26,.17,.08,1>] [1 rgbt <.24,.15,.07,.30>] }
  }
 }
 no_shadow no_radiosity #if (Far) no_image #end translate <.025,.170,-.0029> transform PaperOnDesk[1]
}
// Turned brass: its light runs out from the middle in rays; dull where nobody polishes
#macro TurnedBrass(Turn)
 texture {
  pigment {
   function { min(.99,max(0,.5+.34*cos(2*atan2(z,x)+Turn)+.16*cos(5*atan2(z,x)+Turn*2)+.10*(f_noise3d(sqrt(x*x+z*z)*2200,1,Turn)-.5))) }
   color_map { [.05 rgb <.10,.055,.015>] [.45 rgb <.26,.155,.045>] [.80 rgb <.52,.34,.11>] [1 rgb <.80,.60,.26>] }
  }
  finish { diffuse .50 specular .9 roughness .006 reflection { .22 } metallic }
 }
 texture {
  pigment { bozo turbulence .6 octaves 3 scale .035 color_map { [.50 rgbt <.05,.035,.018,1>] [.95 rgbt <.05,.035,.018,.60>] } }
  finish { diffuse .7 }
 }
#end
#declare LampFoot = lathe {
 cubic_spline 17, <.090,-.002>, <.088,0>, <.0895,.004>, <.088,.009>, <.0840,.0105>, <.0815,.0125>, <.0815,.018>, <.0790,.0225>, <.0740,.0240>,
  <.0660,.0236>, <.0630,.0262>, <.0590,.0262>, <.0540,.0245>, <.0300,.0290>, <.0150,.0380>, <.0110,.0520>, <.0100,.0600>
 TurnedBrass(.6) translate LampAt
}
#declare InkCap = union {
 lathe {
  cubic_spline 9, <.0146,.038>, <.0146,.040>, <.0150,.0415>, <.0143,.0430>, <.0143,.0585>, <.0128,.0605>, <.0100,.0602>, <0,.0612>, <-.01,.0602>
 }
 #for (I,0,27) cylinder { <.0143,.0440,0>, <.0143,.0575,0>, .0008 rotate y*I*360/28 } #end
 TurnedBrass(2.2) translate <.575,DeskTop,.545> transform DeskAt
}
MajorsNiche() object { LampFoot } object { InkCap } #if (HeldPage<2) union { object { FolderWear } object { LabelWear } transform DeskAt } #end
#switch (HeldPage) #case (0) #break
 #case (1) object { IslandSheet translate <-SheetW/2,-SheetH/2,0> BeforeEye(.47) } #break
 #else object { ReportOpen(HeldPage-1) translate <0,-SheetH/2,0> BeforeEye(.47) } #end
#declare TorchSide = .08; #declare TorchBeam = select(HeldPage,44,44,52); #declare TorchDust = 0;
TorchLight(EyeAt+EyeZ*select(HeldPage,.8,.8,.47)+EyeY*.03, select(HeldPage,.3,.3,.8))
NightFill(Placed(<1.1,1.1,.1>, DeskAt), 2.2, .6)
Hotspot("scene323IslandPapers", object { IslandThing transform DeskAt })
Hotspot("scene323ReportPapers", object { ReportThing transform DeskAt })
WriteBox("scene323Background", 0, 0, 1, 1) WriteBox("scene323IslandForeground", .26, .03, .74, .97) WriteBox("scene323PapersForeground", .44, .05, .56, .95)
WriteBox("scene323PapersPrevPage", .04, .04, .44, .96) WriteBox("scene323PapersNextPage", .56, .04, .96, .96)
