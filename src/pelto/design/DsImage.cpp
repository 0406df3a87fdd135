/*
 * Keeps a design of icon and colours for images and sprite renderers, and turns it into a concrete
 * sprite, paint and material. The setters for named icons and colours build a new design and pass
 * it to SetDesign, which stores it and calls UpdateDesign. A plain sprite bypasses the design.
 */
#include "pelto/design/DsImage.h"

#include "platform/object/SetterLog.h"

namespace Pelto {

DsImage::DsImage(DsImageComponent icon) {
  CatchesPointer = false;
  SetSprite(std::move(icon));
}

void DsImage::SetDesign(ImageDesign design) {
  SetterLog::Note(this);
  design_ = std::move(design);
  UpdateDesign();
}

void DsImage::SetSprite(Sprite::Ref sprite) {
  // With a named icon left in the design, the next UpdateDesign would put that icon's sprite back
  // over the new one.
  design_.Icon = {};
  Image::SetSprite(std::move(sprite));
}

void DsImage::SetSprite(DsImageComponent icon) {
  SetDesign({std::move(icon), design_.Ink, design_.Green, design_.Blue});
}
// Leaves out Green and Blue, so an image that had three colours goes back to one and UpdateDesign
// removes its ThreeTints material.
void DsImage::SetColor(DsColorComponent color) { SetDesign({design_.Icon, std::move(color)}); }
void DsImage::SetColor(DsColorComponent red, DsColorComponent green, DsColorComponent blue) {
  SetDesign({design_.Icon, std::move(red), std::move(green), std::move(blue)});
}

void DsImage::UpdateDesign() {
  if (auto sprite = design_.Icon.GetSprite()) Image::SetSprite(sprite);

  bool hasColors = design_.Icon.ComponentParameters().Color.empty();
  auto style = Style();
  style.Paint = (inheritedInk_ && !design_.Ink && !hasColors ? *inheritedInk_ : design_.Color()).GetColors();
  if (design_.Green) style.Second = design_.Green->GetColor();
  if (design_.Blue) style.Third = design_.Blue->GetColor();
  SetStyle(style);

  constexpr auto threeTints = "ThreeTints";
  bool hasThree = GetMaterial() && GetMaterial()->ShaderName() == threeTints;
  if (design_.Green && !hasThree) SetMaterial(Material(threeTints));
  // Only the ThreeTints material is removed. Another material stays if the design has no Green.
  if (!design_.Green && hasThree) SetMaterial({});
}

void DsImage::InheritInk(const DsColorComponent& ink) {
  inheritedInk_ = ink;
  if (!design_.Ink) UpdateDesign();
}

DsSpriteRenderer::DsSpriteRenderer(DsImageComponent icon) { SetSprite(std::move(icon)); }

void DsSpriteRenderer::SetDesign(ImageDesign design) {
  SetterLog::Note(this);
  design_ = std::move(design);
  UpdateDesign();
}

void DsSpriteRenderer::SetSprite(Sprite::Ref sprite) {
  design_.Icon = {};
  SpriteRenderer::SetSprite(std::move(sprite));
}

// Green and Blue aren't carried over, since UpdateDesign uses a single colour here.
void DsSpriteRenderer::SetSprite(DsImageComponent icon) { SetDesign({std::move(icon), design_.Ink}); }
void DsSpriteRenderer::SetColor(DsColorComponent color) { SetDesign({design_.Icon, std::move(color)}); }

void DsSpriteRenderer::UpdateDesign() {
  if (auto sprite = design_.Icon.GetSprite()) SpriteRenderer::SetSprite(sprite);
  Visual::SetColor(design_.Color().GetColor());
}

}
