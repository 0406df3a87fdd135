#include "mirel/widgets/controls/RingBarView.h"

#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"

namespace Mirel {

RingBarView& RingBarView::Add(Builder& ui, float size, std::string_view color) {
  auto ring = ui.Child("Ring", {size, size});
  auto& view = ring.Add<RingBarView>();
  ring.Filling("Track").Add<DsImage>("ring").SetColor("off");
  view.bar_ = ring.Filling("Bar").Add<DsImage>("ring");
  view.bar_->SetStyle({.Type = PictureType::Filled, .Amount = 0});
  view.SetColor(color);
  return view;
}

void RingBarView::Init(float fill) {
  SetFill(0);
  growth_ = Animate(*this).Between(0.0f, fill, 0.75f, [this](float now) { bar_->SetFill(now); });
}

void RingBarView::SetFill(float fill) {
  growth_.Kill();
  bar_->SetFill(fill);
}

void RingBarView::SetColor(std::string_view color) { bar_->SetColor(color); }

}
