#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/design/DsComponents.h"
#include "platform/object/Component.h"

namespace Mirel {

enum class ColorName {
  Yolk,
  Wood,
  Ice,
  Black,
  Palha,  // Portuguese for straw
  Snow,
  Fog,
  DarkGrass,
  Stroke,
  Grass,
  Sand,
  Sunset,
  Tan,
  White,
  SearchFrenchRaspberry,
  SearchSafetyOrange,
  SearchPhilippineYellow,
  SearchDarkLemonLime,
  SearchBlueMunsell,
  SearchPersianBlue,
  SearchDeepLilac,
  SearchBrilliantRose,
  Fire,
  GrayC2,
  Gray7A,
  White600,
  GrayD9
};

// The colours of the design system, by the names of paints.
struct DSColor {
  struct ColorData {
    ColorName Name;
    DsColorComponent Color = Platform::Color::White;
  };

  static const DSColor& Default();

  const DsColorComponent& GetColor(ColorName) const;  // throws if the list lacks the name

  std::vector<ColorData> ColorDatas;
};

class DSColorView : public Component {
public:
  void SetColor(ColorName);
};

}
