#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "platform/scene/SpriteRenderer.h"
#include "platform/ui/Image.h"

namespace Pelto {

struct ImageDesign {
  DsImageComponent Icon;                        // if unnamed, the sprite from SetSprite stays
  std::optional<DsColorComponent> Ink;          // default: the icon's colour
  std::optional<DsColorComponent> Green, Blue;  // if set, Ink replaces the picture's red channel

  DsColorComponent Color() const { return Ink ? *Ink : Icon.ComponentParameters().Color; }
  bool operator==(const ImageDesign&) const = default;
};

class DsImage : public Image, public DsBase {
public:
  explicit DsImage(DsImageComponent = {});

  const ImageDesign& Design() const { return design_; }
  void SetDesign(ImageDesign);

  void SetSprite(Sprite::Ref);
  void SetSprite(DsImageComponent);
  Platform::Color Color() const { return Style().Paint[0]; }
  void SetColor(DsColorComponent);
  // For pictures in pure red, green and blue. The three given colours replace them.
  void SetColor(DsColorComponent red, DsColorComponent green, DsColorComponent blue);

  void UpdateDesign() override;
  void InheritInk(const DsColorComponent&) override;

private:
  ImageDesign design_;
  std::optional<DsColorComponent> inheritedInk_;
};

class DsSpriteRenderer : public SpriteRenderer, public DsBase {
public:
  explicit DsSpriteRenderer(DsImageComponent = {});

  const ImageDesign& Design() const { return design_; }
  void SetDesign(ImageDesign);

  void SetSprite(Sprite::Ref);
  void SetSprite(DsImageComponent);
  void SetColor(DsColorComponent);

  void UpdateDesign() override;

private:
  ImageDesign design_;
};

}
