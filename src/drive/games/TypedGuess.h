#pragma once
#include "drive/GamePlayer.h"

namespace Drive {

// For games in which whole words are typed: empties the line, types the word and presses Enter.
void EnterGuess(Play&, Node& scene, const std::string& word);

std::vector<std::string> KeyboardLetters();

}
