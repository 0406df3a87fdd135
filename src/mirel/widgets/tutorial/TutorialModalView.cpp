/*
 * Builds the balloon and animates it. Entering and leaving share one motion that fades and scales
 * together, so a new call replaces the one still running.
 */
#include "mirel/widgets/tutorial/TutorialModalView.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Tutorial {

void TutorialModalVfx::Enter() {
  // Stopped before the reset, or the old motion could overwrite the zeros.
  tween_.Kill();
  Place().SetScale(0);
  Find<CanvasGroup>()->SetAlpha(0);
  Change(1);
}

void TutorialModalVfx::Exit(std::function<void()> callback) { Change(0).OnComplete(std::move(callback)); }

Motion TutorialModalVfx::Change(float to) {
  tween_.Kill();
  tween_ = Sequence(*this).Append(Animate(*Find<CanvasGroup>()).Alpha(to, 0.3f)).Join(Animate(*this).Scale(to, 0.3f));
  return tween_;
}

TutorialModalView& TutorialModalView::Add(Builder& ui) {
  auto balloon = ui.Pinned("Balloon", {}, {480, 300}).Boxed("dialog");
  auto& view = balloon.Add<TutorialModalView>();
  // Boxed has to come first, as it supplies the image found here.
  view.background_ = *balloon.Here.Find<DsImageSolid>();
  balloon.Add<CanvasGroup>();
  view.vfx_ = balloon.Add<TutorialModalVfx>();

  auto area = balloon.Filling("Words", 40);
  area.Add<Column>(Column::Options{.ChildAlignment = Align::Center, .ExpandWidth = true});
  view.textRect_ = area.Here;
  view.Text = area.Text("strong", "");
  return view;
}

void TutorialModalView::SetButtonEnabled(bool enabled) {
  auto& text = textRect_->Place;
  // Moves the lower edge of the text from 40 to 180. In a balloon 300 high this leaves 80 for the
  // text instead of 220.
  text.SetOffsetMin({text.OffsetMin().X, enabled ? 180.0f : 40.0f});
  background_->SetColor(DsColorComponent(enabled ? "card" : "coin-wash"));
}

void TutorialModalView::SetSize(TutorialModalSize size) {
  // Unknown gets 450, the same as Large.
  float height = size == TutorialModalSize::Small ? 200 : size == TutorialModalSize::Medium ? 300 : 450;
  background_->Place().SetSize({background_->Place().Size().X, height});
}

}
