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
  std::string Word;            // with its accents, for the player
  std::string NormalizedWord;  // the form in which games compare words
};
BOOST_DESCRIBE_STRUCT(WordDictionaryWord, (), (Word, NormalizedWord))

struct WordDictionary {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.WordDictionary";

  // Reads a header "#;language;version", and then a line "shown;normalized" for each word.
  static std::expected<WordDictionary, std::string> Parse(std::string_view text);
  static std::optional<int> VersionOf(std::string_view text);  // reads the header only

  void AddWord(WordDictionaryWord);
  // Returns the words whose normalized form has `wordSize` letters, in the order of the file.
  std::span<const WordDictionaryWord> GetValidDictionaryWordsBySize(int wordSize) const;
  // The normalized forms; throws an exception if there are none.
  std::vector<std::string> GetValidWordsBySize(int wordSize) const;

  Guid Id;
  std::string LanguageCode;
  int CurrentVersion = 0;
  std::map<int, std::vector<WordDictionaryWord>> ValidWordsBySize;
};
BOOST_DESCRIBE_STRUCT(WordDictionary, (), (Id, LanguageCode, CurrentVersion, ValidWordsBySize))

}
