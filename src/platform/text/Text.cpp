/*
 * Compares and hashes texts by UTF-16 units, so a character beyond U+FFFF counts as two. Blankness
 * is tested by code point, and an empty text is blank.
 */
#include "platform/text/Text.h"

#include <unicode/uchar.h>

#include "platform/text/Utf.h"

namespace Platform {

bool IsBlank(std::string_view text) {
  return std::ranges::all_of(ToCodePoints(text), [](char32_t letter) { return u_isUWhiteSpace(letter); });
}

int EditDistance(std::string_view first, std::string_view second) {
  auto a = ToUtf16(first), b = ToUtf16(second);
  std::vector<int> row(b.size() + 1);
  std::iota(row.begin(), row.end(), 0);

  for (std::size_t i = 0; i < a.size(); i++) {
    // One row is enough: row[j] is the distance to the first j units of b. The diagonal keeps the
    // value of the previous row that is about to be overwritten.
    int diagonal = row[0]++;
    for (std::size_t j = 0; j < b.size(); j++) {
      int changed = diagonal + (a[i] != b[j]);
      diagonal = row[j + 1];
      row[j + 1] = std::min({changed, diagonal + 1, row[j] + 1});
    }
  }
  return row.back();
}

std::int32_t StableHash(std::string_view text) {
  std::uint32_t halves[] = {5381, 5381};
  int half = 0;
  for (char16_t unit : ToUtf16(text)) {
    if (unit == 0) break;
    // Units go to the two halves in turn. Unsigned numbers wrap on overflow, which keeps the
    // result defined.
    halves[half] = (halves[half] * 33) ^ unit;
    half = 1 - half;
  }
  return static_cast<std::int32_t>(halves[0] + halves[1] * 1566083941);
}

}
