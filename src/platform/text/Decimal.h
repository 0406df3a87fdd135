#pragma once
#include <concepts>
#include <string>

namespace Platform {

// The number is 0.Digits × 10^Point. A float or double gets the fewest digits that read back as the same number.
class Decimal {
public:
  Decimal(std::integral auto number) : Decimal(std::to_string(number)) {}
  Decimal(double);
  Decimal(float);

  // Halves are rounded away from zero.
  Decimal WithDecimals(int most) const;
  Decimal WithDigits(int most) const { return WithDecimals(most - Point); }

  std::string Whole() const;     // empty below 1
  std::string Fraction() const;  // without zeros at the end

  bool Negative = false;
  std::string Digits;  // no zeros at either end; empty for the number 0
  int Point = 0;
  std::string NotANumber;  // the text for infinity and for values that are no number

private:
  explicit Decimal(std::string written);
  void Trim();
};

}
