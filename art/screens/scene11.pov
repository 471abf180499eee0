/* bake
folder scenes/scene11_assets
scene11
scene11_lugwrench  on scene11  Wrench=1
scene11_rim        on scene11  Rim=1
scene11_pipe1      on scene11  Pipe1=1
scene11_pipe2      on scene11  Pipe2=1
scene11_pipe3      on scene11  Pipe3=1
scene11_pipe4      on scene11  Pipe1=1 Pipe2=1
scene11_pipe5      on scene11  Pipe2=1 Pipe3=1
scene11_pipe6      on scene11  Pipe1=1 Pipe2=1 Pipe3=1
scene11_fan        on scene11  Blades=1
scene11_gear       on scene11  Cog=1
*/
// Screen 11: the machine's platform from above. Paint tells where each of the seven things belongs.
#include "scale.inc"
View(Placed(<0,2.45,-1.0>, MachineAt), Placed(<0,.5,.0>, MachineAt), 60)
ScaleHall()
union { // From near: blued steel under the paint, scored by loads; rivets and brass corners
 box { <-.94,0,-.61>, <.94,.0002,.61> pigment { average pigment_map {
   [1 bozo turbulence 1 octaves 6 scale .3 color_map { [.3 rgb <.030,.045,.056>] [.62 rgb <.065,.085,.098>] [.78 rgb <.10,.05,.025>] }]
   [.5 bozo scale <.25,.003,.003> color_map { [.2 rgb .02] [.9 rgb <.10,.12,.13>] }] } }
  normal { average normal_map { [1 dents .5 scale .07] [1 bumps .06 scale .006] } } finish { specular .05 roughness .02 } }
 object { Scores(<-.9,-.58,0>, <.9,.58,0>, 130, .07, 2) rotate x*90 translate y*.002 }
 object { EdgeWear(1.88, 1.22, 0) rotate x*90 translate y*.002 }
 #for (I,0,16) #for (S,-1,1,2) sphere { <-.8+I*.1,0,S*.607>, .011 texture { FineSteel } } #end #end
 #for (I,0,3) union { Block(<.84,-.04,.6>, <.985,.012,.655>, .006) Block(<.93,-.04,.51>, <.985,.012,.655>, .006) sphere { <.957,.012,.627>, .013 }
  texture { Brass } scale <1-2*mod(I,2),1,1-2*int(I/2)> } #end
 object { Engraving(16, .15, .15) rotate x*90 translate <.33,.003,-.45> }
 translate y*DeckTop transform MachineAt }
union { // on the ground beside it
 object { AnySack(4) rotate y*40 translate <1.42,0,.45> } object { CoiledCable(.2, 0) translate <1.45,0,-.1> }
 object { AnyCrate(.45, .3, .5, 1) rotate y*-10 translate <-1.68,0,.1> } object { Debris(<-1.7,0,-.9>, <1.7,0,1.2>, 160, .07, 3) } transform MachineAt }
#declare LampColor = <1,.78,.48>; Gleam(Placed(<-.7,2,.55>, MachineAt), Placed(<-.05,.5,0>, MachineAt), 1.9, 70)
#declare LampColor = <.4,.68,1>; Shine(Placed(<2,1.4,-.8>, MachineAt), 1.0, 1.6) Dusk(<.05,.07,.1>)
Neglect(.35, .6) LightPool(Placed(<-.1,.5,.05>, MachineAt), .85, <1.35,1.15,.9>, <.62,.72,.9>)
#macro ThingSpot(Name, Thing) HotspotGrown(concat(Name,"_button"), object { Thing transform MachineAt }, .01) #end
ThingSpot("fan", LaidFan)
ThingSpot("lugwrench", LaidWrench)
ThingSpot("gear", LaidGear)
ThingSpot("rim", LaidRim)
#declare PipeArea = array[5] { <-.80,.55,-.16>, <-.74,.55,-.34>, <-.14,.55,-.60>, <.06,.55,-.56>, <-.08,.55,.02> };
#for (I,0,4) #declare PipeArea[I] = Placed(PipeArea[I], MachineAt); #end
HotspotShape("pipe_button", PipeArea)
