/*
 * Draws a solid from its design and presses it down without moving its touch area. Sink and the
 * setters all end in UpdateDesign, which builds the style again from the design and the sunk_
 * flag.
 */
#include "pelto/design/DsImageSolid.h"

#include "platform/object/SetterLog.h"

namespace Pelto {

DsImageSolid::DsImageSolid(DsSolidComponent solid) { SetSolidPreset(std::move(solid)); }

void DsImageSolid::SetDesign(SolidDesign design) {
  SetterLog::Note(this);
  design_ = std::move(design);
  UpdateDesign();
}

void DsImageSolid::SetSolidPreset(DsSolidComponent solid) {
  SetDesign({std::move(solid), design_.Fill, design_.Outline});
}

void DsImageSolid::SetColor(std::optional<DsColorComponent> fill, std::optional<DsColorComponent> outline) {
  // A missing colour keeps the present one, so this can't bring back the solid's default.
  SetDesign({design_.Solid, fill ? fill : design_.Fill, outline ? outline : design_.Outline});
}

// The touch area doesn't move with the box. Otherwise a press at the edge would leave the box as it sinks.
void DsImageSolid::Sink(bool down) {
  constexpr float shrunk = 0.96f;
  sunk_ = down;
  float lip = float(design_.Solid.ComponentParameters().Lip.Height);
  Place().SetAnchoredPosition({0, down ? -lip : 0});
  Place().SetScale(down && lip == 0 ? shrunk : 1);

  // The padding is scaled along with the node. At a width of 100, each side gets about 2.08, and
  // (100 + 4.17) * 0.96 is 100 again.
  Vec2 lost = Place().Size() * ((1 / shrunk - 1) / 2);
  // With a lip of 6, the pressed box is 6 lower and gets 6 more at the top. At rest, the 6 at the
  // bottom cover the lip.
  TouchPadding = {.Top = down ? lip : 0, .Bottom = down ? 0 : lip};
  if (down && lip == 0) TouchPadding = Margins::Of(lost.X, lost.Y);
  UpdateDesign();
}

void DsImageSolid::UpdateDesign() {
  auto style = design_.Solid.Style(design_.FillColor(), design_.OutlineColor());
  if (sunk_) style.Lip = {};
  SetStyle(style);
}

Rect DsImageSolid::Frame() const {
  Rect area = Box::Frame();
  auto& beyond = design_.Solid.ComponentParameters().RectOffset;
  return Rect::Between(area.Min() - Vec2{beyond.Left, beyond.Bottom}, area.Max() + Vec2{beyond.Right, beyond.Top});
}

}
