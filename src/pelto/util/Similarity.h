#pragma once
#include "platform/text/Text.h"
#include "platform/text/Utf.h"

namespace Pelto {

// Returns a number between 0, for texts that have nothing in common, and 1, for equal texts.
inline double Similarity(std::string_view source, std::string_view target) {
  int longest = std::max(Platform::Utf16Length(source), Platform::Utf16Length(target));
  return longest == 0 ? 1 : 1 - double(Platform::EditDistance(source, target)) / longest;
}

}
