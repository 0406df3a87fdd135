#pragma once
#include "server/content/Answers.h"

namespace Server::Permuto {

bool CanForm(Letters word, Letters wheel);

// The letters that a player can use, and the answers that can be made of them.
struct Wheel {
  Answer Whole;                // the word that uses all letters
  std::vector<Answer> Others;  // at least enough words to fill a board
};

// No two wheels have the same letters.
struct Wheels {
  static constexpr int RegularWords = 8, HardWords = 10;  // how many words a full board has

  explicit Wheels(const std::filesystem::path& languageFolder);

  std::vector<Wheel> Regular;  // wheels with six letters and common words
  std::vector<Wheel> Hard;     // wheels with seven letters; they have rare words, but none of three letters
};

}
