#pragma once
#include <filesystem>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server {

struct CluedWord {
  std::u32string Word;             // as it is typed, in capitals
  std::string Shown;               // with its accents
  std::vector<std::string> Clues;  // the easiest first, the trickiest last
  bool IsGlue = false;             // it holds a grid together, but nobody enjoys it
};

// The words of a language that have clues: "clues/3.txt" to "clues/7.txt". "clues/glue.txt" lists those that are glue.
class ClueBank {
public:
  static constexpr int Shortest = 3, Longest = 7;

  explicit ClueBank(const std::filesystem::path& languageFolder);

  const CluedWord* Find(std::u32string_view word) const;

  std::vector<CluedWord> Words;  // the shortest first, then in the order of their code points
};

}
