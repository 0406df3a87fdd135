#pragma once
#include "pelto/json/FormOf.h"

// Include this in headers of classes that hold single characters or lists of them.
namespace Pelto {

class CharacterForm final : public JsonForm {
public:
  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;
};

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
