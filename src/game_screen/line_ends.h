#pragma once

#include <string>

namespace game {

// The text in lines of about equal length that end between words; or after a pause, when one lies no further
// from the right place than this share of the text.
std::string inLines(const std::string& text, int lines, double pause);

}  // namespace game
