#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "platform/ui/Box.h"

namespace Pelto {

struct SolidDesign {
  DsSolidComponent Solid = "plain";
  std::optional<DsColorComponent> Fill, Outline;  // the solid's own where nothing is said

  DsColorComponent FillColor() const { return Fill ? *Fill : Solid.ComponentParameters().Fill; }
  DsColorComponent OutlineColor() const { return Outline ? *Outline : Solid.ComponentParameters().Outline.Color; }
  bool operator==(const SolidDesign&) const = default;
};

// A box of the design system.
class DsImageSolid : public Box, public DsBase {
public:
  explicit DsImageSolid(DsSolidComponent = "plain");

  const SolidDesign& Design() const { return Looks; }
  void SetDesign(SolidDesign);

  void SetSolidPreset(DsSolidComponent);
  Platform::Color Color() const { return Style().Fill[0]; }
  void SetColor(std::optional<DsColorComponent> fill, std::optional<DsColorComponent> outline = {});  // of those given

  // Onto its lip, with all that stands on it. Without a lip it shrinks a little.
  void Sink(bool down);

  void UpdateDesign() override;

protected:
  Rect Frame() const override;

private:
  SolidDesign Looks;
  bool Sunk = false;
};

}
