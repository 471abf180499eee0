#include "hints/table.h"

namespace hints {

Rules act1_2() { return {}; }

}  // namespace hints
