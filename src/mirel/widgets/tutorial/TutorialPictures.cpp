/*
 * Building blocks for the pictures in tutorial steps: a column that fills the frame, centred rows,
 * a large icon, and a hand that taps on something. A step's callback gets the column, adds its
 * rows and passes one of the new nodes to PointAt. The hand is built with scale 0 and finds its
 * place only once its motion has begun.
 */
#include "mirel/widgets/tutorial/TutorialPictures.h"

#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Tutorial {

namespace {

constexpr float HandSide = 78;
constexpr Vec2 Fingertip{0.48f, 0.88f};
constexpr Vec2 Touched{0.76f, 0.28f};  // the touched point of the target, which is beside its label

// World positions wouldn't work while the scale is 0.
Vec2 TouchedPointIn(const Node& ancestor, const Node& node) {
  // For an area with its minimum at (-50, -20) and a size of (100, 40), this gives (-50 + 76, -20
  // + 11.2) = (26, -8.8).
  Vec2 point = node.Place.Area().Min() + node.Place.Size() * Touched;
  // Each turn converts the point from the coordinates of `inner` to those of its parent. `node`
  // must be below `ancestor`, because only reaching it ends the walk.
  for (auto* inner = &node; inner != &ancestor; inner = inner->Parent())
    point = inner->Place.LocalPosition() + point * inner->Place.Scale();
  return point;
}

}

Builder AddPictureColumn(Builder& frame) {
  auto picture = frame.Filling("Step", 18);
  picture.Add<Column>(Column::Options{.Spacing = 16, .ChildAlignment = Align::Center, .ExpandWidth = true});
  return picture;
}

Node& AddHand(Builder& parent) {
  auto& hand = parent.Pinned("Hand", {}, {HandSide, HandSide}).Here;
  hand.Add<DsImage>("hand");
  hand.Place.SetPivot(Fingertip);
  hand.Place.SetScale(0);
  return hand;
}

// The hand stops after a few taps, so that an open tutorial doesn't keep drawing frames.
void PointAt(Builder& picture, Node& target) {
  auto& hand = AddHand(picture);
  // Runs 0.2 s into the sequence, so it uses the layout of that moment and not that of the
  // unfinished picture.
  auto place = [&hand, target = Ref(target)] { hand.Place.SetLocalPosition(TouchedPointIn(*hand.Parent(), *target)); };
  auto taps = Sequence(hand).Wait(0.2f).Call(place).Append(Animate(hand).Scale(1, 0.3f).With(Ease::OutBack));
  // One tap takes 0.6 + 0.15 + 0.15 = 0.9 s, so the hand comes to rest after 0.2 + 0.3 + 3 * 0.9 =
  // 3.2 s.
  for (int tap = 0; tap < 3; tap++)
    taps.Wait(0.6f).Append(Animate(hand).Scale(0.82f, 0.15f)).Append(Animate(hand).Scale(1, 0.15f));
}

Builder AddCenteredRow(Builder& picture, float spacing) { return picture.Row({.Spacing = spacing, .Stretch = false}); }

void AddEmblem(Builder& picture, std::string_view icon) { AddCenteredRow(picture).Icon(icon, 210); }

TutorialStep ReportContentStep() {
  return {TextKey::onboarding_report_content_text, [](Builder picture) {
            AddCenteredRow(picture).Round("gear");
            AddCenteredRow(picture).Icon("arrow-down", 36, "soft");
            auto& report =
                AddCenteredRow(picture).Button("Ghost", {.Text = TextKey::report_puzzle_title, .Icon = "report"});
            PointAt(picture, report.Owner());
          }};
}

}
