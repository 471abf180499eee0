#include "screens/places.h"

namespace game {

std::span<const Place> truck() { return {}; }

}  // namespace game
