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
  bool AutoSize = false;  // the text becomes smaller if there is too little room
  bool AllCaps = false, Bold = false;
};

// A style changes the size and the weight of a text, but not its colour.
struct TextProperties {
  static constexpr float SmallestSize = 9;

  static const TextProperties& Default();

  void SetStyle(TextStyleType, DsText&) const;  // does nothing if the list lacks the type

  std::vector<TextStyle> TextStyles;
};

}
