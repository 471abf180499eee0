// Fixed points of the story, to which a tester can jump.
#pragma once

#include <string_view>
#include <vector>

#include "memory/data.h"
#include "stage/device.h"

namespace pendrel {

struct Change {
    std::string_view value;
    std::vector<SaveKey> keys;
};

struct Checkpoint {
    std::string_view id, label, scene;
    std::vector<Change> reached;  // what the way there has opened, the same for several points
    std::vector<Change> own;
    std::vector<std::string_view> items;  // in the order of the bar
};

// In the order of the story; the id begins with the act, "act1_2_".
const std::vector<Checkpoint>& checkpoints();

// A new game that has already come this far. An unknown id gives the beginning of the first screen.
void loadCheckpoint(Data& data, const stage::Device& device, std::string_view id);

}  // namespace pendrel
