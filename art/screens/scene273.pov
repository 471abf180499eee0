/* bake
folder scenes/scene273_assets
scene273
*/
// Screen 273: the lock in the padding of the observation room's door. The game lights its squares.
#include "kit.inc"
#include "observation_door.inc"
View(<ObsLockAt.x-.02,ObsLockAt.y-.01,-.95>, ObsLockAt, 50)
box { <-1.5,.2,-.045>, <2.5,2.6,.01> Padded(ObsFelt) } object { PaddedStuds(<-1,.6,-.044>, <2,2.2,0>) }
object { ObsLock transform ObsLockPlace }
#declare LampColor = <1,.93,.80>; SpotLamp(<-.15,2.35,-1.05>, ObsLockAt, 1.5, 30) #declare LampColor = <.40,.75,.70>; Shine(<1.8,.7,-1.3>, .22, 1.5)
ObsSquares()
