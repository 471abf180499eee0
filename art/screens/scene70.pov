/* bake
scene70
scene70_boxopen        on scene70  BoxOpen=1
scene70_faucethandlebox  on scene70_boxopen  InBox=1
scene70_scraped        on scene70  Scraped=1
scene70_faucethandle   on scene70  Handle=1
scene70_draweropen     on scene70  SinkOpen=1
scene70_pipe           on scene70_draweropen  Trap=1
scene70_water          on scene70_draweropen  Spilt=1
scene70_key            on scene70_water  DrainKey=2
scene70_light1         on scene70  lamp lamp  *.3
*/
// Screen 70: the kitchenette. The colour box (71), the plastered wall (72), the sink (73).
#include "kitchenette_near.inc"
#declare PlasterGrain = .0036;
#include "plaster_near.inc"
View(<1.22,1.47,.12>, <1.22,1.12,3.2>, 74)
Neglect(.5, .9) LightPool(<1.2,1.4,2.9>, 1.9, <1.08,1.03,.94>, <.62,.68,.80>) AirGlow(<1.25,1.98,1.75>, .4, Warm*.12)
// Finer rock behind the window than others need, and none of the coarse through the wall
#declare Window = union {
 object {
  Window clipped_by {
   union {
    box { <NicheLow.x,NicheLow.y,3.192>, <NicheHigh.x,NicheHigh.y,4> }
    #for (I,0,3) // between the bars
     box { <NicheLow.x+.36*mod(I,2),select(I-2,1.37,1.685),3.165>, <NicheLow.x+.335+.365*mod(I,2),select(I-2,1.655,NicheHigh.y),4> }
    #end
    box { <NicheLow.x-.2,NicheHigh.y+.051,3.15>, <NicheHigh.x+.2,NicheHigh.y+.3,4> }
    box { <NicheLow.x-.2,NicheLow.y-.3,3.15>, <NicheHigh.x+.2,NicheLow.y-.056,4> }
    box { <NicheLow.x-.2,NicheLow.y-.2,3.241>, <NicheHigh.x+.2,NicheHigh.y+.2,4> }
    inverse
   }
  }
 }
 mesh2 {
  #local N = 160;
  vertex_vectors {
   (N+1)*(N+1)
   #for (J,0,N)
    #for (I,0,N)
     #local U = .9*I/N; #local V = .88*J/N;
     , <NicheLow.x-.1+U, NicheLow.y-.1+V, 3.37-.13*f_noise3d(U*5,V*6,2)-.045*f_noise3d(U*14,V*17,8)-.012*f_noise3d(U*42,V*48,5)>
    #end
   #end
  }
  face_indices { 2*N*N #for (J,0,N-1) #for (I,0,N-1) #local K = J*(N+1)+I; , <K,K+1,K+N+1>, <K+1,K+N+2,K+N+1> #end #end }
  texture { Rock }
 }
}
KitchenetteNear()
Hotspot("scene70Cabinet1", object { Cupboard1 })
Hotspot("scene70Cabinet2", object { Cupboard2 })
Hotspot("scene70Cabinet3", object { Cupboard3 })
HotspotGrown("scene70to71", object { ColourCase transform BoxAt }, .005)
HotspotArea("scene70to72", PatchLow-<.02,.02,.01>, PatchHigh+<.02,.02,0>)
Hotspot("scene70to73", union { object { SinkCase } object { Sink } object { Tap } })
LidPlaces("scene70", BoxAt)
Hotspot("scene70Fridge", object { Fridge })
HotspotArea("scene70Drawers", <2.03,.11,2.58>, <2.63,.85,2.60>)
