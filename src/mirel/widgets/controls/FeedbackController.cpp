/*
 * Shows a toast with an icon and a short text, coloured by whether the news is good. Add builds
 * the bubble once and hides it, and each ShowFeedback refills, resizes and pops up that same
 * bubble. ForceHide is the common way out: a press, the timeout and the next message all go
 * through it.
 */
#include "mirel/widgets/controls/FeedbackController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/Button.h"

namespace Mirel {

namespace {

constexpr float MaxWidth = 480, SideMargin = 20, IconSize = 26, Spacing = 10;

}

FeedbackController& FeedbackController::Add(Builder& ui, Anchors anchors, Vec2 offset) {
  auto place = ui.Pinned("ToastPlace", anchors, {}, offset);
  auto& toast = place.Add<FeedbackController>();

  // The bubble is centred across the place, and the anchor's lower Y decides its height there.
  auto bubble = place.Pinned("Toast", Anchors::At(0.5f, anchors.Min.Y), {MaxWidth, 0}).Boxed("toast");
  bubble.Add<Row>(
      Row::Options{.Spacing = Spacing, .Padding = Margins::Of(SideMargin, 13), .ChildAlignment = Align::Center});
  // Only the height follows the content. The width is set by ShowFeedback, which can therefore
  // pass 0 as the height.
  bubble.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  bubble.Add<Button>().OnClick.Subscribe(toast, [&toast] { toast.ForceHide(); });
  toast.icon_ = bubble.Icon("check", IconSize, "on-brand");
  toast.text_ = bubble.Text("card", "", {.Color = "on-brand"});
  toast.text_->Owner().Name = "ToastText";
  toast.bubble_ = bubble.Here;
  bubble.Here.SetActive(false);
  return toast;
}

void FeedbackController::ShowFeedback(const Words& text, FeedbackViewColor color) {
  // Also stops the timer of the previous message, which would otherwise hide this one too early.
  ForceHide();
  bool good = color == FeedbackViewColor::Green;
  bubble_->Find<DsImageSolid>()->SetColor(DsColorComponent(good ? "ok" : "bad"));
  icon_->SetSprite(DsImageComponent(good ? "check" : "info"));
  text_->SetText(text);

  bubble_->SetActive(true);
  // A text 200 wide gives 200 + 10 + 26 + 40 = 276. One of 450 would give 526 and is cut to
  // MaxWidth, 480.
  float width = text_->Wanted(Axis::Horizontal).Preferred + Spacing + IconSize + 2 * SideMargin;
  bubble_->Place.SetSize({std::min(std::ceil(width), MaxWidth), 0});
  bubble_->Place.SetScale(0.7f);
  entry_ = Animate(bubble_).Scale(1, 0.2f).With(Ease::OutBack);
}

void FeedbackController::ShowFeedback(const Words& text, float seconds, FeedbackViewColor color) {
  ShowFeedback(text, color);
  // The timer has to start after the call above, because that call kills any running timeout.
  timeout_ = Sequence(*this).Wait(seconds).Call([this] { ForceHide(); });
}

void FeedbackController::ForceHide() {
  entry_.Kill();
  timeout_.Kill();
  bubble_->SetActive(false);
}

}
