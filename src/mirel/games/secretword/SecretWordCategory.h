#pragma once
#include <map>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::SecretWord {

struct SecretWordValidWord {
  std::string N, W;  // to compare with, and to show
};
BOOST_DESCRIBE_STRUCT(SecretWordValidWord, (), (N, W))

struct SecretWordPalavrasAlternativasList {
  std::map<std::string, std::string> PalavrasAlternativas;  // to the word of the list that each stands for
};
BOOST_DESCRIBE_STRUCT(SecretWordPalavrasAlternativasList, (), (PalavrasAlternativas))

// The words that a secret word is hidden among. Their order is how near they are to each other.
struct SecretWordCategory {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SecretWord.SecretWordCategory";

  Guid Id = Guid::Random();
  std::vector<SecretWordValidWord> Words;
  SecretWordPalavrasAlternativasList PalvrasAlternativas;

  static constexpr WireName WireNames[] = {{"Words", "_w"}};
};
BOOST_DESCRIBE_STRUCT(SecretWordCategory, (), (Id, Words, PalvrasAlternativas))

}
