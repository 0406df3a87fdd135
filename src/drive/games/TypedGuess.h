#pragma once
#include "drive/GamePlayer.h"

namespace Drive {

// For games in which whole words are typed: empties the line, types the word and presses Enter.
void EnterGuess(Play&, Node& scene, const std::string& word);

// Returns the letters of the keyboard in the player's language, row by row.
std::vector<std::string> KeyboardLetters();

}
