#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server::Cryptogram {

struct Sentence {
  struct Word {
    int Start = 0, Length = 0;
  };

  std::string Subject;
  std::u32string Text;      // as it is typed, in capitals
  std::u32string Shown;     // as long, but with its accents
  std::vector<Word> Words;  // its runs of letters
};

// The sentences of a language, and the words that a player may think of while solving one.
class Sentences {
public:
  static constexpr std::string_view File = "cryptogram.txt";

  explicit Sentences(const std::filesystem::path& languageFolder);

  std::vector<Sentence> All;
  std::map<int, std::vector<std::u32string>> Vocabulary;  // by length: the sentences' words and the crossword's
};

}
