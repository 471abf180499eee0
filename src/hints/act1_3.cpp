#include "hints/table.h"

namespace hints {

Rules act1_3() { return {}; }

}  // namespace hints
