/* bake
scene286        twin
scene286_dial1  twin on scene286  Needle=-1
scene286_dial2  twin on scene286  Needle=1
*/
// Screen 286: the counter on the lid of a barrel, which makes it race. Its bung was being opened when something came out.
#include "waste.inc"
#include "waste_near.inc"
#ifndef (Needle) #declare Needle = 0; #end
#declare LidAt = transform { translate y*.863 transform HotBarrelAt }
#declare CounterAt = transform { scale 1.12 rotate y*-10 translate <-.065,.004,-.03> transform LidAt }
View(Placed(<.07,.235,-.66>, LidAt), Placed(<.015,.078,0>, LidAt), 54)
WasteHall() WasteBarrels() object { HotLid transform LidAt }
union { GeigerCounter(5*abs(Needle), Needle) object { GeigerFinery } transform CounterAt }
#declare LampColor = TorchWhite; Gleam(Placed(<-.22,.62,-.58>, LidAt), Placed(<0,.04,-.03>, LidAt), 1.7, 30)
Gleam(<-1.6,1.9,10.6>, <-3.4,.8,11.3>, .22, 40) NightFill(<-3.0,1.7,11.9>, 5, .9)
ColdGleam(Placed(<.7,.45,.45>, LidAt), Placed(<0,0,0>, LidAt), .55, 30)
NightFill(EyeAt, .7, 1)
Neglect(.4, .3) Focus(.2, 1.3) LightPool(Placed(<0,.05,0>, LidAt), .6, <1.1,1.05,1>, <.55,.68,.9>)
