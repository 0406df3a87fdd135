#pragma once
#include "server/content/Answers.h"

namespace Server::Permuto {

bool CanForm(Letters word, Letters wheel);

// The letters of a word, and the answers that they form.
struct Wheel {
  Answer Whole;                // it takes every letter
  std::vector<Answer> Others;  // enough for a board
};

// No two wheels have the same letters.
struct Wheels {
  static constexpr int RegularWords = 8, HardWords = 10;  // on a full board

  explicit Wheels(const std::filesystem::path& languageFolder);

  std::vector<Wheel> Regular;  // six letters, common words
  std::vector<Wheel> Hard;     // seven letters; rare words too, and none of three letters
};

}
