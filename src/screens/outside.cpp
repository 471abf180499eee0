#include "screens/places.h"

namespace game {

std::span<const Place> outside() { return {}; }

}  // namespace game
