/*
 * Resolves the stored icon and ink into the inherited renderer's sprite and colour. Each setter
 * stores its component and then calls UpdateDesign.
 */
#include "pelto/design/DsSpriteRenderer.h"

namespace Pelto {

DsSpriteRenderer::DsSpriteRenderer(DsImageComponent icon) : Icon(std::move(icon)) { UpdateDesign(); }

DsColorComponent DsSpriteRenderer::GetDsColorComponent() const {
  return Ink ? *Ink : DsColorComponent(Icon.ComponentParameters().Color);
}

void DsSpriteRenderer::SetSprite(DsImageComponent icon) {
  Icon = std::move(icon);
  UpdateDesign();
}

void DsSpriteRenderer::SetColor(DsColorComponent color) {
  Ink = std::move(color);
  UpdateDesign();
}

void DsSpriteRenderer::UpdateDesign() {
  // These two calls must reach the inherited overloads. The overloads for components call
  // UpdateDesign and would recurse. Without an icon id, the present sprite stays.
  if (!Icon.SelectedId().empty()) SetSprite(Icon.GetSprite());
  SetColor(GetDsColorComponent().GetColor());
}

}
