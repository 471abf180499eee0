/* bake
scene389
scene389_fire                        on scene389  lamp fire
scene389_fireanim__sheet            on scene389  lamp flames bare  sprite 36 605x576  Time=0..0.97222
scene389_fireextinguisheranim__sheet on scene389  lamp foam bare  sprite 20 400x320  Foam=0..1
*/
// Screen 389: the fire. Behind it the corridor goes on in the dark, to a lit doorway in its outer wall (358).
#ifndef (Foam) #declare Foam = -1; #end
#include "burning_ring_near.inc"
#declare WayS = 23.25; // the doorway
#declare WayGap = function(x,y,z) { select(max(abs(atan2(z,x+9)*9-WayS)-.66,y-2.05,9-sqrt(pow(x+9,2)+z*z)),1,0) }
#declare BurntWhite = texture { pigment_pattern { function { WayGap(x,y,z) } } texture_map { [.5 BurntWhite] [.5 TornPart] } }
#if (!Bare)
 #include "burnt_slabs_near.inc"
 #include "burnt_slabs_fire.inc"
#end
#declare RibSteel = texture { // its paint burnt, and what is left of that rusts
 pigment {
  function { min(.999,max(0,.45+.8*(f_noise3d(x*2.2,y*1.5,z*2.2)-.5)+.55*(f_noise3d(x*9,y*6,z*9)-.5)+.35*(f_noise3d(x*40,y*30,z*40)-.5)+.12*max(0,y-1.8))) }
  color_map { [.15 rgb <.17,.165,.15>] [.36 rgb <.10,.090,.078>] [.42 rgb <.055,.028,.016>] [.60 rgb <.095,.046,.024>] [.78 rgb <.022,.018,.015>] }
 }
 finish { diffuse .85 specular .2 roughness .06 }
}
#macro DeadHoop(S, Torn) union { // from near by: a channel of steel, bolted to the wall, with the lamps' dull glass in it above
 object { RingStrap(S-.05, S+.16, -32, 212, .045) }
 #for (I,0,1) object { RingStrap(S-.055+I*.18, S-.015+I*.18, -32, 212, .095) } #end
 #for (T,-28,208,6) sphere { RibPoint(S+.055, T, .048), .016 } #end
 object { RingSheet(S-.012, S+.122, 20, 160, .05) pigment { rgb <.060,.057,.052> } finish { specular .05 } }
 texture { RibSteel } }
#end
#declare FrameSoot = texture { pigment { function { min(.999,max(0,.48+.34*(y-1.2)+.5*max(0,.35-y)+1.5*(f_noise3d(x*3,y*2,z*3)-.5)+.8*(f_noise3d(x*40,y*3,z*40)-.5))) }
 color_map { [.05 rgbt <.022,.016,.012,1>] [.55 rgbt <.018,.014,.011,.35>] [1 rgbt <.012,.010,.009,.06>] } } finish { diffuse .85 } }
// Concrete was cast round its frame, out to the vault; its edges broke
#declare DoorCast = union {
 #local N = 90; #local P = array[N+1][9]; #local High = 2.28; #local Half = .86;
 #for (J,0,N)
  #local U = J/N*2*(High+Half); #local V = min(U,2*(High+Half)-U); #local Left = select(U-High-Half,-1,1); // up, across and down
  #if (V<High) #local At = <0,V,Left*Half>; #local Out = z*Left; #else #local At = <0,High,Left*(High+Half-V)>; #local Out = y; #end
  #if (abs(V-High)<.035) #local Out = y+z*Left; #end
  #for (I,0,8)
   #local Deep = array[9] { 1.80, 1.765, 1.76, 1.765, 1.78, 1.83, 1.92, 2.05, 2.30 }; #local Off = array[9] { -.03, -.01, .03, .07, .11, .15, .18, .21, .26 };
   #local Broke = max(0,f_noise3d(U*5,I*.30,5)-.50)*.9*(I>0);
   #local P[J][I] = At+Out*(Off[I]+.05*(f_noise3d(U*9,I*.7,2)-.5)*(I>2)-Broke*.3)+x*(Deep[I]+Broke+.02*(f_noise3d(U*30,I*2,8)-.5)*(I>1));
  #end #end
 Net(P, N, 8) texture { FallenFace } texture { FrameSoot } }
