#pragma once
#include "platform/draw/Sprite.h"
#include "platform/draw/Styles.h"
#include "platform/ui/Visual.h"

namespace Platform {

// A piece of a board: a sprite in the world. Its size follows from its pixels, unless SetDrawnSize sets another one.
class SpriteRenderer : public Visual {
public:
  SpriteRenderer() { CatchesPointer = false; }
  explicit SpriteRenderer(Sprite::Ref sprite) : SpriteRenderer() { SetSprite(std::move(sprite)); }

  const Sprite::Ref& GetSprite() const { return sprite_; }
  void SetSprite(Sprite::Ref);

  PictureType DrawMode() const { return drawMode_; }
  void SetDrawMode(PictureType);
  Vec2 DrawnSize() const;
  void SetDrawnSize(Vec2);  // for sliced and tiled sprites

  Rect WorldBounds() const { return Around(Place().ToWorld() * Ink()); }
  bool Hit(Vec2 local) const override { return Ink().Contains(local); }

protected:
  void DrawOn(Painter&, const Matrix& toPixels) override;
  Rect Ink() const override;

private:
  Sprite::Ref sprite_;
  PictureType drawMode_ = PictureType::Simple;
  Vec2 drawnSize_;
};

}
