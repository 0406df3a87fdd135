#pragma once
#include <filesystem>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server {

struct CluedWord {
  std::u32string Word;             // the typed letters, in capitals
  std::string Shown;               // with its accents
  std::vector<std::string> Clues;  // from the easiest to the trickiest
  bool IsGlue = false;             // a word that players don't enjoy, and that is used only to complete a grid
};

// The words with clues, from the files "clues/3.txt" to "clues/7.txt". "clues/glue.txt" lists the words that are glue.
class ClueBank {
public:
  static constexpr int Shortest = 3, Longest = 7;

  explicit ClueBank(const std::filesystem::path& languageFolder);

  const CluedWord* Find(std::u32string_view word) const;

  std::vector<CluedWord> Words;  // sorted by length, and then by their code points
};

}
