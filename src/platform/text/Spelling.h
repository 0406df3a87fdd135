#pragma once
#include <string>
#include <string_view>

#include "platform/text/Letters.h"

namespace Platform {

// How the words of a language go onto tiles, and how they are typed on a keyboard that has no accents. Whatever is no
// letter stays as it is.
class Spelling {
public:
  explicit Spelling(std::string_view language);

  // One letter for each tile, in small letters and with its accent: "Été" is "été", but "Bär" is "baer".
  Letters OnTiles(std::string_view text) const;
  // The same letters as their keys bear them: "ete". Spanish keeps its ñ, Turkish its ç and ö.
  Letters Typed(std::string_view text) const;

  bool HasKey(char32_t smallLetter) const;
  bool CanType(const Letters& typed) const;  // it has a key for each of them

  const Platform::Culture& Culture;

private:
  std::u32string keys_;
  bool spellsOutUmlauts_;
};

}
