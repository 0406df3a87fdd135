/*
 * Defines the stored form of a language's word list, with its version.
 */
#pragma once
#include <map>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Puzzle {

struct WordDictionaryWord {
  std::string Word, NormalizedWord;
};
// Both structs need their fields listed for Boost.Describe; a field left out is invisible to code
// that relies on the description.
BOOST_DESCRIBE_STRUCT(WordDictionaryWord, (), (Word, NormalizedWord))

// The words that count in a language.
struct WordDictionary {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.WordDictionary";

  Guid Id;
  std::string LanguageCode;
  int CurrentVersion = 0;
  std::map<int, std::vector<WordDictionaryWord>> ValidWordsBySize;
};
BOOST_DESCRIBE_STRUCT(WordDictionary, (), (Id, LanguageCode, CurrentVersion, ValidWordsBySize))

}
