#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "wire/TextMap.h"

namespace Mirel::SecretWord {

struct SecretWordValidWord {
  std::string N, W;  // for comparing, and for showing
};
BOOST_DESCRIBE_STRUCT(SecretWordValidWord, (), (N, W))

// Other forms of the words, which are accepted as guesses too.
struct SecretWordPalavrasAlternativasList {
  // Returns the word of this form, or `form` itself if there is none.
  std::string GetPalavraChaveIfExists(const std::string& form) const;
  std::vector<std::string> GetAlternativas(std::string_view word) const;

  Wire::TextMap PalavrasAlternativas;  // the words of the list, by their other forms
};
BOOST_DESCRIBE_STRUCT(SecretWordPalavrasAlternativasList, (), (PalavrasAlternativas))

// One word of this list is the secret one. The distance between two words is their distance in this list.
struct SecretWordCategory {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SecretWord.SecretWordCategory";

  int IndexOf(std::string_view normalized) const;  // returns -1 if the list lacks the word
  // Like IndexOf, but also finds other forms of a word.
  int Find(const std::string& text) const;
  // Returns the most similar word or form with the same first letter, or the text itself. `preferred` wins a tie.
  std::string Corrected(const std::string& text, const std::string& preferred, double minSimilarity) const;

  Guid Id = Guid::Random();
  std::vector<SecretWordValidWord> Words;
  SecretWordPalavrasAlternativasList PalvrasAlternativas;
  static constexpr WireName WireNames[] = {{"Words", "_w"}};
};
BOOST_DESCRIBE_STRUCT(SecretWordCategory, (), (Id, Words, PalvrasAlternativas))

// Compares two normalised texts. Returns false if one of them is empty.
bool StartsWithSameLetter(std::string_view, std::string_view);

}
