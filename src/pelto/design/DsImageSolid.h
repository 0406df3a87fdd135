#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "pelto/design/DsComponents.h"
#include "platform/ui/Box.h"

namespace Pelto {

// A box of the design system, in its own colours unless it is given others.
class DsImageSolid : public Box, public DsBase {
public:
  explicit DsImageSolid(DsSolidComponent = "plain");

  const DsSolidComponent& GetSolidComponent() const { return Solid; }
  DsColorComponent GetFillColorComponent() const;
  DsColorComponent GetOutlineColorComponent() const;

  void SetSolidPreset(DsSolidComponent);
  using Visual::SetColor;
  void SetColor(std::optional<DsColorComponent> fill, std::optional<DsColorComponent> outline = {});
  // Onto its lip, with all that stands on it.
  void Sink(bool down);

  void UpdateDesign() override;

private:
  DsSolidComponent Solid;
  std::optional<DsColorComponent> Fill, Outline;
  bool Sunk = false;
};

}
