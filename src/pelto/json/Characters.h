#pragma once
#include "pelto/json/FormOf.h"

// Include this in headers of classes that hold single characters or lists of them.
namespace Pelto {

// Stores a character as a text of one character.
class CharacterForm final : public JsonForm {
public:
  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;
};

// Stores characters as a list of such texts.
class CharactersForm final : public JsonForm {
public:
  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;
};

template <>
inline constexpr CharacterForm FormOf<char32_t>{};
template <>
inline constexpr CharactersForm FormOf<std::u32string>{};

}
