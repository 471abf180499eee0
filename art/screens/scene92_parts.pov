/* bake
folder scenes/scene92_assets
scene92_valve1  item 400x400
scene92_valve2  item 400x400
scene92_valve3  item 400x400
scene92_valve4  item 400x400
scene92_valve5  item 400x400
scene92_valve6  item 400x400
scene92_valve7  item 400x400
scene92_valve8  item 400x400
scene92_valve9  item 400x400
scene92_valve10  item 400x400
scene92_valve11  item 400x400
scene92_valve12  item 400x400
*/
// The hand wheel of the valves, pointing to each hour, with its shadow.
#include "valve_wheel.inc"
#declare BlotAt = function(x,y) { sqrt(pow(x-.05,2)+pow(y+.08,2)) }
#macro ValveAt(Hour)
 union { object { ValveWheel rotate -z*30*Hour }
  box {
   <-.95,-.95,0>, <.95,.95,.01> no_shadow
   pigment {
    function { max(1-min(1,abs(BlotAt(x,y)-.52)/.15), 1-min(1,max(0,BlotAt(x,y)-.1)/.15)) }
    color_map { [0 rgbt <0,0,0,1>] [1 rgbt <0,0,0,.35>] }
   }
   finish { diffuse 0 }
  }
  }
#end
#declare Item_scene92_valve1 = ValveAt(1)  #declare Turn_scene92_valve1 = 0*x;
#declare Item_scene92_valve2 = ValveAt(2)  #declare Turn_scene92_valve2 = 0*x;
#declare Item_scene92_valve3 = ValveAt(3)  #declare Turn_scene92_valve3 = 0*x;
#declare Item_scene92_valve4 = ValveAt(4)  #declare Turn_scene92_valve4 = 0*x;
#declare Item_scene92_valve5 = ValveAt(5)  #declare Turn_scene92_valve5 = 0*x;
#declare Item_scene92_valve6 = ValveAt(6)  #declare Turn_scene92_valve6 = 0*x;
#declare Item_scene92_valve7 = ValveAt(7)  #declare Turn_scene92_valve7 = 0*x;
#declare Item_scene92_valve8 = ValveAt(8)  #declare Turn_scene92_valve8 = 0*x;
#declare Item_scene92_valve9 = ValveAt(9)  #declare Turn_scene92_valve9 = 0*x;
#declare Item_scene92_valve10 = ValveAt(10)  #declare Turn_scene92_valve10 = 0*x;
#declare Item_scene92_valve11 = ValveAt(11)  #declare Turn_scene92_valve11 = 0*x;
#declare Item_scene92_valve12 = ValveAt(12)  #declare Turn_scene92_valve12 = 0*x;
