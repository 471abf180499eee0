#include "screens/places.h"

namespace game {

std::span<const Place> floodedRooms() { return {}; }

}  // namespace game
