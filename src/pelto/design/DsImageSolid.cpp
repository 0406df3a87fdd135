#include "pelto/design/DsImageSolid.h"

namespace Pelto {

DsImageSolid::DsImageSolid(DsSolidComponent solid) { SetSolidPreset(std::move(solid)); }

void DsImageSolid::SetDesign(SolidDesign design) {
  Looks = std::move(design);
  UpdateDesign();
}

void DsImageSolid::SetSolidPreset(DsSolidComponent solid) { SetDesign({std::move(solid), Looks.Fill, Looks.Outline}); }

void DsImageSolid::SetColor(std::optional<DsColorComponent> fill, std::optional<DsColorComponent> outline) {
  SetDesign({Looks.Solid, fill ? fill : Looks.Fill, outline ? outline : Looks.Outline});
}

// What can be touched stays where it was, or a press at the edge would end itself.
void DsImageSolid::Sink(bool down) {
  constexpr float shrunk = 0.96f;
  Sunk = down;
  float lip = float(Looks.Solid.ComponentParameters().Lip.Height);
  Place().SetAnchoredPosition({0, down ? -lip : 0});
  Place().SetScale(down && lip == 0 ? shrunk : 1);

  Vec2 lost = Place().Size() * ((1 / shrunk - 1) / 2);
  TouchPadding = {.Top = down ? lip : 0, .Bottom = down ? 0 : lip};
  if (down && lip == 0) TouchPadding = Margins::Of(lost.X, lost.Y);
  UpdateDesign();
}

void DsImageSolid::UpdateDesign() {
  auto style = Looks.Solid.Style(Looks.FillColor(), Looks.OutlineColor());
  if (Sunk) style.Lip = {};
  SetStyle(style);
}

Rect DsImageSolid::Frame() const {
  Rect area = Box::Frame();
  auto& beyond = Looks.Solid.ComponentParameters().RectOffset;
  return Rect::Between(area.Min() - Vec2{beyond.Left, beyond.Bottom}, area.Max() + Vec2{beyond.Right, beyond.Top});
}

}
