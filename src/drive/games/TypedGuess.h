#pragma once
#include "drive/GamePlayer.h"

namespace Drive {

// Empties the line of a game in which whole words are typed, types the word and presses Enter.
void EnterGuess(Play&, Node& scene, const std::string& word);

// The letters of the keyboard in the player's language, row by row.
std::vector<std::string> KeyboardLetters();

}
