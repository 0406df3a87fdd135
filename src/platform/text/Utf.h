#pragma once
#include <string>
#include <string_view>

namespace Platform {

// Every text is UTF-8. What is no valid part of one reads as U+FFFD.

std::u32string ToCodePoints(std::string_view);
std::u16string ToUtf16(std::string_view);
std::string ToUtf8(std::u32string_view);
std::string ToUtf8(std::u16string_view);
std::string ToUtf8(char32_t);

// A text that comes from a file or a server: bad bytes replaced, the byte-order mark dropped.
std::string DecodeUtf8(std::string_view bytes);
bool IsUtf8(std::string_view bytes);

// Limits of servers and stores count UTF-16 units: two for an emoji, one for any other letter.
int Utf16Length(std::string_view);
std::string CutToUtf16(std::string_view, int mostUnits);  // whole characters only

}
