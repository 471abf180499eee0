#include "hints/table.h"

namespace hints {

Rules act2_2() { return {}; }

}  // namespace hints
