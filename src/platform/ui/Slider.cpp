#include "platform/ui/Slider.h"

#include "platform/object/Guarded.h"
#include "platform/ui/ScrollView.h"

namespace Platform {

void Slider::SetValue(float value) {
  value = std::clamp(value, 0.0f, max_);
  if (value_ == value) return;
  value_ = value;
  Show();
  OnValueChanged.Emit(value_);
}

void Slider::SetMax(float max) {
  max_ = std::max(max, 0.0f);
  value_ = std::min(value_, max_);
  Show();
}

bool Slider::Press(const Pointer& pointer) {
  Selectable::Press(pointer);
  if (!IsInteractable()) return true;
  OnPressed.Emit();
  Follow(pointer);
  return true;
}

void Slider::Release(const Pointer& pointer) {
  Selectable::Release(pointer);
  OnReleased.Emit();
}

void Slider::Follow(const Pointer& pointer) {
  Rect bar = Place().Area();
  if (IsInteractable() && bar.Width > 0) SetValue((PointIn(Owner(), pointer).X - bar.X) / bar.Width * max_);
}

void Slider::Show() {
  float share = max_ > 0 ? value_ / max_ : 0;
  if (handle_) handle_->Place.SetAnchors(Anchors::At(share, 0.5f));
  if (fill_) fill_->Place.SetAnchors({fill_->Place.Anchors().Min, {share, 1}});
}

}
