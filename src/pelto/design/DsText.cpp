/*
 * Builds a label's style from a preset and an ink. Changes of either go through SetDesign, which
 * stores both and calls UpdateDesign; an ink from the surroundings comes in through InheritInk.
 */
#include "pelto/design/DsText.h"

#include "platform/object/SetterLog.h"

namespace Pelto {

DsText::DsText(DsTextComponent preset, std::string text) {
  SetTextPreset(std::move(preset));
  SetText(std::move(text));
}

void DsText::SetDesign(TextDesign design) {
  SetterLog::Note(this);
  design_ = std::move(design);
  UpdateDesign();
}

// The present ink is passed along, so a new preset doesn't drop a colour that was set explicitly.
void DsText::SetTextPreset(DsTextComponent preset) { SetDesign({std::move(preset), design_.Ink}); }
void DsText::SetColor(DsColorComponent color) { SetDesign({design_.Style, std::move(color)}); }

void DsText::SetTextAlignmentOptions(Alignment align) {
  SetterLog::Note(this);
  auto style = Style();
  style.Align = align;
  SetStyle(style);
}

void DsText::UpdateDesign() {
  auto style = Style();
  design_.Style.ApplyTo(style);
  style.Color = design_.Color().GetColor();
  // The text's own ink wins, then the inherited ink faded by the preset's emphasis, then the
  // preset's colour.
  if (inheritedInk_ && !design_.Ink)
    style.Color = inheritedInk_->GetColor().Faded(design_.Style.ComponentParameters().Emphasis);
  SetStyle(style);
  if (auto& shader = design_.Style.ComponentParameters().Material; !shader.empty()) SetMaterial(Material(shader));
}

void DsText::InheritInk(const DsColorComponent& ink) {
  inheritedInk_ = ink;
  // The inherited ink is stored in either case, but it can't change the look of a text with its
  // own ink.
  if (!design_.Ink) UpdateDesign();
}

}
