/* bake
scene72_normal
scene72_scraped        Scraped=1
*/
// Screen 72: the wall over the breakfast table, plastered by somebody in a hurry. Below hides the code of the maintenance door.
#include "kitchenette_near.inc"
// Put on with a steel trowel: every stroke lies flat over those before it, drags fine lines along and leaves a ridge at its side
#declare Trowelled = function(x,y) { .0045+.003*f_noise3d(x*6,y*6,4) }
#local S = seed(14);
#macro Stroked(I)
 #local A = radians(select(mod(I,3)-1,28,-24,62)+34*(rand(S)-.5)); #local CosA = cos(A); #local SinA = sin(A); #local CX = .66*(rand(S)-.5); #local CY = .54*(rand(S)-.5);
 #local Long = .07+.09*rand(S); #local Wide2 = .030+.022*rand(S); #local Bent = 1.6*(rand(S)-.3); #local Up = .0040+.0035*rand(S); #local Tilt = .0034*(rand(S)-.5);
 #local Along = function(x,y) { (x-CX)*CosA+(y-CY)*SinA } #local Across = function(x,y) { (y-CY)*CosA-(x-CX)*SinA-Bent*pow(Along(x,y),2)+.002*sin(x*31+y*17+I) }
 #local Stroke = function(x,y) { Upto(Wide2-abs(Across(x,y)),.0035)*Upto(Long-abs(Along(x,y))+.03*(f_noise3d(Across(x,y)*70,I,2)-.5),.02) }
 #local Below = function(x,y) { Trowelled(x,y) }
 #undef Trowelled
 #declare Trowelled = function(x,y) { Below(x,y)*(1-Stroke(x,y))+Stroke(x,y)*(Up+Tilt*Across(x,y)/Wide2+.0016*Bump(Across(x,y)-Wide2+.004,.0028)+.0007*f_noise3d(Across(x,y)*420,Along(x,y)*9,I)) }
#end
#for (I,1,36) Stroked(I) #end
#undef PlasterRelief #undef ScrapedRelief
#declare PlasterRelief = function(x,y) { min(1,max(0,Within(x,y,.345,.285)*26))*(Trowelled(x,y)-.0025*Upto(f_noise3d(x*95,y*95,8)-.80,.06)) }
#declare ScrapedRelief = function(x,y) { PlasterRelief(x,y)*(Within(x,y,.272,.186)-.30*pow(x*y/.0506,2)<0) }
#declare TrowelledPlaster = texture { pigment { average pigment_map { [2 bozo turbulence 1 octaves 5 scale .20 color_map { [.25 rgb <.42,.39,.33>] [.45 rgb <.62,.585,.51>] [.85 rgb <.70,.67,.59>] }] [1 granite scale <.05,.02,.05> color_map { [0 rgb <.50,.47,.41>] [1 rgb <.70,.67,.59>] }] } } finish { diffuse .9 specular .10 roughness .08 } }
#declare PlasterPatch = union {
 object { #if (Scraped) Relief(ScrapedRelief, <-.42,-.36,0>, <.42,.36,0>, .022, .0020) #else Relief(PlasterRelief, <-.42,-.36,0>, <.42,.36,0>, .022, .0020) #end texture { TrowelledPlaster } }
 #if (Scraped) LostPlaster(.64, .43) object { Decal("scratched_code.svg", .43, .215) translate -z*.0005 } object { SpannerBadge(.064) scale <1,1,.3> translate <-.157,.03,-.001> pigment { rgb <.80,.72,.55> } } #end
 #for (I,0,46) #local A = rand(S)*2*pi; #local Off = 1+.32*pow(rand(S),2); sphere { 0, .0016+.0042*pow(rand(S),3) scale <1,1.2,.5> translate <.36*Off*cos(A),.30*Off*sin(A)-.02,0> texture { TrowelledPlaster } } #end // what spattered
 translate (PatchLow+PatchHigh)/2 }
View(<-.36,1.30,1.55>, <-.48,1.15,3.2>, 50)
Neglect(.5, .5) LightPool(<-.34,1.3,3.2>, .62, <1.1,1.03,.92>, <.66,.70,.80>)
KitchenetteNear()
#if (Scraped) // the scraper left a burr round the hole, which slopes down to the bricks
 #declare Inwards = function(x,y) { Within(x,y,.272,.186)-.30*pow(x*y/.0506,2) } // 0 where ScrapedRelief ends
 #declare Burr = function(x,y) { (PlasterRelief(x,y)+.0025*min(1,max(0,(Inwards(x,y)+.05)/.04))-.001)*min(1,max(0,(.085-Inwards(x,y))/.065)) }
 object { Relief(Burr, <-.34,-.27,0>, <.34,.27,0>, .022, .0020) texture { TrowelledPlaster } translate (PatchLow+PatchHigh)/2 }
#end
#declare LampColor = <1,.86,.66>; Shine(<.22,1.82,2.86>, .62, .6) // grazes the plaster
HotspotArea("scene72Wall", PatchLow-<.03,.03,.01>, PatchHigh+<.03,.03,0>)
HotspotGrown("scene72Pot", object { CoffeePot rotate y*200 translate <-.63,.745,3.05> }, .005)
