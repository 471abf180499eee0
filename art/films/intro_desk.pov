// A desk at night. Part 0: the whole of it, 1 the map from above, 2 the pencil, 3 a photograph among papers.
#include "functions.inc"
#include "kit.inc"
#include "intro_valley.inc"
#ifndef (Part) #declare Part = 0; #end
#switch (Part)
 #case (0) View(<.10,.52,-.62>, <.03,.0,.0>, 61.93) #break
 #case (1) View(<.005,.20,.005>, <.005,0,.0051>, 61.93) #break
 #case (2) View(<0,.20,0>, <0,0,.0001>, 61.93) #break
 #case (3) View(<.83,.34,-.03>, <.83,0,.02>, 61.93) #break
#end
// The map: .54 x .378 m for 1800 x 1260 m. Contours every 14 m, of even width on steep and gentle slopes
#declare MapY = function(x,z) { (MountainY(x,z)+46*f_noise3d(x*.0042+2,4,z*.0042)+14*f_noise3d(x*.013,1,z*.013))/14 }
#declare Steep = function(x,z) { .0001+sqrt(pow(MapY(x+2,z)-MapY(x-2,z),2)+pow(MapY(x,z+2)-MapY(x,z-2),2))/4 }
#declare Contour = function(x,z) { abs(MapY(x,z)-floor(MapY(x,z)+.5))/Steep(x,z) } // metres from the nearest line
#declare MapPaper = texture { pigment { function { min(1,Contour((x-.5)*1800,z*1260-260)/4.6) }
  pigment_map {
   [.35 rgb <.30,.15,.07>] [.6 function {
    min(1,max(0,MapY((x-.5)*1800,z*1260-260)/10))
   } color_map { [0 rgb <.42,.47,.30>] [.3 rgb <.52,.50,.34>] [.55 rgb <.62,.53,.36>] [1 rgb <.74,.70,.60>] }]
  }
  }
  finish { diffuse .85 }
  }
#declare Map = union {
 box { 0, <1,.0012,1> texture { MapPaper } } object { Drawing("intro_map.svg", 1, 1) rotate x*90 translate y*.0016 }
 scale <.54,1,.378> translate <-.27,0,-.18> rotate -y*4 }
#macro Flat(File, W, H, Turn, At) object { Drawing(File, W, H) translate <-W/2,-H/2,0> rotate x*90 rotate y*Turn translate At } #end
#declare DeskPencil = union { // its point at the origin, lying away along x
 cone { 0, .0004, x*.005, .0012 pigment { rgb <.30,.03,.02> } } cone { x*.005, .0012, x*.02, .0037 texture { pigment { rgb <.55,.38,.22> } } }
 #for (I,0,5) box { <.0185,-.0036,-.00215>, <.17,0,.00215> rotate x*I*60 Plastic(<.42,.045,.03>) } #end cylinder { x*.17, x*.18, .004 texture { Brass } } }
#declare Mug = union {
 difference { object { Drum(.042, .095, .005) } cylinder { y*.01, y*.2, .037 } }
 torus { .025,.005 rotate x*90 scale <1,1.2,1> translate <.046,.048,0> }
 Plastic(<.10,.17,.19>)
}

#if (Part=2)
 object { DeskPencil rotate z*32 rotate y*38 } light_source { <-.4,.5,.3>, rgb <1,.72,.42>*1.2 } light_source { <.3,.6,-.3>, rgb <.1,.13,.2> shadowless }
#else
 Boards(<-1.1,-.04,-.6>, <1.5,0,.75>, .17, z)
 object { Map } 
 #declare WoodTint = 1;
 Flat("intro_letter.svg", .17, .238, 13, <.36,.004,-.10>) Flat("intro_letter.svg", .17, .238, -8, <.345,.002,-.09>)
 Flat("intro_photo.svg", .075, .094, -16, <-.33,.003,-.15>)
 object { Mug rotate y*-40 translate <.31,0,.16> }
 cylinder {
  <.31,.07,.16>, <.31,.078,.16>, .037
  pigment { rgb <.04,.018,.008> }
  finish { specular .6 roughness .01 reflection .08 }
 }
 #if (Part=0) object { DeskPencil rotate z*1.2 rotate y*-24 translate <.09,.006,-.13> } #end
 object { Block(<-.62,0,.02>, <-.40,.035,.33>, .004) Cloth(<.12,.05,.04>) rotate y*6 }
 object { Block(<-.60,.035,.05>, <-.41,.06,.31>, .004) Cloth(<.05,.08,.10>) rotate y*3 }
 // papers further to the right
 Flat("intro_notes_section.svg", .22, .28, 21, <.74,.002,.07>)
 Flat("intro_notes_ring.svg", .22, .28, -13, <.95,.004,.03>)
 Flat("intro_photo.svg", .098, .1225, -6, <.83,.0075,.015>)
 union {
  torus { .004,.0006 }
  cylinder { <-.004,0,0>, <-.004,0,.028>, .0006 }
  cylinder { <.004,0,0>, <.004,0,.024>, .0006 }
  texture { Polished } rotate -y*6 translate <.80,.010,.062>
 }
 #declare LampColor = <1,.66,.34>;
 #if (Part=3)
  light_source {
   <.60,.42,.26>, rgb LampColor*1.5 fade_distance .36 fade_power 2 area_light x*.05, z*.05, 3,
    3 adaptive 0 spotlight point_at <.83,0,.01> radius 13 falloff 34
  }
 #else
 light_source {
  <-.25,.50,.27>, rgb LampColor*1.9 fade_distance .42 fade_power 2 area_light x*.06, z*.06, 3,
   3 adaptive 0 spotlight point_at <.0,0,.0> radius 24 falloff 58
 }
 #end
 light_source { <2,1.8,-2>, rgb <.035,.055,.10> } // the window
#end
