// What is heard all over a place: the room itself, and something that burns or runs near by. Each has its
// channel.
#pragma once

namespace audio {

enum Ambience { roomAmbience = 11, nearAmbience = 12 };
inline constexpr Ambience ambiences[] = {roomAmbience, nearAmbience};

}  // namespace audio
