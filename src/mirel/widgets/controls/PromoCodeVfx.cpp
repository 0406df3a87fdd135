#include "mirel/widgets/controls/PromoCodeVfx.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/TextField.h"

namespace Mirel {

namespace {

constexpr float FadeSeconds = 0.3f, FadeOutAt = 4;

}

PromoCodeVfx& PromoCodeVfx::Add(TextField& field, TextController& message) {
  auto border = Builder(field.Owner()).Filling("Verdict").Boxed("field-verdict");
  auto& vfx = border.Add<PromoCodeVfx>();
  vfx.border_ = *border.Here.Find<DsImageSolid>();
  vfx.message_ = message;
  for (auto* node : {&border.Here, &message.Owner()}) {
    auto& group = node->Add<CanvasGroup>();
    group.BlocksPointer = false;
    group.SetAlpha(0);
    vfx.faded_.emplace_back(group);
  }
  return vfx;
}

void PromoCodeVfx::ValidFeedback(const Words& text, std::function<void()> onEnd) { Play(text, "ok", std::move(onEnd)); }
void PromoCodeVfx::InvalidFeedback(const Words& text) { Play(text, "bad", nullptr); }

void PromoCodeVfx::Play(const Words& text, std::string_view color, std::function<void()> onEnd) {
  message_->SetText(text);
  message_->SetColor(DsColorComponent(color));
  border_->SetColor(/*fill=*/{}, DsColorComponent(color));
  tween_.Kill();
  tween_ = Fade(0, 1).OnComplete([this, onEnd] {
    tween_ = Fade(1, 0).After(FadeOutAt - FadeSeconds);
    if (onEnd) tween_.OnComplete(onEnd);
  });
}

Motion PromoCodeVfx::Fade(float from, float to) {
  return Animate(*this).Between(from, to, FadeSeconds, [this](float alpha) {
    for (auto& group : faded_) group->SetAlpha(alpha);
  });
}

}
