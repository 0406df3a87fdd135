#include "drive/ShownHand.h"

#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"

namespace Drive {

ShownHand::~ShownHand() {
  if (canvas_) canvas_->Destroy();
}

void ShownHand::Build() {
  canvas_ = Engine::Current().Tree.Root().AddChild("ShownHand");
  canvas_->Add<Canvas>(0, SortingLayer::Debug);
  Builder canvas(*canvas_);
  hand_ = Mirel::Tutorial::AddHand(canvas);
}

void ShownHand::Approach(Vec2 pixel) {
  if (!Camera::Main()) return;
  if (!hand_) Build();
  Canvas::FitAll();

  Vec2 goal = Camera::Main()->ToWorld(pixel);
  if (hand_->Place.Scale().X == 0) hand_->Place.SetPosition(goal);
  motion_.Kill();
  motion_ = Sequence(*hand_)
                .Append(Animate(hand_).Scale(1, 0.2f))
                .Append(Animate(hand_).Position(goal, 0.35f).With(Ease::InOutQuad));
}

void ShownHand::PressAt(Vec2 pixel) {
  if (!hand_ || !Camera::Main()) return;
  motion_.Kill();
  hand_->Place.SetPosition(Camera::Main()->ToWorld(pixel));
  hand_->Place.SetScale(0.78f);
}

void ShownHand::Lift() {
  if (!hand_) return;
  motion_ = Sequence(*hand_).Append(Animate(hand_).Scale(1, 0.2f)).Wait(0.3f).Append(Animate(hand_).Scale(0, 0.15f));
}

}
