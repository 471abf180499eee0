// The cavern.
#include "hints/table.h"

namespace hints {

// The unlocked door of section 1 wins over everything else here, so the hints about cabin, broom
// and sweeping end with it.
Rules act2_0() {
    // One area still "dirty" is enough to ask for sweeping; the stripes come up once neither is.
    return {
        {!is("section1door", "locked"),
         say("The door of section 1 is unlocked. Time to see what's behind it")},
        {is("act2_0_cabinseen", "no"), lookAround()},
        {is("broom", "no"), say("There's a broom in the cabin with the telephones")},
        {is("area1broom", "dirty") || is("area2broom", "dirty"), sweepGround},
        {otherwise, say("The stripes on the ground might have something to do with the door of section 1")},
    };
}

}  // namespace hints
