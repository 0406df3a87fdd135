#include "pelto/design/DsText.h"

namespace Pelto {

DsText::DsText(DsTextComponent preset, std::string text) : Preset(std::move(preset)) {
  UpdateDesign();
  SetText(std::move(text));
}

DsColorComponent DsText::GetDsColorComponent() const {
  return Ink ? *Ink : DsColorComponent(Preset.ComponentParameters().Color);
}

void DsText::SetTextPreset(DsTextComponent preset) {
  Preset = std::move(preset);
  UpdateDesign();
}

void DsText::SetColor(DsColorComponent color) {
  Ink = std::move(color);
  UpdateDesign();
}

void DsText::SetTextAlignmentOptions(Alignment align) {
  auto style = Style();
  style.Align = align;
  SetStyle(style);
}

void DsText::UpdateDesign() {
  auto style = Style();
  Preset.ApplyTo(style);
  style.Color = GetDsColorComponent().GetColor();
  SetStyle(style);
}

}
