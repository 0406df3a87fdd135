#pragma once
#include "pelto/design/DsComponentBase.h"
#include "platform/draw/Sprite.h"
#include "platform/type/TextStyle.h"

namespace Pelto {

// Blends towards opaque white, or towards opaque black when `by` is negative.
Color Brightened(const Color&, float by);

// A colour or a gradient, given by its name: `DsColorComponent("brand").GetColor()`. A plain Color is allowed too.
class DsColorComponent : public DsComponentBase<ColorComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;
  DsColorComponent(const Color& plain) : DsComponentBase(ColorComponentParameters{plain}) {}

  float Brightness = 0;  // 1 is white, -1 is black

  Color GetColor() const;
  Tint GetColors() const;

  bool operator==(const DsColorComponent&) const = default;
};

// A theme can replace the icon by another one.
class DsImageComponent : public DsComponentBase<ImageComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;

  Sprite::Ref GetSprite() const;
};

class DsSolidComponent : public DsComponentBase<SolidComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;

  BoxStyle Style(const DsColorComponent& fill, const DsColorComponent& outline) const;
};

class DsTextComponent : public DsComponentBase<TextComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;

  // Does not change alignment, wrapping and icons.
  void ApplyTo(TextStyle&) const;
};

}
