/*
 * Turns a text into code points that fit one to a tile. The constructor joins letters with their
 * accents before anything counts or indexes them. Upper and Lower then replace code by code, so a
 * word keeps its number of tiles.
 */
#include "platform/text/Letters.h"

#include <unicode/normalizer2.h>
#include <unicode/uchar.h>

#include "platform/text/Culture.h"
#include "platform/text/Utf.h"

namespace Platform {

bool IsLetter(char32_t letter) { return u_isalpha(letter); }
bool IsDigit(char32_t letter) { return u_isdigit(letter); }

// An accent without a letter is dropped, because it can't have a tile of its own.
static std::u32string Composed(const std::u32string& codes) {
  constexpr char32_t firstAccent = 0x300;
  // Codes below U+0300 don't combine with each other, so such words need no normalizing.
  if (std::ranges::none_of(codes, [](char32_t code) { return code >= firstAccent; })) return codes;

  UErrorCode status = U_ZERO_ERROR;
  auto text = icu::UnicodeString::fromUTF32(reinterpret_cast<const UChar32*>(codes.data()), int(codes.size()));
  text = icu::Normalizer2::getNFCInstance(status)->normalize(text, status);

  std::u32string letters;
  for (int place = 0; place < text.length(); place = text.moveIndex32(place, 1)) letters += text.char32At(place);
  // "e" and U+0301 have become one "é" by now. Marks that found no composed letter go, and so do
  // invisible format characters such as joiners.
  std::erase_if(letters, [](char32_t code) { return U_GET_GC_MASK(code) & (U_GC_M_MASK | U_GC_CF_MASK); });
  return letters;
}

Letters::Letters(std::string_view text) : Codes(Composed(ToCodePoints(text))) {}

std::string Letters::ToString() const { return ToUtf8(Codes); }

Letters Letters::Upper(const Culture& culture) const {
  auto upper = *this;
  for (auto& letter : upper) letter = culture.Upper(letter);
  return upper;
}

Letters Letters::Lower(const Culture& culture) const {
  auto lower = *this;
  for (auto& letter : lower) letter = culture.Lower(letter);
  return lower;
}

}
