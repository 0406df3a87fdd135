#include "pelto/design/DsImageSolid.h"

namespace Pelto {

DsImageSolid::DsImageSolid(DsSolidComponent solid) : Solid(std::move(solid)) { UpdateDesign(); }

DsColorComponent DsImageSolid::GetFillColorComponent() const {
  return Fill ? *Fill : DsColorComponent(Solid.ComponentParameters().Fill);
}

DsColorComponent DsImageSolid::GetOutlineColorComponent() const {
  return Outline ? *Outline : DsColorComponent(Solid.ComponentParameters().Outline.Color);
}

void DsImageSolid::SetSolidPreset(DsSolidComponent solid) {
  Solid = std::move(solid);
  UpdateDesign();
}

void DsImageSolid::SetColor(std::optional<DsColorComponent> fill, std::optional<DsColorComponent> outline) {
  if (fill) Fill = std::move(fill);
  if (outline) Outline = std::move(outline);
  UpdateDesign();
}

void DsImageSolid::Sink(bool down) {
  Sunk = down;
  float lip = float(Solid.ComponentParameters().Lip.Height);
  Place().SetAnchoredPosition({0, down ? -lip : 0});
  // What can be touched stays where it was, or a press at the edge would end itself.
  TouchPadding = {.Top = down ? lip : 0, .Bottom = down ? 0 : lip};
  UpdateDesign();
}

void DsImageSolid::UpdateDesign() {
  auto style = Solid.Style(GetFillColorComponent(), GetOutlineColorComponent());
  if (Sunk) style.Lip = {};
  SetStyle(style);
}

}
