/* bake
folder scenes/scene195_assets
scene195
*/
// Close-up 195: the calculator on the store's desk. Its digits and pressed keys are placed in ui/scene195.svg, for this eye.
#include "chemical_store.inc"
#macro OnCalculator(P) Placed(P/1000, CalculatorAt) #end
View(OnCalculator(<0,-300,-950>), OnCalculator(<0,0,-14>), 21)
Neglect(.3, .12) LightPool(OnCalculator(<15,10,-20>), .15, <1.2,1.12,1>, <.5,.65,.75>)

object { StoreDesk } object { DeskThings } object { CalculatorThing }
#declare LampColor = <1,.76,.48>; Shine(OnCalculator(<330,200,-260>), 1.9, .5)
#declare LampColor = <.5,.85,.9>; Shine(OnCalculator(<-350,50,-260>), .7, .5)
