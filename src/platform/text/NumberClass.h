#pragma once
#include <cstdint>

namespace Platform {

// The unit in which a number is shown where there is little room.
enum class NumberClass { None, Thousands, Millions, Billions };

NumberClass GetNumberClass(std::int64_t);
// Whether a number shown in millions or billions has more than two zeros behind its point.
bool HasDecimalPart(int, NumberClass);

}
