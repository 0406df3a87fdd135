#include "mirel/widgets/controls/SlidingToggle.h"

#include "pelto/design/DsImageSolid.h"
#include "platform/motion/Animate.h"

namespace Mirel {

namespace {

constexpr float Width = 53, Height = 30, HandleSize = 24;
constexpr float Travel = (Width - Height) / 2;  // how far the handle moves from the middle

}

SlidingToggle& SlidingToggle::Add(Builder& ui, std::string name) {
  auto track = ui.Child(std::move(name), {Width, Height}).Boxed("switch-off");
  track.Here.Find<DsImageSolid>()->TouchPadding = Margins::All(9);
  auto& toggle = track.Add<SlidingToggle>();
  toggle.handle_ = track.Pinned("Handle", {}, {HandleSize, HandleSize}, {-Travel, 0}).Boxed("knob").Here;
  return toggle;
}

void SlidingToggle::Set(bool on, bool sendCallback) {
  bool first = !std::exchange(hasBeenSet_, true);
  if (on == isOn_ && !first) return;
  isOn_ = on;
  if (first || !sendCallback) reported_ = on;

  Find<DsImageSolid>()->SetSolidPreset(on ? "switch-on" : "switch-off");
  float x = on ? Travel : -Travel;
  if (first) return handle_->Place.SetAnchoredPosition({x, 0});
  slide_.Kill();
  slide_ = Animate(handle_).AnchoredX(x, 0.2f).OnComplete([this] { Report(); });
}

void SlidingToggle::ImpersonatePointerClick() {
  if (!IsInteractable()) return;
  hasBeenSet_ = true;  // a press always emits the signal, even if Set was never called
  Set(!isOn_);
}

void SlidingToggle::Report() {
  if (std::exchange(reported_, isOn_) != isOn_) OnValueChanged.Emit(isOn_);
}

}
