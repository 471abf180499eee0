#include "hints/table.h"

namespace hints {

Rules act1_1() { return {}; }

}  // namespace hints
