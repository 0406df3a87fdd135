#pragma once
#include <cstdint>
#include <vector>

namespace Platform {

// An Unwanted break would separate a number from its unit, and is used only if there is no other.
enum class LineBreak : std::uint8_t { Never, Unwanted, Welcome };

// Gives one answer for each letter.
void FindLineBreaks(std::u32string_view text, std::vector<LineBreak>&);

}
