#include "screens/places.h"

namespace game {

std::span<const Place> platform() { return {}; }

}  // namespace game
