#pragma once
#include <expected>
#include <map>
#include <span>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Puzzle {

struct WordDictionaryWord {
  static constexpr WireName WireNames[] = {{"Word", "W"}, {"NormalizedWord", "N"}};
  std::string Word;            // as it is shown
  std::string NormalizedWord;  // as games compare it
};
BOOST_DESCRIBE_STRUCT(WordDictionaryWord, (), (Word, NormalizedWord))

// The words that count in a language.
struct WordDictionary {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.WordDictionary";

  // A header "#;language;version", then a line "shown;normalized" for each word. A text without words is malformed.
  static std::expected<WordDictionary, std::string> Parse(std::string_view text);
  static std::optional<int> VersionOf(std::string_view text);  // reads the header only

  void AddWord(WordDictionaryWord);
  // By the number of letters of the normalized form, in the order of the file.
  std::span<const WordDictionaryWord> GetValidDictionaryWordsBySize(int wordSize) const;
  std::vector<std::string> GetValidWordsBySize(int wordSize) const;  // normalized; an error if there are none

  Guid Id;
  std::string LanguageCode;
  int CurrentVersion = 0;
  std::map<int, std::vector<WordDictionaryWord>> ValidWordsBySize;
};
BOOST_DESCRIBE_STRUCT(WordDictionary, (), (Id, LanguageCode, CurrentVersion, ValidWordsBySize))

}
