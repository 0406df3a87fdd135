/*
 * Writes numbers as text by a format. NumberText returns infinity and NaN unformatted, then
 * chooses between General, a Picture made from a letter format, and Drawn, which reads a pattern.
 * All three end in Picture::Draw, where rounding, padding, grouping and the culture's marks are
 * applied in one place.
 */
#include "platform/text/Numbers.h"

#include "platform/text/Format.h"
#include "platform/text/NumberClass.h"
#include "platform/text/Scanner.h"

namespace Platform {

namespace {

// A number format: the digits on each side of the point, and whether the whole part is grouped.
struct Picture {
  int LeastWhole = 1, LeastFraction = 0, MostFraction = 0;
  bool Grouped = false;

  std::string Draw(const Decimal& exact, const Culture& culture) const {
    auto number = exact.WithDecimals(MostFraction);
    auto whole = number.Whole(), fraction = number.Fraction();
    // Whole is empty below 1, so the usual LeastWhole of 1 gives "0.5", while the pattern "#.0"
    // gives ".5".
    whole.insert(0, std::max(0, LeastWhole - int(whole.size())), '0');
    fraction.resize(std::max(int(fraction.size()), LeastFraction), '0');

    // Goes from right to left, so that a mark doesn't shift the places still to come: "1234567"
    // gets one at 4, then at 1. At 0 it stops, or "123" would begin with a mark.
    for (int place = int(whole.size()) - 3; Grouped && place > 0; place -= 3) whole.insert(place, culture.GroupMark);
    return (number.Negative ? "-" : "") + whole + (fraction.empty() ? "" : culture.DecimalMark + fraction);
  }
};

std::string General(const Decimal& number, const Culture& culture) {
  constexpr Picture exact{.MostFraction = 400};
  // 0.00001 has Point -4 and is written out; 0.000001 has Point -5 and becomes "1E-06".
  if (number.Point > -5 && number.Point <= 20) return exact.Draw(number, culture);

  auto front = number;
  front.Point = 1;
  return fmt::format("{}E{:+03}", exact.Draw(front, culture), number.Point - 1);
}

// Fills a format such as "###,##0.00 km". The text around the digits stays as it is.
std::string Drawn(const Decimal& number, std::string_view format, const Culture& culture) {
  // Without any 0 or #, first is the size and end is 0. The piece between them is then empty and
  // is refused below.
  auto first = std::min(format.find_first_of("0#"), format.size()), end = format.find_last_of("0#") + 1;
  std::string whole(format.substr(first, end - first)), fraction;
  if (whole.empty() || whole.find_first_not_of("0#,.") != whole.npos) {
    throw FormatError("'{}' is no format for a number.", format);
  }
  if (auto point = whole.find('.'); point != whole.npos) {
    fraction = whole.substr(point + 1);
    whole.erase(point);
  }

  Picture picture{.Grouped = std::erase(whole, ',') > 0};
  // Digits from the first 0 on are required. "###,##0.0#" leaves "#####0" and "0#": at least one
  // whole digit, at least one decimal and at most two.
  picture.LeastWhole = int(whole.size() - std::min(whole.find('0'), whole.size()));
  picture.LeastFraction = int(fraction.find_last_of('0') + 1);
  picture.MostFraction = int(fraction.size());
  return fmt::format("{}{}{}", format.substr(0, first), picture.Draw(number, culture), format.substr(end));
}

}

std::string NumberText(const Decimal& number, std::string_view format, const Culture& culture) {
  if (!number.NotANumber.empty()) return number.NotANumber;
  if (format.empty()) return General(number, culture);

  Scanner text(format.substr(1));
  auto digits = text.Number(1, 2);
  // A pattern such as "000" also gets past this check, as its tail is a number; the default case
  // below sends it to Drawn.
  if (!text.Done()) return Drawn(number, format, culture);

  int decimals = digits.value_or(2);
  switch (format[0]) {
    case 'G': return General(digits ? number.WithDigits(*digits) : number, culture);
    case 'D': return Picture{.LeastWhole = digits.value_or(1)}.Draw(number, culture);
    case 'F': return Picture{1, decimals, decimals}.Draw(number, culture);
    case 'N': return Picture{1, decimals, decimals, true}.Draw(number, culture);
    default: return Drawn(number, format, culture);
  }
}

std::string ToDisplayableValue(int value, const Culture& culture, bool showPrefix) {
  // The absolute value of the smallest int doesn't fit in an int.
  std::int64_t size = std::abs(std::int64_t(value));
  auto prefix = value < 0 && showPrefix ? "-" : "";
  auto sizeClass = GetNumberClass(size);
  if (sizeClass < NumberClass::Millions) return prefix + NumberText(size, "###,##0", culture);

  bool billions = sizeClass == NumberClass::Billions;
  // The division cuts before any rounding can happen: 1,999,999 gives 199, and moving the point by
  // two makes it "1.99M".
  Decimal hundredths = size / (billions ? 10'000'000 : 10'000);
  hundredths.Point -= 2;
  return prefix + NumberText(hundredths, "##0.00", culture) + (billions ? "B" : "M");
}

std::string OrdinalSuffix(int number) {
  constexpr const char* suffixes[] = {"th", "st", "nd", "rd"};
  int last = number % 10;
  // 11, 12 and 13 take "th", and so does 111: its tens digit is 1.
  bool teen = number / 10 % 10 == 1;
  return !teen && last > 0 && last <= 3 ? suffixes[last] : "th";
}

}
