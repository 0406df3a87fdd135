/*
 * Moves the hand from AddHand as a pointer in the world. Show lets it appear a short way off and
 * then hands over to a loop that swings it to the position and back. One motion is kept at a time,
 * so whatever starts or hides the pointer kills the former one first.
 */
#include "mirel/widgets/tutorial/TutorialPointerVfx.h"

#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Tutorial {

TutorialPointerVfx& TutorialPointerVfx::Add(Builder& ui) {
  auto& pointer = AddHand(ui).Add<TutorialPointerVfx>();
  pointer.Hide();
  return pointer;
}

void TutorialPointerVfx::Show(Vec2 position, bool pointUp) {
  tween_.Kill();
  Owner().SetActive(true);
  // With Y = 2 and `pointUp`, the hand appears at 1.7, and the loop then swings it between 1.7 and
  // 2.
  Place().SetPosition(position + Vec2{0, pointUp ? -MoveDistance : MoveDistance});
  Place().SetScale(0);
  // The pivot is the fingertip, so the half turn leaves the tip where it is.
  Place().SetRotation(pointUp ? 0 : 180);

  auto& image = *Find<DsImage>();
  image.SetAlpha(0);
  tween_ = Sequence(*this)
               .Append(Animate(*this).Scale(1, 0.3f))
               .Join(Animate(image).Alpha(1, 0.3f))
               .OnComplete([this, position] { PlayLoopTween(position.Y); });
}

void TutorialPointerVfx::PlayLoopTween(float endY) {
  tween_.Kill();
  tween_ = Animate(*this).Y(endY, 0.5f).With(Ease::InOutQuad).Loop().BackAndForth();
}

void TutorialPointerVfx::PlayLoopClickTween(float startY, float endY) {
  tween_.Kill();
  tween_ = Sequence(*this)
               .Insert(0.8, Animate(*this).Y(endY, 1).With(Ease::InOutBack))
               .Append(Animate(*this).PunchScale({-0.3f, -0.3f}, 0.5f, {.Vibrato = 1, .Elasticity = 0.3f}))
               .Wait(0.1f)
               .Append(Animate(*this).Y(startY, 1.2f).With(Ease::InOutSine))
               .Loop();
}

void TutorialPointerVfx::Hide() {
  tween_.Kill();
  Owner().SetActive(false);
}

}
