#include "hints/table.h"

namespace hints {

Rules act2_0() { return {}; }

}  // namespace hints
