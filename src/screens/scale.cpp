#include "screens/places.h"

namespace game {

std::span<const Place> scale() { return {}; }

}  // namespace game
