/*
 * Declares a label whose look is described by a preset and an optional ink, and which can take
 * over an ink from its surroundings. The design is stored apart from the label's resolved style,
 * so it can be applied again.
 */
#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "platform/ui/Label.h"

namespace Pelto {

struct TextDesign {
  DsTextComponent Style = "plain";
  std::optional<DsColorComponent> Ink;  // default: the style's colour

  DsColorComponent Color() const { return Ink ? *Ink : Style.ComponentParameters().Color; }
  bool operator==(const TextDesign&) const = default;
};

class DsText : public Label, public DsBase {
public:
  explicit DsText(DsTextComponent = "plain", std::string text = {});

  const TextDesign& Design() const { return design_; }
  void SetDesign(TextDesign);

  void SetTextPreset(DsTextComponent);
  // The resolved colour, including inherited ink and fading. `Design().Color()` knows nothing of
  // either.
  Platform::Color Color() const { return Style().Color; }
  void SetColor(DsColorComponent);
  void SetTextAlignmentOptions(Alignment);

  void UpdateDesign() override;
  void InheritInk(const DsColorComponent&) override;

private:
  TextDesign design_;
  // Kept outside `design_`, so SetDesign doesn't erase it.
  std::optional<DsColorComponent> inheritedInk_;
};

}
