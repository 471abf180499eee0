#include "screens/places.h"

namespace game {

std::span<const Place> corridor() { return {}; }

}  // namespace game
