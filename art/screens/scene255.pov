/* bake
scene255          Pane0=2
scene255_key      on scene255  Key=1
scene255_text_*   on scene255  Written=1
*/
// Screen 255: the whiteboard in the observation room, through the glass. Its crosses open the filing cabinet of the reception.
#include "surgery_near.inc"
#include "whiteboard_near.inc"
#include "observation_chairs.inc"
// From near the wall's panels show their veneer, and the edges that were planed off
#declare PanelBrown = <.245,.114,.047>;
#declare PanelVeneer = pigment { average pigment_map {
 [1.2 bozo turbulence <.10,.02,.10> octaves 4 scale <.020,.70,.03> color_map { [.15 rgb PanelBrown*.50] [.5 rgb PanelBrown] [.85 rgb PanelBrown*1.38] }]
 [.9 bozo scale <.0034,.12,.004> color_map { [.2 rgb PanelBrown*.42] [.45 rgb PanelBrown] [1 rgb PanelBrown*1.15] }]
 [.8 bozo turbulence .6 octaves 4 scale <.30,.45,.3> color_map { [.2 rgb PanelBrown*.68] [.8 rgb PanelBrown*1.28] }] } }
#declare NearPanels = texture {
 pigment { brick pigment { rgb <.014,.007,.005> }, pigment { brick pigment { rgb PanelBrown*1.75 }, pigment { PanelVeneer } brick_size <.48,.48,.48> mortar .0125 } brick_size <.48,.48,.48> mortar .0075 translate <0,0,.2> }
 normal { bozo .06 scale <.006,.2,.006> } finish { diffuse .82 specular .32 roughness .045 reflection { 0, .07 fresnel off } } }
#declare ObsCork = Dado(ObsWood, NearPanels, .92)
// and the chairs are of old red leather: it creased where people leant, and cord runs along its seams
#declare ChairLeather = texture {
 pigment { bozo turbulence .8 octaves 5 scale <.07,.11,.07> color_map { [.25 rgb ObsFelt*.75] [.6 rgb ObsFelt*1.30] [.9 rgb ObsFelt*1.85+.010] } }
 normal { average normal_map { [2.2 wrinkles .9 scale <.16,.05,.16>] [1 crackle .35 turbulence .25 scale .030] [.7 crackle .25 scale .007] } }
 finish { diffuse .80 specular .16 roughness .09 reflection { 0, .05 fresnel off } } }
#macro SeamCord(HY, HZ, E) // round a cushion, in the plane across x
 sphere_sweep { cubic_spline 43 #for (I,-1,41) #local A = I*pi/20; , <0,HY*Pow(cos(A),E),HZ*Pow(sin(A),E)>, .0052 #end tolerance .002 }
#end
#declare WingChair = union {
 union {
  superellipsoid { <.22,.22> scale <.30,.115,.285> translate y*.265 } superellipsoid { <.35,.45> scale <.205,.07,.25> translate <0,.415,.03> }
  #for (S,-1,1,2) superellipsoid { <.25,.30> scale <.066,.20,.285> translate <S*.245,.540,.02> }
   #for (T,-1,1,2) object { SeamCord(.192, .277, .30) translate <S*.245+T*.046,.540,.02> } #end #end
  union { superellipsoid { <.28,.42> scale <.255,.40,.075> translate y*.40 } superellipsoid { <1,.5> scale <.20,.085,.070> translate y*.79 }
   #for (S,-1,1,2) superellipsoid { <.5,.6> scale <.042,.25,.12> translate <S*.232,.50,.11> }
    #for (T,-1,1,2) object { SeamCord(.241, .112, .6) translate <S*.232+T*.022,.50,.11> } #end #end rotate x*-8 translate <0,.36,-.225> }
  texture { ChairLeather } }
 #for (S,-1,1,2) #for (T,-1,1,2) cone { <S*.25,0,T*.24>, .014, <S*.24,.17,T*.23>, .026 Varnished(<.14,.06,.03>) } #end #end }
#declare ObsChairs = union { #for (I,0,2)
 union { object { WingChair } object { HeadCloth rotate z*(I=2)*-1.5 } rotate y*Chosen(array[3] {4,-3,34}, I) translate Chosen(array[3] {<-.80,0,2.70>,<-.04,0,2.72>,<.74,0,2.42>}, I) } #end }
View(PaneAt+<.22,.62,.02>, PaneAt+<2.25,.34,1.28>, 54) // a nose against the glass
Neglect(.35, .6)
AirGlow(Placed(Placed(ObsLampAt+y*.24, ObsDeskAt), ObsFromSurgery), .15, Warm*.12)
LightPool(Placed(Placed(<.9,.4,0>, ObsBoardAt), ObsFromSurgery), .9, <1,.95,.88>, <.5,.68,1>)
Surgery()
HotspotGrown("scene255Key", object { ObsKeyThing transform ObsFromSurgery }, .015)
