/*
 * Stores a word as code points instead of UTF-8 bytes, so that Count, the index and the iterators
 * all work in tiles. Text is composed once, on construction; later changes through the index, the
 * iterators or Codes are taken as they are.
 */
#pragma once
#include <compare>
#include <string>
#include <string_view>

#include "platform/text/Printable.h"

namespace Platform {

class Culture;

bool IsLetter(char32_t);
bool IsDigit(char32_t);  // digits of all scripts

// A word as tiles show it: one visible character on each tile.
class Letters {
public:
  Letters() = default;
  Letters(std::string_view);
  Letters(const char* text) : Letters(std::string_view(text)) {}
  Letters(const std::string& text) : Letters(std::string_view(text)) {}
  // Doesn't join or drop accents, unlike the constructors from text.
  explicit Letters(std::u32string codes) : Codes(std::move(codes)) {}

  std::string ToString() const;
  Letters Upper(const Culture&) const;
  Letters Lower(const Culture&) const;

  int Count() const { return static_cast<int>(Codes.size()); }
  bool Empty() const { return Codes.empty(); }
  char32_t operator[](int place) const { return Codes[place]; }
  char32_t& operator[](int place) { return Codes[place]; }

  auto begin() const { return Codes.begin(); }
  auto end() const { return Codes.end(); }
  auto begin() { return Codes.begin(); }
  auto end() { return Codes.end(); }
  // Orders by code point, which is not the order of a dictionary; Culture::Compare has that.
  auto operator<=>(const Letters&) const = default;

  std::u32string Codes;
};

}

// Hashes the same field that == compares, so equal words find each other in unordered containers.
template <>
struct std::hash<Platform::Letters> {
  std::size_t operator()(const Platform::Letters& word) const noexcept {
    return std::hash<std::u32string>()(word.Codes);
  }
};
