/*
 * Takes a number apart into decimal digits, so that rounding works on the digits people see and
 * not on a binary fraction. The public constructors write the number as text, which the private
 * one splits into sign, digits and point. Trim then brings the fields to one form, which
 * WithDecimals, Whole and Fraction rely on.
 */
#include "platform/text/Decimal.h"

#include <charconv>

namespace Platform {

template <std::floating_point Number>
static std::string Scientific(Number number) {
  char text[32];
  return {text, std::to_chars(text, text + sizeof text, number, std::chars_format::scientific).ptr};
}

Decimal::Decimal(double number) : Decimal(Scientific(number)) {}
Decimal::Decimal(float number) : Decimal(Scientific(number)) {}

Decimal::Decimal(std::string written) {
  Negative = written.starts_with('-');
  if (Negative) written.erase(0, 1);
  if (written.starts_with("nan")) NotANumber = "NaN";
  if (written.starts_with("inf")) NotANumber = Negative ? "-Infinity" : "Infinity";
  if (!NotANumber.empty()) return;

  auto exponent = written.find('e');
  // 12.5 arrives as "1.25e+01": the point stands after one digit and the exponent adds 1, so
  // Digits becomes "125" and Point 2.
  Digits = written.substr(0, exponent);
  Point = int(std::min(Digits.find('.'), Digits.size()));
  if (exponent != written.npos) Point += std::stoi(written.substr(exponent + 1));
  std::erase(Digits, '.');
  Trim();
}

void Decimal::Trim() {
  Digits.erase(Digits.find_last_not_of('0') + 1);
  auto zeros = std::min(Digits.find_first_not_of('0'), Digits.size());
  Digits.erase(0, zeros);
  Point = Digits.empty() ? 0 : Point - int(zeros);
  // -0.001 rounded to two decimals is 0, and must not be shown as "-0".
  Negative = Negative && !Digits.empty();
}

Decimal Decimal::WithDecimals(int most) const {
  int kept = Point + most;
  if (kept >= int(Digits.size())) return *this;

  auto rounded = *this;
  rounded.Digits = kept < 0 ? "" : "0" + Digits.substr(0, kept);  // the zero in front has room for a carry
  rounded.Point++;
  // 9.96 with one decimal: "099" is kept and the 6 rounds it up. The nines fall away, the zero
  // becomes 1, and Point 2 makes it 10.
  if (kept >= 0 && Digits[kept] >= '5') {
    auto place = rounded.Digits.find_last_not_of('9');
    rounded.Digits[place]++;
    rounded.Digits.erase(place + 1);
  }
  rounded.Trim();
  return rounded;
}

std::string Decimal::Whole() const {
  auto whole = Digits.substr(0, std::max(Point, 0));
  whole.resize(std::max(Point, 0), '0');
  return whole;
}

std::string Decimal::Fraction() const {
  if (Point >= int(Digits.size())) return {};
  return Point < 0 ? std::string(-Point, '0') + Digits : Digits.substr(Point);
}

}
