#include "hints/table.h"

namespace hints {

Rules act2_3() { return {}; }

}  // namespace hints
