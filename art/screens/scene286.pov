/* bake
scene286        twin
scene286_dial1  twin on scene286  Needle=-1
scene286_dial2  twin on scene286  Needle=1
*/
// Screen 286: the counter on the lid of a barrel, which makes it race. Its bung was being opened when something came out.
#include "waste.inc"
#include "waste_near.inc"
#include "geiger_rubbed.inc"
#ifndef (Needle) #declare Needle = 0; #end
#declare LidAt = transform { translate y*.863 transform HotBarrelAt }
#declare CounterAt = transform { scale 1.12 rotate y*-10 translate <-.065,.004,-.03> transform LidAt }
View(Placed(<.07,.235,-.66>, LidAt), Placed(<.015,.078,0>, LidAt), 54)
WasteHall() WasteBarrels() object { HotLid transform LidAt }
union {
 GeigerCounter(5*abs(Needle), Needle) object { GeigerFinery clipped_by { box { <-1,-1,-.0442>, <1,1,-.0375> inverse } } } object { RubbedEdges }
 transform CounterAt
}
#if (!Far) // a pale light that only the oil shows
 union {
  #for (I,0,1)
   disc {
    0, z, 1 pigment { function { pow(max(0,1-x*x-y*y),2) } color_map { [0 rgbt 1] [1 rgb 1] } } finish { diffuse 0 emission <3.0,2.8,2.4> }
    scale Chosen(array[2] {<.042,.0075,1>,<.013,.0040,1>}, I) rotate z*6 translate Chosen(array[2] {<.112,.335,.84>,<.088,.36,.59>}, I)
   }
  #end
  no_image no_shadow no_radiosity transform LidAt
 }
#end
#declare LampColor = TorchWhite; Gleam(Placed(<-.22,.62,-.58>, LidAt), Placed(<0,.04,-.03>, LidAt), 1.7, 30)
Gleam(<-1.6,1.9,10.6>, <-3.4,.8,11.3>, .22, 40) NightFill(<-3.0,1.7,11.9>, 5, .9)
#if (LampOn) // not so cold that yellow turns green in it
 light_source {
  Placed(<.7,.45,.45>, LidAt), rgb <.22,.19,.34> spotlight point_at Placed(<0,0,0>, LidAt) radius 6 falloff 30
  Wide(x*.1, y*.1, 3, 3) fade_distance .95 fade_power 2
 }
 light_source { EyeAt, rgb <.085,.075,.10> shadowless fade_distance 1 fade_power 2 }
#end
Neglect(.4, .3) Focus(.2, 1.3) LightPool(Placed(<0,.05,0>, LidAt), .6, <1.1,1.05,1>, <.94,.74,.60>)
