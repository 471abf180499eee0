// The mouth of the mountain, the car before it; footprints lead to the one lamp that burns. Lit: whether it does.
#include "mountain.inc"
#ifndef (Lit) #declare Lit = 1; #end
View(<-2.1,1.9,-21.5>, <.9,3.1,0>, 61.93)
Valley() StuckCar(0) Firs() Evening() SignalLamp()
#if (Lit) Lantern() #end
