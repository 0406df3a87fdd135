#pragma once
#include <cstdint>

namespace Platform {

enum class NumberClass { None, Thousands, Millions, Billions };

NumberClass GetNumberClass(std::int64_t);
// True if a number that is shown in millions or billions has decimals other than 0.
bool HasDecimalPart(int, NumberClass);

}