#declare Doorway = union { // steel and tiles, as behind it
 object { DoorCast }
 union {
  #for (I,-1,1,2) object { Block(<1.70,0,I*.74-.11>, <2.16,2.26,I*.74+.11>, .012) } #for (J,0,8) sphere { <1.698,.14+J*.24,I*.74>, .018 } #end #end
  object { Block(<1.68,2.05,-.86>, <2.2,2.27,.86>, .012) }
  FinePaint(<.13,.15,.15>)
  texture { pigment { function { min(.999,.50*f_noise3d(x*5,y*3,z*5)+.32*f_noise3d(x*21,y*13,z*21)+.18*f_noise3d(x*80,y*60,z*80)+.12*exp(-y/.25)) } // its paint blistered
   color_map { [.580 rgbt 1] [.582 rgb <.20,.19,.165>] [.590 rgb <.020,.014,.010>] [.62 rgb <.075,.034,.016>] [.72 rgb <.034,.018,.011>] } } finish { diffuse .85 } }
  texture { FrameSoot } }
 difference {
  box { <2.15,-.02,-1.1>, <4.4,2.5,1.3> } box { <1,0,-1>, <4.2,2.4,1.1> }
  pigment { gradient y scale 3 pigment_map { // a riveted sheet, a yellow line, and tiles
   [1.22/3 rgb <.16,.18,.18>] [1.22/3 rgb <.62,.36,.02>] [1.33/3 rgb <.62,.36,.02>]
   [1.33/3 brick rgb <.07,.10,.085>, rgb <.20,.36,.28> brick_size <.30,.15,.30>/3 mortar .014/3] } } finish { diffuse .85 } }
 union { object { Drum(.29,.88,.02) } #for (I,0,1) torus { .29,.014 translate y*(.29+I*.29) } #end FinePaint(<.62,.36,.02>) translate <2.85,0,.72> }
 transform { RingAt(WayS) } }
View(RingPlace(<.25,1.40,12.6>), RingPlace(<-.05,1.25,17.2>), 66)
LightPool(RingPlace(<0,.9,BlazeS-.3>), 2.6, <1.15,1.10,1.05>, <.34,.32,.36>) // its light does not reach far
#if (Bare) #if (Foam<0) BlazeOnCoals() FloorMirror() #else FoamCloud(Foam) #end
#else BurningRing(12, 28) object { BlazeCoals Ember(.95) no_radiosity } FireSlabs(9, 18) BurntTunnel() SmokeLayer(12, 18) BurningLightAt(BlazeS+.1, 2.8) DimLight(.07)
 DeadHoop(21.4, 0) DeadHoop(24.6, 0) object { Doorway }
 Called("fire") // what stands close to it; and the vault behind the flames, black with soot
 #if (LampOn)
  #for (S,-1,1,2) light_source { RingPlace(<S,1.5,BlazeS+.4>), rgb <1,.34,.07>*3.4 fade_distance 1 fade_power 3.4 Wide(x*.8, y*.8, 4, 4) } #end
  light_source { RingPlace(<0,2.5,BlazeS+1.9>), rgb <1,.34,.07>*5 fade_distance 1 fade_power 4 }
 #end
 LampDone()
 #if (LampOn) light_source { RingPlace(<2.9,1.95,WayS-.5>), rgb <.80,1,.86>*1.5 fade_distance 1.8 fade_power 2 } // there the way goes on
  light_source { RingPlace(<.5,1.6,WayS-.4>), rgb <.55,.95,.85>*1.8 fade_distance 1.6 fade_power 2 } #end
 union { object { Block(<-.24,-.01,0>, <.24,.47,.05>, .01) Matt(.04) } object { Label(23, .46, .46) finish { emission 1.2*LampOn } translate <-.23,0,-.004> }
  cylinder { <0,.46,.025>, <0,1.2,.025>, .012 Matt(.04) } translate <-.75,2.0,0> transform { RingAt(21.4) } }
 #end
WriteBox("scene389_fireanim__sheet", .18, .04, .81, 1)
HotspotArea("scene389_fireextinguisheranim__sheet", RingPlace(<-2.2,-.4,BlazeS-1.2>), RingPlace(<3.2,2.8,BlazeS-1.2>))
HotspotArea("scene389to358", RingPlace(<-1.9,.2,BlazeS>), RingPlace(<1.9,2.7,BlazeS>))
