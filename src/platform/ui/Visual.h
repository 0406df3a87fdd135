#pragma once
#include <optional>

#include "platform/draw/Material.h"
#include "platform/geometry/Color.h"
#include "platform/layout/LayoutGroup.h"
#include "platform/object/Drawable.h"
#include "platform/object/Node.h"

namespace Platform {

class Painter;

class Visual : public Drawable {
public:
  Platform::Color Color() const { return color_; }
  void SetColor(const Platform::Color&);
  float Alpha() const { return color_.A; }
  void SetAlpha(float alpha) { SetColor(color_.WithAlpha(alpha)); }

  const std::optional<Material>& GetMaterial() const { return material_; }
  void SetMaterial(std::optional<Material>);

  bool CatchesPointer = true;
  Margins TouchPadding;  // enlarges the area that catches the pointer

  virtual bool Hit(Vec2 local) const;

  void Draw(Drawing&) final;

protected:
  // `toPixels` maps the node's units to pixels.
  virtual void DrawOn(Painter&, const Matrix& toPixels) = 0;
  virtual Rect Ink() const { return Place().Area(); }  // the bounds of what DrawOn draws

  Platform::Color color_ = Platform::Color::White;

private:
  std::optional<Material> material_;
};

}
