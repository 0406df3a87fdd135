#include "platform/ui/Toggle.h"

#include "platform/object/Guarded.h"

namespace Platform {

void ToggleGroup::Add(Toggle& toggle) {
  toggle.Group = *this;
  Members.emplace_back(toggle);
}

Toggle* ToggleGroup::Selected() const {
  for (auto& member : Members)
    if (member && member->IsOn()) return member.Get();
  return nullptr;
}

void ToggleGroup::Chosen(Toggle& chosen) {
  for (auto& member : std::vector(Members))
    if (member && member != &chosen) member->Set(false);
}

void Toggle::Set(bool on) {
  if (Value == on) return;
  SetSilently(on);
  if (on && Group) Group->Chosen(*this);
  OnValueChanged.Emit(on);
}

void Toggle::SetSilently(bool on) {
  Value = on;
  UpdateState(true);
}

void Toggle::Click(const Pointer&) {
  if (!IsInteractable()) return;
  if (Value && Group) return;  // one of them stays on
  Set(!Value);
}

}
