/*
 * Measures the contrast between ink and face for the enabled looks of the button presets, in four
 * themes. It must reach 4.5, which WCAG asks for text of normal size. The theme is set first,
 * because the colours are looked up for the current one.
 */
#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsControl.h"
#include "pelto/design/DsImageSolid.h"

namespace Pelto {

namespace {

double Luminance(const Color& color) {
  auto light = [](double part) { return part <= 0.04045 ? part / 12.92 : std::pow((part + 0.055) / 1.055, 2.4); };
  return 0.2126 * light(color.R) + 0.7152 * light(color.G) + 0.0722 * light(color.B);
}

double Contrast(const Color& a, const Color& b) {
  // The 0.05 on both sides keeps black from dividing by zero: white on black gives 1.05 / 0.05 =
  // 21.
  auto [dark, bright] = std::minmax({Luminance(a), Luminance(b)});  // the list makes it copy the numbers
  return (bright + 0.05) / (dark + 0.05);
}

}

TEST(Contrast, EveryButtonCanBeReadInEveryTheme) {
  using enum SelectionState;
  DesignSystemManager design{ASSETS "/design"};
  for (auto theme :
       {ColorModes::DefaultMode, ColorModes::DarkMode, ColorModes::HighContrast, ColorModes::DarkHighContrast}) {
    design.SetOverride(theme);
    for (auto& preset : ButtonPresets())
      for (auto& look : preset.States) {
        if (look.State == Disabled || preset.PresetName == "Disabled" || look.Ink.empty()) continue;
        auto face = DsImageSolid(look.Solid).Color();
        // A button with a clear face shows what lies behind it, here taken to be a card.
        if (face.A == 0) face = DsColorComponent("card").GetColor();
        EXPECT_GE(Contrast(DsColorComponent(look.Ink).GetColor(), face), 4.5)
            << preset.PresetName << " in theme " << int(theme);
      }
  }
}

}
