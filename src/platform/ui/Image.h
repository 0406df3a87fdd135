/*
 * Joins a sprite and its style into a visual that the layout can also measure.
 */
#pragma once
#include "platform/draw/Sprite.h"
#include "platform/draw/Styles.h"
#include "platform/layout/Layout.h"
#include "platform/ui/Visual.h"

namespace Platform {

class Image : public Visual, public LayoutItem {
public:
  Image() = default;
  explicit Image(Sprite::Ref sprite) : sprite_(std::move(sprite)) {}

  const Sprite::Ref& GetSprite() const { return sprite_; }
  void SetSprite(Sprite::Ref);

  const PictureStyle& Style() const { return style_; }
  void SetStyle(const PictureStyle&);
  void SetFill(float amount);

  /* Counts only for the Simple type; other types fill the whole area. */
  bool PreserveAspect = true;

  Extent Wanted(Axis) const override;

protected:
  void DrawOn(Painter&, const Matrix& toPixels) override;
  Rect Ink() const override;

private:
  Rect PictureArea() const;

  /* May be null: then nothing is drawn and the wanted extent is empty. */
  Sprite::Ref sprite_;
  PictureStyle style_;
};

}
