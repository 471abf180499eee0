/* bake
scene375
*/
// Screen 375: her bed on the floor. No way leads here.
#include "console_post.inc"
#include "house_slipper.inc"
View(<-.86,1.24,2.52>, <-2.02,.17,4.58>, 62)
// From so near one sees how soft her blanket is: it lies in folds, its head end turned over, and hangs down beside the mattress
#declare ThrownFold = function(x,z) { // round, between narrow valleys
 .058*Crease(x*4.5+z*2.4,z*1.7-x*1.3,4)+.026*Crease(x*8-z*6,z*4.5+x*2,7)+.020*pow(.5+.5*sin(z*24-x*17+8*f_noise3d(x*3,z*3,2)),2)*max(0,2*f_noise3d(x*3.5,z*3.5,9)-.6)
}
#declare BlanketSide = spline { // across: how far, how high
 cubic_spline -.1, <-.1,.110,0> 0, <0,.110,0> .4, <.4,.110,0> .76, <.76,.110,0> .82, <.818,.106,0> .86, <.856,.090,0> .90, <.876,.056,0> .94, <.890,.018,0>
 .97, <.908,.005,0> 1.02, <.950,.003,0> 1.2, <1.13,.003,0>
}
#declare TurnedAt = .72; // of its length
#declare SoftThrown = object {
 #local N = 150; #local M = 120; #local P = array[N+1][M+1];
 #for (J,0,N) #for (I,0,M) #local T = J/N;
   #local U = .02+I/M*(.95+.03*sin(T*17)+.02*sin(T*41)); #local Q = BlanketSide(U); #local Out = vnormalize(vcross(z,BlanketSide(U+.01)-BlanketSide(U-.01)));
   #local Fold = 1.02-.20*U+.025*sin(U*9); #local Over = max(0,T-TurnedAt)*1.25; #local Turn = min(pi,Over/.015);
   #local Along = min(1,T/TurnedAt)*Fold+.015*sin(Turn)-max(0,Over-.047);
   #local Hangs = min(1,max(0,U-.80)*9);
   #local Lift = ThrownFold(U,Along)*(1-.8*Hangs)+Hangs*min(1,max(0,1.01-U)*12)*.030*pow(.5+.5*sin(Along*31+5*f_noise3d(Along*4,1,1)),1.5)
    +(1-cos(Turn))*(.006+.006*exp(-Over*12))*min(1,.15+(1-T)*40)+(Over>.047)*min(1,(Over-.047)*12)*min(1,(1-T)*14)*.5*ThrownFold(U+3,Along*1.3);
   #local Foot = max(0,.07-Along)*(1+.35*sin(U*12)); // there it bends down over the mattress's end
   #local P[J][I] = <Q.x,max(.003,Q.y-.9*Foot),max(.02,Along-.05)-.035*(1-exp(-Foot/.03))>+Out*Lift*(1-8*Foot);
  #end #end
 Net(P, N, M) uv_mapping
 texture {
  pigment {
   average
   pigment_map {
    [2 gradient y color_map {
     [.09 rgb PostBlanket] [.09 rgb <.50,.44,.31>] [.13 rgb <.50,.44,.31>] [.13 rgb PostBlanket] [.16 rgb PostBlanket]
     [.16 rgb <.50,.44,.31>] [.175 rgb <.50,.44,.31>] [.175 rgb PostBlanket] [TurnedAt rgb PostBlanket] [TurnedAt rgb <.30,.19,.10>]
     [.965 rgb <.30,.19,.10>] [.965 rgb PostBlanket*.55] [.969 rgb PostBlanket*.55] [.969 rgb PostBlanket]
    }]
    [1 granite scale .05 color_map { [0 rgb PostBlanket*.5] [1 rgb PostBlanket*1.4] }]
   }
  }
  normal { bumps .25 scale .006 } finish { diffuse .92 }
 }
}
#declare PostBed = union {
 object { PostBed clipped_by { plane { -z, -4.38 } } } // without the blanket as one sees it from afar
 union { object { SoftMattress Ticking(<.36,.35,.29>, <.12,.16,.20>) clipped_by { plane { z, 1.08 } } } object { SoftThrown } translate <-PostHalf+.06,0,3.30> }
}
#declare PostMugs = union { object { PostMugs clipped_by { plane { -z, -4.27 } } }
 object { HouseSlipper(<.30,.20,.11>, .26) rotate y*108 translate <-1.50,0,4.05> }
 object { HouseSlipper(<.30,.20,.11>, .26) rotate y*82 translate <-1.45,0,4.17> }
}
PostHall() PostLamps()
