// What is in the laboratory's one flask, wherever it stands.
#pragma once

#include "game_screen/screen.h"

namespace game {

struct FlaskContents {
    std::string_view word;  // pictures end in it: scene199_flask_red
    Item item;              // what the flask is called in the bag
};

FlaskContents flaskContents(const Screen& s);
bool readyToBoil(const Screen& s);  // sugar is not seen in the liquid
bool flaskBoils(const Screen& s);   // over the burner

}  // namespace game
