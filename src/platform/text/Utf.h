#pragma once
#include <string>
#include <string_view>

namespace Platform {

// All texts are UTF-8. Invalid bytes are read as U+FFFD.

std::u32string ToCodePoints(std::string_view);
std::u16string ToUtf16(std::string_view);
std::string ToUtf8(std::u32string_view);
std::string ToUtf8(std::u16string_view);
std::string ToUtf8(char32_t);

// Reads a text from a file or a server: replaces invalid bytes and removes the byte-order mark.
std::string DecodeUtf8(std::string_view bytes);
bool IsUtf8(std::string_view bytes);

// The length in UTF-16 units: two for an emoji, one for most letters. Limits of servers and stores count these units.
int Utf16Length(std::string_view);
std::string CutToUtf16(std::string_view, int mostUnits);  // never cuts a character in two

}
