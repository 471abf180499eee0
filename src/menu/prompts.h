// What the menu asks the player.
#pragma once

namespace menu {

class Menu;

void askToReset(Menu& menu);
// After the first finished game with thanks, and always with the question for a rating.
void thankForPlaying(Menu& menu);

}  // namespace menu
