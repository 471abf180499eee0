/* bake
scene72_normal
scene72_scraped        Scraped=1
*/
// Screen 72: the wall over the breakfast table, plastered by somebody in a hurry. Below hides the code of the maintenance door.
#include "kitchenette_near.inc"
#include "plaster_near.inc"
View(<-.36,1.30,1.55>, <-.48,1.15,3.2>, 50)
Neglect(.5, .5) LightPool(<-.30,1.36,3.2>, .55, <1.1,1.03,.92>, <.42,.46,.58>)
// Curl(A, W, L, R): the wet plaster tore the wallpaper. From the patch's rim at angle A a shred W wide and L long rolls back, round R, and shows its pale back
#macro Curl(A, W, L, R)
 #local C = <cos(radians(A)),sin(radians(A)),0>; #local Along = <-C.y,C.x,0>; #local D = .60; #local NU = 24; #local NV = 24;
 #while (Broken(C.x*D,C.y*D)<0 & D>.2) #local D = D-.004; #end
 mesh2 {
  vertex_vectors {
   (NU+1)*(NV+1)
   #for (J,0,NV)
    #for (I,0,NU)
     #local U = I/NU*2-1; #local Far2 = (.55+.45*f_noise3d(I*.31,A,2))*(1-.55*U*U)+.16*(f_noise3d(I*.9,A,7)-.5); // how far it tore here
     #local V = J/NV*Far2; #local Turn = V*L/R; #local Round = R*(1-.10*Turn/pi);
     , C*(D+.020+.012*sin(I*.4+A)*(1-J/NV)-Round*sin(Turn))-z*(.0010+.010*min(1,V*4)+Round*(1-cos(Turn)))+Along*W*(.5*U+.22*V*sin(A))
    #end
   #end
  }
  face_indices { 2*NU*NV #for (J,0,NV-1) #for (I,0,NU-1) #local K = J*(NU+1)+I; , <K,K+1,K+NU+1>, <K+1,K+NU+2,K+NU+1> #end #end }
  texture { pigment { rgb Lemon*.9 } finish { diffuse .85 } }
  interior_texture { pigment { bozo turbulence 1 scale .03 color_map { [.2 rgb <.46,.39,.25>] [.8 rgb <.62,.56,.41>] } } finish { diffuse .9 } }
  translate (PatchLow+PatchHigh)/2
 }
#end
// Its water left a brown rim on the paper
#declare Tide = function(x,y) { .93-sqrt(pow((x+.02)/.40,2)+pow((y+.26)/.27,2))+.42*(f_noise3d(x*7,y*7,3)-.5)+.12*(f_noise3d(x*26,y*26,5)-.5) }
#declare PendantAt = <.06,2.42,2.84>; // the room's light comes grazing down the wall
KitchenetteNear()
Curl(27, .15, .085, .021) Curl(64, .10, .060, .016) Curl(121, .17, .095, .024) Curl(166, .09, .055, .015) Curl(207, .14, .080, .020) Curl(318, .17, .090, .023)
polygon {
 5, <-.55,-.62>, <.55,-.62>, <.55,.1>, <-.55,.1>, <-.55,-.62>
 pigment { function { min(.99,.34*Upto(Tide(x,y),.10)+.50*Bump(Tide(x,y),.022)+.22*Bump(Tide(x,y)-.16,.015)) } color_map { [0 rgbt <.13,.065,.015,1>] [1 rgbt <.13,.065,.015,0>] } }
 no_shadow no_radiosity #if (Far) no_image #end translate (PatchLow+PatchHigh)/2-z*.0012
}
// What fell lies on the table
union {
 object { Sprinkled(.36, 2600, .0022, 3) } object { Sprinkled(.36, 240, .0075, 4) scale <1,.7,1> } object { Sprinkled(.14, 60, .013, 5) scale <1,.55,1> translate <.13,0,-.05> }
 scale <1,1,.32> translate <-.36,.7455,3.07> texture { PalePlaster }
}
#if (Scraped) // the scraper left a burr round the hole, which slopes down to the bricks
 #declare Burr = function(x,y) { (PlasterRelief(x,y)+.0025*min(1,max(0,(Covered(x,y)+.05)/.04))-.001)*min(1,max(0,(.085-Covered(x,y))/.065)) }
 object { Relief(Burr, <-.34,-.27,0>, <.34,.27,0>, .022, PlasterGrain) texture { PatchPlaster } translate (PatchLow+PatchHigh)/2 }
#end
#declare LampColor = <1,.86,.66>; Shine(PendantAt, .7, 1.2)
HotspotArea("scene72Wall", PatchLow-<.03,.03,.01>, PatchHigh+<.03,.03,0>)
HotspotGrown("scene72Pot", object { CoffeePot rotate y*200 translate <-.63,.745,3.05> }, .005)
HotspotGrown("scene72Bowl", sphere { TableAt+<.22,.81,.52>, .065 }, .005)
