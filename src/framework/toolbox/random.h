// Chance that repeats: after the same seed, or none, all draws come in the same order.
#pragma once

#include <iterator>
#include <optional>
#include <random>
#include <string>

#include "framework/system.h"

namespace pendrel {

class Random : public System {
  public:
    explicit Random(std::mt19937& ofTheStage) : System("random"), ofTheStage(ofTheStage) {}

    // Seeds these draws and the stage's own; without a value, from the clock.
    void seed(std::optional<unsigned> value = {});
    int inRange(int from, int to);  // both ends included, in either order
    int inRange(int to) { return inRange(0, to); }
    bool coinFlip() { return inRange(1); }
    // A place in a list or a table; its end when it is empty.
    template <class List>
    auto fromList(List& list) {
        const int count = int(std::size(list));
        return std::next(std::begin(list), count ? inRange(1, count) - 1 : 0);
    }

    struct Letters {
        bool includeSymbols = false, includeNumbers = false, includeLowercase = false,
             includeUppercase = false, includeSpaces = false;
        bool beginWithALetter = false;   // one more, in front
        bool excludeDuplicates = false;  // may leave fewer
    };
    std::string string(int length);  // of anything that can be printed
    std::string string(int length, const Letters& letters);

  private:
    // Marsaglia's multiply-with-carry.
    struct Generator {
        using result_type = std::uint32_t;
        static constexpr result_type min() { return 0; }
        static constexpr result_type max() { return ~result_type(0); }
        result_type operator()() {
            state = 4294957665u * (state & max()) + (state >> 32);
            return result_type(state);
        }
        std::uint64_t state;
    };
    static Generator seeded(unsigned seed);
    std::string draw(int length, const std::string& letters);

    std::mt19937& ofTheStage;
    Generator generator = seeded(0);
};

}  // namespace pendrel
