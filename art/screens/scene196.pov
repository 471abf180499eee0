/* bake
scene196_base
scene196_slide1   Slide=1
scene196_slide2   Slide=2
scene196_slide3   Slide=3
*/
// Screen 196: through the window: the stage, and what the machine throws on its screen.
#include "projector.inc"
#declare ScreenLight = SlideColors[Slide];
View(<-.35,2.2,BackZ-.3>, <.72,1.62,-2.3>, 50)
LightPool(<ScreenX,1.2,-.5>, 3.4, <1.15,1.1,1.05>, <.3,.36,.55>)
AirBeam(<.68,2.9,BackZ-1>, ScreenAt, 11, ScreenLight*.22)

// The screen in its black border
#if (Slide) object { SlidePicture(Slide, 1.25) rotate y*180 scale <ScreenW,ScreenW,1> translate ScreenAt }
#else box { -<ScreenW/2,ScreenW*.35,0>, <ScreenW/2,ScreenW*.35,.01> // no slide: only the lamp
 pigment { spherical scale 2.7 color_map { [0 rgb <.10,.11,.13>] [.45 rgb <.62,.55,.40>] [.8 rgb <1,.88,.62>] } }
 finish { diffuse 0 emission 1 } translate ScreenAt } #end
box { <-6,0,-2.5>, <7,HallTop+1,-2.4> Felted(<.012,.012,.016>) }
#declare ScreenHangs = union { // laced into a black frame, on cords from the rafters
 #local W = ScreenW/2; #local H = ScreenW*.35;
 union {
  #for (S,-1,1,2) object { Block(<S*(W+.035)-.035,-H-.012,-.03>, <S*(W+.035)+.035,H+.07,.035>, .008) } #end
  object { Block(<-W-.07,H,-.03>, <W+.07,H+.07,.035>, .008) }
  object { Block(<-W-.07,-H-.014,-.03>, <W+.07,-H-.001,.05>, .004) }
  Matt(<.006,.006,.007>)
 }
 union {
  #for (S,-1,1,2) box { <S*(W+.070),-H-.012,-.03>, <S*(W+.084),H+.084,.04> } #end
  box { <-W-.084,H+.070,-.03>, <W+.084,H+.084,.04> }
  Matt(<.075,.050,.032>)
 }
 #for (I,-2,2)
  cylinder { <I*W*.46,H+.05,0>, <I*W*.46,H+1.6,0>, .007 Matt(<.30,.25,.17>) }
  torus { .020,.006 rotate x*90 translate <I*W*.46,H+.102,0> texture { Brass } }
 #end
 #for (S,-1,1,2) // it stands on two feet
  object { Block(<S*W*.8-.03,-H-.014,.0>, <S*W*.8+.03,-H+.004,.26>, .005) pigment { rgb <.030,.029,.031> } finish { diffuse .8 } }
 #end
 translate ScreenAt
}
object { ScreenHangs }
// Soft waves in the cloth, while only the lamp is on it
#if (!Slide)
 box {
  <-ScreenW/2,-ScreenW*.35,.011>, <ScreenW/2,ScreenW*.35,.012>
  pigment {
   function { min(.99,max(0,.5+.5*sin(x*5.2+.8*sin(y*1.9+x)+.35*y)*(.35+.65*abs(y)/1.2))) }
   color_map { [0 rgbt <.05,.05,.07,.86>] [.6 rgbt <.05,.05,.07,1>] }
  }
  finish { diffuse 0 } no_shadow translate ScreenAt
 }
#end

// Curtains tied back, and a pelmet in swags
#declare TieY = 2.13; #declare Drape = array[29][97];
#macro DrapeX(T, Y) #local Near = exp(-abs(Y-TieY)*1.1); #local Tight = exp(-pow((Y-TieY)/.34,2)); (.55*Near+(1.45-.20*Tight-.55*Near)*T) #end
#for (J,0,28) #for (I,0,96) #local Y = StageY+3.5*J/28; #local Deep = .08+.025*exp(-pow((Y-TieY)/.5,2));
 #declare Drape[J][I] = <DrapeX(I/96, Y), Y, Deep*sin(I*.45+sin(I*.115)+.25*sin(Y*1.7))+.1>; #end #end
#declare SideDrape = array[9][241]; // hangs freely, in folds of its own
#for (J,0,8) #for (I,0,240)
 #declare SideDrape[J][I] = <3.2*I/240, StageY+4*J/8, (.125-.04*J/8)*sin(I*.26+1.2*sin(I*.063)+.5*sin(J*.35+I*.021))+.02*sin(I*.11+J*.2)>;
