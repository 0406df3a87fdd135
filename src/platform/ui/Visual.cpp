#include "platform/ui/Visual.h"

#include "platform/object/SetterLog.h"
#include "platform/object/Stage.h"
#include "platform/scene/Drawing.h"

namespace Platform {

void Visual::SetColor(const Platform::Color& color) {
  SetterLog::Note(this);
  if (color_ == color) return;
  color_ = color;
  Stage::Redraw();
}

void Visual::SetMaterial(std::optional<Material> material) {
  material_ = std::move(material);
  Stage::Redraw();
}

bool Visual::Hit(Vec2 local) const {
  Rect area = Place().Area();
  auto& p = TouchPadding;
  return Rect{area.X - p.Left, area.Y - p.Bottom, area.Width + p.Left + p.Right, area.Height + p.Top + p.Bottom}
      .Contains(local);
}

void Visual::Draw(Drawing& drawing) {
  if (color_.A <= 0) return;
  Matrix toPixels = drawing.ToPixels(Owner());
  if (!drawing.Sees(toPixels, Ink())) return;
  if (!material_) return DrawOn(drawing.Pen, toPixels);
  auto look = drawing.Pen.With(*material_);
  DrawOn(drawing.Pen, toPixels);
}

}
