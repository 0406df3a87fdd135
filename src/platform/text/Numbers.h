#pragma once
#include <charconv>
#include <optional>
#include <string>
#include <string_view>

#include "platform/text/Culture.h"
#include "platform/text/Decimal.h"

namespace Platform {

// Formats: nothing for the number as it is, "G15" for at most 15 digits, "F2" for decimals, "N0" for groups, "D3" for
// least digits, or a picture such as "000" or "###,##0.00".
std::string NumberText(const Decimal&, std::string_view format = {}, const Culture& = Culture::Invariant());

// A number in a small space: "12,345", "1.99M", "2.14B". It is cut, not rounded.
std::string ToDisplayableValue(int, const Culture&, bool showPrefix = true);
// "st" for 1 and 21, "th" for 11, as English has it.
std::string OrdinalSuffix(int);

// The whole text as a number, with a point in every language; nothing when it is none.
template <class Number>
std::optional<Number> ReadNumber(std::string_view text) {
  Number number{};
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  if (error != std::errc() || end != text.data() + text.size()) return {};
  return number;
}

}
