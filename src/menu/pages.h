// The pages of the menu. Each fills a panel; the panel is made anew whenever its page is opened.
#pragma once

namespace menu {

class Panel;

void mainPage(Panel&);
void difficultyPage(Panel&);
void settingsPage(Panel&);
void audioPage(Panel&);
void displayPage(Panel&);
void checkpointsPage(Panel&);  // for testers, behind a code of taps on the audio page

}  // namespace menu
