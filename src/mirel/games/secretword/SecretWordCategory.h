#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "wire/TextMap.h"

namespace Mirel::SecretWord {

struct SecretWordValidWord {
  std::string N, W;  // to compare with, and to show
};
BOOST_DESCRIBE_STRUCT(SecretWordValidWord, (), (N, W))

// Other forms of the words, which are accepted too.
struct SecretWordPalavrasAlternativasList {
  std::string GetPalavraChaveIfExists(const std::string& form) const;     // the form's word, or else `form`
  std::vector<std::string> GetAlternativas(std::string_view word) const;  // its forms

  Wire::TextMap PalavrasAlternativas;  // from each form to its word in the list
};
BOOST_DESCRIBE_STRUCT(SecretWordPalavrasAlternativasList, (), (PalavrasAlternativas))

// The words that a secret word is hidden among. Their order is how near they are to each other.
struct SecretWordCategory {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SecretWord.SecretWordCategory";

  int IndexOf(std::string_view normalized) const;  // -1 if it isn't in the list
  // The same, also for the other forms of a word.
  int Find(const std::string& text) const;
  // The word or form that is most like the text and begins like it; the text itself if none is similar enough. Of
  // equally similar ones the earliest wins, and `preferred` comes before all.
  std::string Corrected(const std::string& text, const std::string& preferred, double minSimilarity) const;

  Guid Id = Guid::Random();
  std::vector<SecretWordValidWord> Words;
  SecretWordPalavrasAlternativasList PalvrasAlternativas;
  static constexpr WireName WireNames[] = {{"Words", "_w"}};
};
BOOST_DESCRIBE_STRUCT(SecretWordCategory, (), (Id, Words, PalvrasAlternativas))

// Of two normalised texts. False if one of them is empty.
bool StartsWithSameLetter(std::string_view, std::string_view);

}
