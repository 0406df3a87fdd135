#pragma once
#include <vector>

#include "mirel/services/Mirel.h"

namespace Pelto {
class DsText;
}

namespace Mirel {

enum class TextStyleType {
  Unknown,
  H1,
  H2,
  Board,
  BodyCopy,
  BodyCopyQuestions,
  StrongBody,
  StrongAllCaps,
  Button,
  ButtonLc,
  ButtonSmall,
  SmallCopy,
  SmallCopyStrong,
  FootNotes,
  Navigation,
  Title,
  FootAllCaps,
  StrongAllCapsBig,
  SmallCopyBold
};

struct TextStyle {
  TextStyleType StyleType{};
  float FontSize = 18;
  bool AutoSize = false;  // the text shrinks where it has too little room
  bool AllCaps = false, Bold = false;
};

// Text styles by what the text is for. They change the size and weight of a label; its colour stays.
struct TextProperties {
  static constexpr float SmallestSize = 9;  // of texts that shrink

  static const TextProperties& Default();

  void SetStyle(TextStyleType, DsText&) const;  // a type that the list lacks changes nothing

  std::vector<TextStyle> TextStyles;
};

}
