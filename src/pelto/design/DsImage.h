#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "platform/scene/SpriteRenderer.h"
#include "platform/ui/Image.h"

namespace Pelto {

struct ImageDesign {
  DsImageComponent Icon;                        // without a name, the sprite that it was given
  std::optional<DsColorComponent> Ink;          // the icon's own where nothing is said
  std::optional<DsColorComponent> Green, Blue;  // with these, the ink is for what is red in the picture

  DsColorComponent Color() const { return Ink ? *Ink : Icon.ComponentParameters().Color; }
  bool operator==(const ImageDesign&) const = default;
};

// An icon of the interface.
class DsImage : public Image, public DsBase {
public:
  explicit DsImage(DsImageComponent = {});

  const ImageDesign& Design() const { return Looks; }
  void SetDesign(ImageDesign);

  void SetSprite(Sprite::Ref);
  void SetSprite(DsImageComponent);
  Platform::Color Color() const { return Style().Paint[0]; }
  void SetColor(DsColorComponent);
  // For pictures in pure red, green and blue, which stand for three colours.
  void SetColor(DsColorComponent red, DsColorComponent green, DsColorComponent blue);

  void UpdateDesign() override;
  void TakeOn(const DsColorComponent&) override;

private:
  ImageDesign Looks;
  std::optional<DsColorComponent> InkAround;
};

// An icon among the pieces of a board.
class DsSpriteRenderer : public SpriteRenderer, public DsBase {
public:
  explicit DsSpriteRenderer(DsImageComponent = {});

  const ImageDesign& Design() const { return Looks; }
  void SetDesign(ImageDesign);

  void SetSprite(Sprite::Ref);
  void SetSprite(DsImageComponent);
  void SetColor(DsColorComponent);

  void UpdateDesign() override;

private:
  ImageDesign Looks;
};

}
