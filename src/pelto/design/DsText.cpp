#include "pelto/design/DsText.h"

namespace Pelto {

DsText::DsText(DsTextComponent preset, std::string text) {
  SetTextPreset(std::move(preset));
  SetText(std::move(text));
}

void DsText::SetDesign(TextDesign design) {
  Looks = std::move(design);
  UpdateDesign();
}

void DsText::SetTextPreset(DsTextComponent preset) { SetDesign({std::move(preset), Looks.Ink}); }
void DsText::SetColor(DsColorComponent color) { SetDesign({Looks.Style, std::move(color)}); }

void DsText::SetTextAlignmentOptions(Alignment align) {
  auto style = Style();
  style.Align = align;
  SetStyle(style);
}

void DsText::UpdateDesign() {
  auto style = Style();
  Looks.Style.ApplyTo(style);
  style.Color = Looks.Color().GetColor();
  if (InkAround && !Looks.Ink) style.Color = InkAround->GetColor().Faded(Looks.Style.ComponentParameters().Emphasis);
  SetStyle(style);
  if (auto& shader = Looks.Style.ComponentParameters().Material; !shader.empty()) SetMaterial(Material(shader));
}

void DsText::TakeOn(const DsColorComponent& ink) {
  InkAround = ink;
  if (!Looks.Ink) UpdateDesign();
}

}
