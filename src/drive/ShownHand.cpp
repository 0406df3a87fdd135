/*
 * Draws a hand on its own canvas and moves it by animations, for which the caller must let time
 * pass. Approach builds the hand at its first use. Approach and PressAt stop the running motion
 * before they place the hand, or it would be pulled away again. A scale of 0 marks the hand as
 * hidden.
 */
#include "drive/ShownHand.h"

#include "mirel/play/keyboard/KeyboardController.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"

namespace Drive {

constexpr float ApproachSeconds = 0.7f, HopSeconds = 0.12f;

ShownHand::~ShownHand() {
  if (canvas_) canvas_->Destroy();
}

void ShownHand::Build() {
  canvas_ = Engine::Current().Tree.Root().AddChild("ShownHand");
  canvas_->Add<Canvas>(0, SortingLayer::Debug);
  Builder canvas(*canvas_);
  hand_ = Mirel::Tutorial::AddHand(canvas);
}

bool ShownHand::IsTyping(Vec2 goal) const {
  auto* keys = Engine::Current().Tree.Root().FindBelow<Mirel::Play::KeyboardController>();
  if (!keys || hand_->Place.Scale().X == 0) return false;
  auto area = keys->Place().WorldArea();
  return area.Contains(goal) && area.Contains(hand_->Place.Position());
}

float ShownHand::Approach(Vec2 pixel) {
  if (!Camera::Main()) return 0;
  if (!hand_) Build();
  Canvas::FitAll();

  Vec2 goal = Camera::Main()->ToWorld(pixel);
  motion_.Kill();
  if (IsTyping(goal)) {
    motion_ =
        Sequence(*hand_).Append(Animate(hand_).Scale(1, HopSeconds)).Join(Animate(hand_).Position(goal, HopSeconds));
    return HopSeconds;
  }
  // A hidden hand appears at the goal instead of gliding there from its last place.
  if (hand_->Place.Scale().X == 0) hand_->Place.SetPosition(goal);
  // The motion takes 0.2 + 0.35 = 0.55 seconds, so the hand rests for 0.15 seconds before the
  // press.
  motion_ = Sequence(*hand_)
                .Append(Animate(hand_).Scale(1, 0.2f))
                .Append(Animate(hand_).Position(goal, 0.35f).With(Ease::InOutQuad));
  return ApproachSeconds;
}

void ShownHand::PressAt(Vec2 pixel) {
  if (!hand_ || !Camera::Main()) return;
  motion_.Kill();
  hand_->Place.SetPosition(Camera::Main()->ToWorld(pixel));
  hand_->Place.SetScale(0.78f);
}

void ShownHand::Lift() {
  if (!hand_) return;
  // Unless another motion stops this one, the hand is gone after 0.2 + 0.3 + 0.15 = 0.65 seconds.
  motion_ = Sequence(*hand_).Append(Animate(hand_).Scale(1, 0.2f)).Wait(0.3f).Append(Animate(hand_).Scale(0, 0.15f));
}

}
