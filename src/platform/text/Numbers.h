#pragma once
#include <charconv>
#include <optional>
#include <string>
#include <string_view>

#include "platform/text/Culture.h"
#include "platform/text/Decimal.h"

namespace Platform {

// Formats: an empty text for the number as it is, "G15" for at most 15 digits, "F2" for two decimals, "N0" for groups
// of thousands, "D3" for at least three digits, or a pattern such as "000" or "###,##0.00".
std::string NumberText(const Decimal&, std::string_view format = {}, const Culture& = Culture::Invariant());

// Writes a number for a small space: "12,345", "1.99M", "2.14B". It is cut, not rounded.
std::string ToDisplayableValue(int, const Culture&, bool showPrefix = true);
// The English ending of an ordinal number: "st" for 1 and 21, "th" for 11.
std::string OrdinalSuffix(int);

// The number must take up the whole text. It has a decimal point in every language.
template <class Number>
std::optional<Number> ReadNumber(std::string_view text) {
  Number number{};
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  if (error != std::errc() || end != text.data() + text.size()) return {};
  return number;
}

}
