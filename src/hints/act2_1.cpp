#include "hints/table.h"

namespace hints {

Rules act2_1() { return {}; }

}  // namespace hints
