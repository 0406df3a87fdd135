/*
 * Converts between UTF-8, UTF-16 and code points. Next takes one character off the front of a
 * view, and Append writes one. The conversions, checks and counts are loops around these two, so
 * broken input turns into U+FFFD by the same rules throughout.
 */
#include "platform/text/Utf.h"

#include <unicode/utf16.h>
#include <unicode/utf8.h>

namespace Platform {

static char32_t Next(std::string_view& text) {
  // One character needs no more bytes than this, and the limit keeps the length of a huge text
  // from overflowing 32 bits.
  std::int32_t place = 0, length = static_cast<std::int32_t>(std::min<std::size_t>(text.size(), U8_MAX_LENGTH));
  UChar32 letter = 0;
  U8_NEXT_OR_FFFD(text.data(), place, length, letter);
  text.remove_prefix(place);
  return letter;
}

static void Append(std::string& text, char32_t letter) {
  // The macro below doesn't check its input, so surrogates and numbers beyond Unicode are replaced
  // first.
  if (letter > 0x10FFFF || U_IS_SURROGATE(letter)) letter = 0xFFFD;
  char bytes[U8_MAX_LENGTH];
  int length = 0;
  U8_APPEND_UNSAFE(bytes, length, letter);
  text.append(bytes, length);
}

std::u32string ToCodePoints(std::string_view text) {
  std::u32string letters;
  letters.reserve(text.size());
  while (!text.empty()) letters += Next(text);
  return letters;
}

std::u16string ToUtf16(std::string_view text) {
  std::u16string units;
  units.reserve(text.size());
  while (!text.empty()) {
    char32_t letter = Next(text);
    // U+1F600 becomes the two units D83D and DE00.
    if (letter > 0xFFFF) units += U16_LEAD(letter);
    units += letter > 0xFFFF ? U16_TRAIL(letter) : static_cast<char16_t>(letter);
  }
  return units;
}

std::string ToUtf8(std::u32string_view letters) {
  std::string text;
  for (char32_t letter : letters) Append(text, letter);
  return text;
}

std::string ToUtf8(std::u16string_view units) {
  std::string text;
  for (std::size_t place = 0; place < units.size();) {
    char32_t letter = 0;
    // A surrogate without its partner comes out unchanged, and Append replaces it.
    U16_NEXT(units.data(), place, units.size(), letter);
    Append(text, letter);
  }
  return text;
}

std::string ToUtf8(char32_t letter) { return ToUtf8(std::u32string_view(&letter, 1)); }

std::string DecodeUtf8(std::string_view bytes) {
  if (bytes.starts_with("\xEF\xBB\xBF")) bytes.remove_prefix(3);
  return IsUtf8(bytes) ? std::string(bytes) : ToUtf8(ToCodePoints(bytes));
}

bool IsUtf8(std::string_view bytes) {
  while (!bytes.empty()) {
    // Next returns U+FFFD both for broken bytes and for a real U+FFFD in the text. Only the bytes
    // tell them apart.
    bool meant = bytes.starts_with("\xEF\xBF\xBD");
    if (Next(bytes) == 0xFFFD && !meant) return false;
  }
  return true;
}

int Utf16Length(std::string_view text) {
  int units = 0;
  while (!text.empty()) units += U16_LENGTH(Next(text));
  return units;
}

std::string CutToUtf16(std::string_view text, int mostUnits) {
  auto rest = text;
  while (!rest.empty()) {
    // Marks where the next character begins, so the cut falls before it if it doesn't fit. "a" and
    // an emoji cut to two units leave "a".
    auto before = rest;
    mostUnits -= U16_LENGTH(Next(rest));
    if (mostUnits < 0) return std::string(text.substr(0, text.size() - before.size()));
  }
  return std::string(text);
}

}
