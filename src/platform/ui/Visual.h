#pragma once
#include <optional>

#include "platform/draw/Material.h"
#include "platform/geometry/Color.h"
#include "platform/layout/LayoutGroup.h"
#include "platform/object/Drawable.h"
#include "platform/object/Node.h"

namespace Platform {

class Painter;

// Something that fills its node's rectangle and can be touched.
class Visual : public Drawable {
public:
  Platform::Color Color() const { return Paint; }
  void SetColor(const Platform::Color&);
  float Alpha() const { return Paint.A; }
  void SetAlpha(float alpha) { SetColor(Paint.WithAlpha(alpha)); }

  const std::optional<Material>& GetMaterial() const { return Surface; }
  void SetMaterial(std::optional<Material>);

  bool CatchesPointer = true;
  Margins TouchPadding;  // how much larger the part that can be touched is

  virtual bool Hit(Vec2 local) const;

  void Draw(Drawing&) final;

protected:
  // `toPixels` leads from the node's own units to those of the picture.
  virtual void DrawOn(Painter&, const Matrix& toPixels) = 0;
  virtual Rect Ink() const { return Place().Area(); }  // all that may be drawn on

  Platform::Color Paint = Platform::Color::White;

private:
  std::optional<Material> Surface;
};

}
