#include "platform/ui/Toggle.h"

#include "platform/object/Guarded.h"

namespace Platform {

void ToggleGroup::Add(Toggle& toggle) {
  toggle.group_ = *this;
  members_.emplace_back(toggle);
}

Toggle* ToggleGroup::Selected() const {
  for (auto& member : members_)
    if (member && member->IsOn()) return member.Get();
  return nullptr;
}

void ToggleGroup::SwitchOffOthers(Toggle& chosen) {
  for (auto& member : std::vector(members_))
    if (member && member != &chosen) member->Set(false);
}

void Toggle::Set(bool on) {
  if (on_ == on) return;
  SetSilently(on);
  if (on && group_) group_->SwitchOffOthers(*this);
  OnValueChanged.Emit(on);
}

void Toggle::SetSilently(bool on) {
  on_ = on;
  UpdateState(true);
}

void Toggle::Click(const Pointer&) {
  if (!IsInteractable()) return;
  if (on_ && group_) return;  // one toggle of a group always stays on
  Set(!on_);
}

}