#end #end
#declare Swag = array[25][13];
#for (J,0,24) #for (I,0,12) #declare Swag[J][I] = <I/12-.5, -J/24*(.22+.34*sin(pi*I/12)), .035*sin(J*1.3)*sin(pi*I/12)>; #end #end
#declare Braid = texture { pigment { rgb <.50,.30,.06> } finish { specular .4 roughness .05 } }
// Two strands laid round each other: they run over the folds, dip between them, and round the cloth on both sides
#macro TiePoint(T) <DrapeX(T*1.04-.02, TieY), TieY+.17*T*T-.07*sin(pi*T), .205+.012*sin(T*43)-.22*pow(abs(2*T-1),7)> #end
#declare TieBack = union {
 #for (S,0,1)
  #for (K,0,119)
   #local A = TiePoint(K/120)+vrotate(y*.017, x*(K*27+S*180)); #local B = TiePoint((K+1)/120)+vrotate(y*.017, x*(K*27+27+S*180));
   cylinder { A, B, .019 } sphere { B, .019 }
  #end
 #end
 #for (S,0,1) // its ends are knotted into tassels, one hangs lower
  union {
   cylinder { 0, -y*(.10+S*.09), .011 }
   union {
    sphere { 0, .034 scale <1,1.1,1> }
    torus { .024,.010 translate -y*.040 }
    #for (K,0,15) cone { vrotate(x*.020, y*K*22.5)-y*.04, .008, vrotate(x*(.040+.005*sin(K*5)), y*K*22.5)-y*(.215+.012*sin(K*7)), .0075 } #end
    cone { -y*.04, .02, -y*.2, .036 pigment { rgb <.20,.11,.02> } }
    rotate z*(S*7-3) translate -y*(.12+S*.09)
   }
   translate TiePoint(.30+S*.085)+<0,-.01,.03>
  }
 #end
 texture { Braid } }
union {
 #for (S,-1,1,2) union { object { Net(Drape, 28, 96) texture { Plush } } object { Net(SideDrape, 8, 240) texture { Plush } // dark between its folds
   texture { pigment { gradient z scale .30 translate -z*.16 color_map { [.08 rgbt <.012,.001,.001,.12>] [.62 rgbt <.012,.001,.001,1>] } } finish { diffuse .8 } }
   translate <1.1,0,-.10> }
  object { TieBack }
  translate x*(ScreenW/2+.02) scale <S,1,1> } #end
 #for (I,-4,4)
  union {
   object { Net(Swag, 24, 12) texture { Plush } }
   #for (K,0,11) cylinder { Swag[24][K], Swag[24][K+1], .022 texture { Braid } } #end translate <I,3.86,.4>
  }
 #end
 box { <-5,3.8,.3>, <5,5,.44> texture { Plush } } cylinder { <-5,3.84,.46>, <5,3.84,.46>, .03 texture { Braid } }
 translate <ScreenX,0,-2.1> }

// The stage, as the last speaker left it
#declare PanelledLectern = union { // its grain runs up, and the mountain's rings face the hall
 union {
  Block(<-.30,0,-.16>, <.30,1.02,.16>, .012)
  Block(<-.36,0,-.2>, <.36,.07,.2>, .012)
  #for (S,-1,1,2)
   Block(<S*.24-.04,.11,.15>, <S*.24+.04,.99,.178>, .006)
   Block(<-.20,.55+S*.40-.04,.15>, <.20,.55+S*.40+.04,.176>, .006)
  #end
  VarnishedUp(<.15,.062,.032>)
 }
 union {
  object { Block(<-.38,-.02,-.27>, <.38,.02,.25>, .012) }
  object { Block(<-.38,0,-.27>, <.38,.045,-.24>, .01) }
  Varnished(<.15,.062,.032>) rotate -x*16 translate y*1.08
 }
 union { #for (S,-1,1,2) box { <S*.3795,-.013,-.262>, <S*.3812,.013,.242> } #end Matt(<.085,.034,.018>) rotate -x*16 translate y*1.08 }
 union { #for (I,1,3) torus { .045*I,.007 rotate x*90 } #end sphere { 0, .016 } translate <0,.55,.163> texture { Brass } }
 union { // the footlights would throw it onto the pelmet
  object { Tubing(array[4] {<.25,1.12,.14>,<.26,1.24,.15>,<.22,1.35,.08>,<.18,1.39,.0>}, .007) texture { Chrome } }
  cylinder { <.18,1.39,0>, <.16,1.40,-.075>, .021 texture { Dark } }
  sphere { <.16,1.40,-.075>, .026 texture { FineSteel } }
  no_shadow
 }
}
object { StageBody }
// Its front is panelled, each field with a gilt bead that was polished by many shoes
#declare FrontField = union {
 object { Block(<-.36,.10,0>, <.36,.62,.022>, .014) Varnished(<.20,.080,.042>) }
 #for (S,-1,1,2)
  cylinder { <-.40,.36+S*.30,.004>, <.40,.36+S*.30,.004>, .0085 }
  cylinder { <S*.40,.06,.004>, <S*.40,.66,.004>, .0085 }
 #end
 #for (I,0,3) sphere { <.40*(2*mod(I,2)-1),.36+.30*(2*int(I/2)-1),.004>, .0085 } #end
 pigment { bozo turbulence .8 octaves 4 scale .12 color_map { [.35 rgb <.34,.20,.06>] [.7 rgb <.16,.085,.030>] } }
  finish { diffuse .8 specular .5 roughness .04 }
}
#for (I,-4,4) object { FrontField translate <I*.90-.10,0,StageEdge> } #end
// From the hall the footlights show the backs of their tin shells, and light along the rims
#declare Shell = array[9][73];
#for (J,0,8) #for (I,0,72) #local A = pi*(I/72*1.12-.06); #local Rib = abs(cos(I/72*pi*7)); #local R = J/8;
 #declare Shell[J][I] = <R*cos(A)*(.142+.010*Rib), R*sin(A)*(.155+.012*Rib), .075*(1-R*R)+.014*Rib*R*(1.4-R)>; #end #end
