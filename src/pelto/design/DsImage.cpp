#include "pelto/design/DsImage.h"

namespace Pelto {

DsImage::DsImage(DsImageComponent icon) {
  CatchesPointer = false;
  SetSprite(std::move(icon));
}

void DsImage::SetDesign(ImageDesign design) {
  Looks = std::move(design);
  UpdateDesign();
}

void DsImage::SetSprite(Sprite::Ref sprite) {
  Looks.Icon = {};
  Image::SetSprite(std::move(sprite));
}

void DsImage::SetSprite(DsImageComponent icon) { SetDesign({std::move(icon), Looks.Ink, Looks.Green, Looks.Blue}); }
void DsImage::SetColor(DsColorComponent color) { SetDesign({Looks.Icon, std::move(color)}); }
void DsImage::SetColor(DsColorComponent red, DsColorComponent green, DsColorComponent blue) {
  SetDesign({Looks.Icon, std::move(red), std::move(green), std::move(blue)});
}

void DsImage::UpdateDesign() {
  if (auto sprite = Looks.Icon.GetSprite()) Image::SetSprite(sprite);

  bool hasColors = Looks.Icon.ComponentParameters().Color.empty();
  auto style = Style();
  style.Paint = (InkAround && !Looks.Ink && !hasColors ? *InkAround : Looks.Color()).GetColors();
  if (Looks.Green) style.Second = Looks.Green->GetColor();
  if (Looks.Blue) style.Third = Looks.Blue->GetColor();
  SetStyle(style);

  constexpr auto threeTints = "ThreeTints";
  bool hasThree = GetMaterial() && GetMaterial()->ShaderName() == threeTints;
  if (Looks.Green && !hasThree) SetMaterial(Material(threeTints));
  if (!Looks.Green && hasThree) SetMaterial({});
}

void DsImage::TakeOn(const DsColorComponent& ink) {
  InkAround = ink;
  if (!Looks.Ink) UpdateDesign();
}

DsSpriteRenderer::DsSpriteRenderer(DsImageComponent icon) { SetSprite(std::move(icon)); }

void DsSpriteRenderer::SetDesign(ImageDesign design) {
  Looks = std::move(design);
  UpdateDesign();
}

void DsSpriteRenderer::SetSprite(Sprite::Ref sprite) {
  Looks.Icon = {};
  SpriteRenderer::SetSprite(std::move(sprite));
}

void DsSpriteRenderer::SetSprite(DsImageComponent icon) { SetDesign({std::move(icon), Looks.Ink}); }
void DsSpriteRenderer::SetColor(DsColorComponent color) { SetDesign({Looks.Icon, std::move(color)}); }

void DsSpriteRenderer::UpdateDesign() {
  if (auto sprite = Looks.Icon.GetSprite()) SpriteRenderer::SetSprite(sprite);
  Visual::SetColor(Looks.Color().GetColor());
}

}
