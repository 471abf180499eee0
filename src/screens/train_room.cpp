#include "screens/places.h"

namespace game {

std::span<const Place> trainRoom() { return {}; }

}  // namespace game
