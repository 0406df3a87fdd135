#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

namespace Platform {

// Whether a line may end before a letter. Unwanted ends part a number from its unit; they serve where no other does.
enum class LineBreak : std::uint8_t { Never, Unwanted, Welcome };

// One answer for each letter.
void FindLineBreaks(std::u32string_view text, std::vector<LineBreak>&);

}
