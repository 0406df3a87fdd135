#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "platform/ui/Box.h"

namespace Pelto {

struct SolidDesign {
  DsSolidComponent Solid = "plain";
  std::optional<DsColorComponent> Fill, Outline;  // default: the solid's colours

  DsColorComponent FillColor() const { return Fill ? *Fill : Solid.ComponentParameters().Fill; }
  DsColorComponent OutlineColor() const { return Outline ? *Outline : Solid.ComponentParameters().Outline.Color; }
  bool operator==(const SolidDesign&) const = default;
};

class DsImageSolid : public Box, public DsBase {
public:
  explicit DsImageSolid(DsSolidComponent = "plain");

  const SolidDesign& Design() const { return design_; }
  void SetDesign(SolidDesign);

  void SetSolidPreset(DsSolidComponent);
  Platform::Color Color() const { return Style().Fill[0]; }
  void SetColor(std::optional<DsColorComponent> fill, std::optional<DsColorComponent> outline = {});

  // Moves the node down by the height of the lip. Without a lip it shrinks a little.
  void Sink(bool down);

  void UpdateDesign() override;

protected:
  Rect Frame() const override;

private:
  SolidDesign design_;
  bool sunk_ = false;
};

}