#macro TinShell(Lit)
 union {
  object { Net(Shell, 8, 72) FinePaint(<.085,.075,.055>) }
  union { #for (I,0,71) cylinder { Shell[8][I], Shell[8][I+1], .0055 } #end pigment { rgb <.34,.20,.07> }
   finish { diffuse .6 specular .6 emission Lit*<1.5,.72,.22> } }
  sphere { <0,.135,-.05>, .034 pigment { rgb .5 } finish { emission Lit*<2.6,1.9,1.1> diffuse .4 } }
  object { Block(<-.05,-.06,.02>, <.05,.022,.09>, .012) texture { Brass } }
  no_shadow
 }
#end
#for (I,0,8) object { TinShell((I!=2)*(I!=6)) rotate y*(5*sin(I*3)) translate <-2.8+I*.7,StageY+.015,StageEdge-.12> } #end
object { Microphone translate <-1.25,StageY,.3> }
object { PanelledLectern rotate y*12 translate <2.15,StageY,.1> }
#declare WoodTint = <.75,.55,.42>; Boards(<-HallSide,StageY,-2.4>, <HallSide+1,StageY+.004,StageEdge-.25>, .19, x)
object { Papers(<.4,StageY+.008,-.4>, <1.8,StageY+.008,.8>, 7, 2) } object { CableOn(<-1.25,StageY+.014,.3>, <-3,StageY+.014,-.8>, .009, 2) }
object { AnyChair(<.2,.03,.02>, 0) rotate y*160 translate <3.5,StageY,-.3> no_shadow } // its slats would be torn to pieces by the folds behind
object { Blot(.34, <.012,.006,.004>, .75, 2) translate <3.5,StageY+.0055,-.3> }
#for (J,0,1) // matt arms between the seats: varnish would mirror the white screen
 #for (I,-1,6) object { Block(<-.062,.600,-.234>, <.062,.653,.224>, .014) Matt(<.050,.021,.011>) translate <.15+.08*mod(J,2)+I*.60,0,2.6+J*.98> } #end
#end
object { Rows } box { <-HallSide,-.2,-2>, <HallSide+1,0,BackZ> Felted(<.075,.03,.028>) }

// The screen lights the hall, the footlights the curtains
#if (LampOn) light_source { <.68,2.6,-1.9>, rgb (ScreenLight*.75+.15)*1.7 fade_distance 2.6 fade_power 2 Wide(x*2, y*1, 5, 3) } #end
#for (S,-1,1,2)
 #if (LampOn) light_source {
  <ScreenX+S*2.2,StageY+.12,StageEdge+.25>,
   rgb <1,.60,.28>*2.2 fade_distance 1.7 fade_power 2 spotlight point_at <ScreenX+S*2.6,1.7,-2> radius 25 falloff 65
 } #end
#end
#if (LampOn) light_source { <.68,3,BackZ-1>, rgb <.5,.6,.85>*2.6 shadowless fade_distance 2 fade_power 2 } #end
#for (I,0,8) #if (I!=2 & I!=6) AirGlow(<-2.8+I*.7,StageY+.14,StageEdge-.25>, .22, <1,.55,.2>*.9) #end #end
HotspotGrown("scene196Clue", box { ScreenAt-<ScreenW/2,ScreenW*.35,0>, ScreenAt+<ScreenW/2,ScreenW*.35,.01> }, 0)
