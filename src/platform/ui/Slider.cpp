#include "platform/ui/Slider.h"

#include "platform/object/Guarded.h"
#include "platform/ui/ScrollView.h"

namespace Platform {

void Slider::SetValue(float value) {
  value = std::clamp(value, 0.0f, Most);
  if (Now == value) return;
  Now = value;
  Show();
  OnValueChanged.Emit(Now);
}

void Slider::SetMax(float most) {
  Most = std::max(most, 0.0f);
  Now = std::min(Now, Most);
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
  if (IsInteractable() && bar.Width > 0) SetValue((PointIn(Owner(), pointer).X - bar.X) / bar.Width * Most);
}

void Slider::Show() {
  float share = Most > 0 ? Now / Most : 0;
  if (Handle) Handle->Place.SetAnchors(Anchors::At(share, 0.5f));
  if (Fill) Fill->Place.SetAnchors({Fill->Place.Anchors().Min, {share, 1}});
}

}
