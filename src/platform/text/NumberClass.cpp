/*
 * Sorts numbers by size for short display. Negative numbers fall into None, so ToDisplayableValue
 * passes the absolute value and adds the sign itself.
 */
#include "platform/text/NumberClass.h"

namespace Platform {

NumberClass GetNumberClass(std::int64_t number) {
  if (number >= 1'000'000'000) return NumberClass::Billions;
  if (number >= 1'000'000) return NumberClass::Millions;
  return number >= 1000 ? NumberClass::Thousands : NumberClass::None;
}

bool HasDecimalPart(int value, NumberClass shownIn) {
  if (shownIn < NumberClass::Millions) return false;
  int unit = shownIn == NumberClass::Billions ? 1'000'000'000 : 1'000'000;
  return value % unit > unit / 100;
}

}
