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
  std::u32string Text;      // the typed letters, in capitals
  std::u32string Shown;     // the same letters with their accents
  std::vector<Word> Words;  // the places of its words
};

// The sentences of a language, and the words that a player may think of while solving one.
class Sentences {
public:
  static constexpr std::string_view File = "cryptogram.txt";

  explicit Sentences(const std::filesystem::path& languageFolder);

  std::vector<Sentence> All;
  // The words of all sentences and of the crosswords, by length.
  std::map<int, std::vector<std::u32string>> Vocabulary;
};

}
