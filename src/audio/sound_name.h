// The name of a sound, written as text where it is heard: play("trunk_open"). A mistyped one does not
// compile.
#pragma once

#include <algorithm>
#include <string_view>

#include NAMES  // those that this source file names, out of sounds.h; see tools/names

namespace audio {

class SoundName {
  public:
    consteval SoundName(const char* text) : text(text) {  // NOLINT: meant to be implicit
        if (std::ranges::count(names::sounds, this->text) == 0) throw "no such sound";
    }
    constexpr std::string_view name() const { return text; }
    friend bool operator==(SoundName a, SoundName b) { return a.text == b.text; }

  private:
    std::string_view text;
};

}  // namespace audio
