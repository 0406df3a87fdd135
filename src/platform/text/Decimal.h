#pragma once
#include <concepts>
#include <string>

namespace Platform {

// A number as it is written down: 0.Digits × 10^Point. Made of a float or a double it has the fewest digits that read
// back as the same number.
class Decimal {
public:
  Decimal(std::integral auto number) : Decimal(std::to_string(number)) {}
  Decimal(double);
  Decimal(float);

  // The middle is rounded away from zero.
  Decimal WithDecimals(int most) const;
  Decimal WithDigits(int most) const { return WithDecimals(most - Point); }

  std::string Whole() const;     // empty below 1
  std::string Fraction() const;  // without trailing zeros

  bool Negative = false;
  std::string Digits;  // no zeros at either end; empty for 0
  int Point = 0;
  std::string NotANumber;  // what to write in place of digits

private:
  explicit Decimal(std::string written);
  void Trim();
};

}
