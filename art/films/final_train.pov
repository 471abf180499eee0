// The train that did not come, comes: from the platform, out of its tunnel to the two buffers, and opens its door.
// Time: seconds, from -8 to 0, when it touches them. Open: its door, 0 to 1. Nobody drives it, but it is full.
#include "final_station.inc"
#include "final_engine.inc"
View(<.98,1.36,7.9>, <-2.30,.74,2.6>, 56)

object { Station } object { Buffers } Signal(1)
#for (I,0,1) light_source { <-.5,3.7,-1.2+I*4.6>, rgb <1,.72,.42>*.52 fade_distance 2.4 fade_power 2 #if (!I) shadowless #end } #end
light_source { <3.4,2.4,3.5>, rgb <.12,.24,.40> fade_distance 3 fade_power 2 shadowless }

// --- Who comes with it ---
#include "echo.inc"
#include "film_people.inc"
#declare ShadeSkin = ShadeStuff(<.36,.20,.13>, 0)
ShadeFaces(<.40,.23,.15>, <.030,.016,.010>)
#declare Trousers = ShadeStuff(.020, .2)
#macro Rider(Who, C, P, Turn) // in a coat of this colour
 #local Coat = ShadeStuff(C, .3) #declare ShadeCloth = texture { gradient y texture_map { [.165 Trousers] [.17 Coat] } scale 2 }
 object { Shade(Who) rotate y*Turn translate P }
#end
#declare Riders = union {
 EchoStands() HandsHang() Rider(5, <.030,.024,.022>, <.25,.03,-4.55>, -65)
 #declare Was = Joints() #declare HandR = <.17,1.06,-.46>; #declare AlongR = <0,.12,-1>; #declare PalmR = y; #declare Splay = .5; ShadeMoves(Was, Open) // come in
 Rider(2, <.085,.050,.026>, <.92,.03,-3.62>, -70)
 EchoSits() HandsHang() Rider(2, <.16,.045,.035>, <.95,.08,-6.30>, 190) Rider(0, <.05,.07,.09>, <.95,.08,-7.50>, 170) Rider(2, <.10,.08,.04>, <.55,.08,-8.70>, 180)
}

#declare Thrower = difference { // throws the train's shadow in its place, in a tenth of the time
 box { <-1.36,-1.2,-TrainLong>, <1.36,1.80,-.6> }
 box { <-1.34,.02,-99>, <1.34,1.78,-1.1> }
 #for (I,0,4) box { <0,.88,Panes[I]-PaneHalf(I)>, <2,1.66,Panes[I]+PaneHalf(I)> } #end
 box { <0,.02,DoorZ-DoorHalf*(Open+.01)>, <2,1.77,DoorZ+DoorHalf*(Open+.01)> }
 #for (S,-1,1,2) box { <0,.70,-.19>, <2,1.70,.19> translate z*(DoorZ+S*DoorHalf/2) } #end
 no_image no_reflection
}
union { object { Train no_shadow } object { Thrower } object { Riders } translate <PitX,0,Front> }
#for (I,0,1) light_source { <PitX+.1,1.74,Front-2.95-I*3.9>, rgb <1,.58,.25>*(7+7*Open*(I=0)) fade_distance 1.1 fade_power 2 } #end

// --- What its lamps throw ahead, and the dust in it ---
#declare Lit = 1-.35*Open;
light_source { <PitX,.05,Front+.3>, rgb <1,.76,.44>*9*Lit spotlight point_at <PitX,-.35,Front+3> radius 18 falloff 62 tightness 2 fade_distance 1.6 fade_power 2 }
light_source { <PitX+.6,.5,7.6>, rgb <1,.72,.42>*.5*exp(-max(0,2-Front)*.5) fade_distance 2 fade_power 2 shadowless } // thrown back by the end of the line
LampBeams(<PitX,0,Front>, 0, Lit)
