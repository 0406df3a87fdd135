#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "pelto/design/DsComponents.h"
#include "platform/ui/Label.h"

namespace Pelto {

// A text in one of the program's styles, and in that style's colour unless it is given another.
class DsText : public Label, public DsBase {
public:
  explicit DsText(DsTextComponent = "plain", std::string text = {});

  const DsTextComponent& GetDsTextComponent() const { return Preset; }
  DsColorComponent GetDsColorComponent() const;

  void SetTextPreset(DsTextComponent);
  void SetColor(DsColorComponent);
  void SetTextAlignmentOptions(Alignment);

  void UpdateDesign() override;

private:
  DsTextComponent Preset;
  std::optional<DsColorComponent> Ink;
};

}
