#include "pelto/design/DsImage.h"

namespace Pelto {

DsImage::DsImage(DsImageComponent icon) : Icon(std::move(icon)) {
  CatchesPointer = false;
  UpdateDesign();
}

DsColorComponent DsImage::GetColor1ColorComponent() const {
  return Ink ? *Ink : DsColorComponent(Icon.ComponentParameters().Color);
}

void DsImage::SetSprite(DsImageComponent icon) {
  Icon = std::move(icon);
  UpdateDesign();
}

void DsImage::SetColor(DsColorComponent color) {
  Ink = std::move(color);
  UpdateDesign();
}

void DsImage::UpdateDesign() {
  if (!Icon.SelectedId().empty()) SetSprite(Icon.GetSprite());
  auto style = Style();
  style.Paint = GetColor1ColorComponent().GetColors();
  SetStyle(style);
}

}
