#pragma once
#include "pelto/design/DsComponentBase.h"
#include "platform/draw/Sprite.h"
#include "platform/type/TextStyle.h"

namespace Pelto {

// Towards white, or towards black when negative. Either way less shines through.
Color Brightened(const Color&, float by);

// A colour or a gradient by its name: `DsColorComponent("brand").GetColor()`. What has no name can be given as it is.
class DsColorComponent : public DsComponentBase<ColorComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;
  DsColorComponent(const Color& plain) : DsComponentBase(ColorComponentParameters{plain}) {}

  float Brightness = 0;  // 1 is white, -1 is black

  Color GetColor() const;
  Tint GetColors() const;

  bool operator==(const DsColorComponent&) const = default;
};

// An icon by its name. A theme can show another one in its place.
class DsImageComponent : public DsComponentBase<ImageComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;

  Sprite::Ref GetSprite() const;
};

// A box: its corners, edges and colours.
class DsSolidComponent : public DsComponentBase<SolidComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;

  BoxStyle Style(const DsColorComponent& fill, const DsColorComponent& outline) const;
};

// The way a text is set.
class DsTextComponent : public DsComponentBase<TextComponentParameters> {
public:
  using DsComponentBase::DsComponentBase;

  // Leaves alone what is the label's own: alignment, wrapping, icons.
  void ApplyTo(TextStyle&) const;
};

}
