#include "hints/table.h"

namespace hints {

Rules act2_4() { return {}; }

}  // namespace hints
