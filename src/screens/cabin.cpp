#include "screens/places.h"

namespace game {

std::span<const Place> cabin() { return {}; }

}  // namespace game
