/*
 * Builds the motions that bring the logo and the buttons in, send them away and bounce one button
 * at intervals. Entering and leaving share one handle, so starting either stops the other, while
 * the loop and its bounce have handles of their own and can run beside them. The public refs must
 * be filled before a motion starts.
 */
#include "mirel/screens/home/HomePageVfx.h"

#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/Image.h"

namespace Mirel::Home {

void HomePageVfx::EnterHome() {
  gameplayTween_.Kill();
  Sequence entry(*this);
  Logo->SetAlpha(0);
  Logo->Place().SetScale(0.8f);
  entry.Insert(0, Animate(*Logo).Scale(1, 1).With(Ease::OutQuad));
  entry.Insert(0, Animate(*Logo).Alpha(1, 1));

  double start = 0;
  // Going backwards lets the last button start first: with three buttons the third starts at 0,
  // the second at 0.2 and the first at 0.4 seconds.
  for (auto& button : CenterButtons | std::views::reverse) {
    auto& place = button->Place;
    // The resting height is read before the button is moved away, because the motion must end
    // there.
    float rest = place.AnchoredPosition().Y;
    place.SetPosition({place.Position().X, ButtonFinalPos->Place.Position().Y});
    entry.Insert(start, Animate(*button).AnchoredY(rest, 0.8f).With(Ease::OutQuad));
    start += Interval;
  }
  gameplayTween_ = entry;
}

void HomePageVfx::GoToGameplay(std::function<void()> onGone) {
  gameplayTween_.Kill();
  Sequence leave(*this);
  for (double start = 0; auto& button : CenterButtons) {
    leave.Insert(start, Animate(*button).Y(ButtonFinalPos->Place.Position().Y, 0.8f).With(Ease::InQuad));
    start += Interval;
  }
  auto& target = LogoFinalPos->Place;
  leave.Insert(Interval, Animate(*Logo).Size(target.Size(), 1).With(Ease::InOutSine));
  leave.Insert(Interval, Animate(*Logo).Position(target.Position(), 1).With(Ease::InOutSine));
  leave.Insert(Interval, Animate(*Logo).Alpha(0, 0.8f));
  leave.Insert(Interval, Animate(*Settings).AnchoredX(150, 0.5f).With(Ease::OutQuad));
  leave.OnComplete(std::move(onGone));
  gameplayTween_ = leave;
}

void HomePageVfx::NewPuzzleAttentionLoop() {
  attentionTween_.Kill();
  attentionTween_ = Sequence(*this).Wait(NewPuzzleAttentionCooldown).Call([this] { NewPuzzleBounce(); }).Loop();
}

void HomePageVfx::NewPuzzleBounce() {
  buttonBounce_.Kill();
  // `at` throws if there are fewer than two buttons.
  buttonBounce_ = Animate(*CenterButtons.at(1)).PunchScale({0.1f, 0.1f}, 0.5f, {.Vibrato = 0, .Elasticity = 1});
}

}
