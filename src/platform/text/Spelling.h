#pragma once
#include <string_view>

#include "platform/text/Letters.h"

namespace Platform {

// How the words of a language are written on tiles, and typed on a keyboard without accents.
class Spelling {
public:
  explicit Spelling(std::string_view language);

  // Returns small letters with their accents, one for each tile: "Été" becomes "été", but "Bär" becomes "baer".
  Letters OnTiles(std::string_view text) const;
  // Returns the same letters as they are on the keys: "ete". Spanish keeps its ñ, Turkish its ç and ö.
  Letters Typed(std::string_view text) const;

  bool HasKey(char32_t smallLetter) const;
  bool CanType(const Letters& typed) const;  // true if the keyboard has a key for each letter

  const Platform::Culture& Culture;

private:
  std::u32string keys_;
  bool spellsOutUmlauts_;
};

}
