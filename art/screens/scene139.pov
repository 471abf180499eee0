/* bake
scene139_closed
scene139_ziptie    on scene139_closed  Ties=1
scene139_open      Drawer=1
scene139_keyboard  on scene139_open  Stored=1
*/
// Screen 139: the drawer that somebody tied to the desk.
#declare VillageGlow = 0;
#include "director.inc"
#include "director_tied.inc"
View(Placed(<.62,1.46,-.98>, DeskAt), Placed(<.35,.635,-.06>, DeskAt), 56)
// From so near one sees that the ties are loops: their inner strands hang slack
#undef Band
#macro Band(Way, N, W, T)
 #local Fine = N*4; #local P = array[3][Fine+1];
 #for (I,0,Fine)
  #local S = I/Fine; #local D = Way(min(1,S+.004))-Way(max(0,S-.004));
  #local Slack = (N>30)*sin(pi*min(1,max(0,S*18-8))); #local Up = vnormalize(vcross(D,<D.z,.0001,-D.x>))*W/2;
  #for (J,0,2) #local P[J][I] = Way(S)+Up*(J-1)*1.45+<0,-.012,.003>*Slack; #end #end
 object { Net(P, 2, Fine) }
#end
#declare ZipTies = union {
 CableTie(-1)
 CableTie(1)
 texture { pigment { rgb <.70,.165,.013> } finish { diffuse .85 specular .45 roughness .04 } } transform DeskAt
}
#declare DryPalm = object { DryPalm no_shadow } // its leaves hang round the lamp
#macro DirectorLamps() // from so near, all of them would bleach the papers
 #declare LampColor = <1,.74,.42>; object { TableLamp(1, .5) transform BankersLamp } Shine(Placed(<-.55,1.3,.25>, DeskAt), .85, .9)
#end
DirectorOffice()
object { FloorShards } object { UnderTheDesk }
union {
 #for (S,0,1)
  object { Block(<.053+S*.61,.622,-.0195>, <.087+S*.61,.668,-.012>, .002) texture { Brass } }
  #for (I,0,1) object { Screw(.0035) translate <.070+S*.61,.629+I*.032,-.0195> } #end
 #end
 #for (S,0,1) Scores(<.055+S*.59,.60,-.0175>, <.105+S*.59,.69,-.0175>, 7, .03, S+2) #end // the drill slipped
 transform DeskAt }
#declare LampColor = <1,.84,.62>; Gleam(Placed(<-.15,1.35,-1.0>, DeskAt), Placed(<.38,.62,-.08>, DeskAt), 1.7, 35)
#declare LampColor = <.36,.62,1>; Shine(Placed(<1.25,.55,-.55>, DeskAt), 1.3, .7) // from the landing
Hotspot("scene139Keyboard", object { StoredThing })
HotspotGrown("scene139Drawer", box { DrawerLo, DrawerHi transform DeskAt }, .01)
HotspotGrown("scene139Ziptie", object { ZipTies }, .012)
