/*
 * Shows a grid of cards that animate themselves, with a comet circling below it. A table pairs a
 * card with a plain function, and Trick calls that function on a touch and on a repeating timer.
 * The functions get the card's node and keep no state of their own.
 */
#include "mirel/gallery/Gallery.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsComponents.h"
#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/scene/ParticleSystem.h"
#include "platform/scene/TrailRenderer.h"

namespace Mirel {

namespace {

// One card that does its trick when it is touched, and by itself now and then.
class Trick : public Component {
public:
  explicit Trick(std::function<void(Node& card)> act, float pause) : Act(std::move(act)), Pause(pause) {}

protected:
  void Started() override {
    Find<DsButton>()->OnClick.push_back([this] { Act(Owner()); });
    // Both waits add up to 2.4 seconds, so the cards share one period and Pause only shifts them:
    // with 0.35 a card acts at 0.35 s and again at 2.75 s. Pause must stay below 2.4, or the
    // second wait turns negative.
    Sequence(*this).Wait(Pause).Call([this] { Act(Owner()); }).Wait(2.4f - Pause).Loop();
  }

private:
  std::function<void(Node&)> Act;
  float Pause;
};

void Pulse(Node& card) {
  Sequence(card)
      .Append(Animate(card).Scale(1.15f, 0.2f).With(Ease::OutBack))
      .Append(Animate(card).Scale(1, 0.15f).With(Ease::OutQuad));
}

void Turn(Node& card) {
  // Each turn starts upright, whatever angle an earlier turn has left behind.
  card.Place.SetRotation(0);
  Animate(card).Rotation(-360, 0.6f).With(Ease::InOutBack);
}

void Knock(Node& card) { Animate(card).PunchScale({0.2f, -0.2f}, 0.5f, {.Vibrato = 6}); }
void Refuse(Node& card) { Animate(card).ShakePosition({14, 0}, 0.4f); }

void Jump(Node& card) {
  float ground = card.Place.AnchoredPosition().Y;
  Sequence(card)
      .Append(Animate(card).AnchoredY(ground + 40, 0.2f).With(Ease::OutCubic))
      .Append(Animate(card).AnchoredY(ground, 0.45f).With(Ease::OutBounce));
}

// Needs a particle system below the card, which BuildMotionPage adds for this trick alone.
void Burst(Node& card) { card.FindBelow<ParticleSystem>()->Play(); }

void Comet(Builder ui) {
  // The comet sits 200 units from the orbit's centre, so turning the orbit carries it round, one
  // lap in four seconds.
  auto orbit = ui.Pinned("Orbit", {}, {1, 1});
  auto comet = orbit.Pinned("Comet", {}, {30, 30}, {200, 0});
  comet.Add<DsImage>("star-gold");
  auto& trail = comet.Add<TrailRenderer>();
  trail.Band.Paint = {DsColorComponent("coin").GetColor(), DsColorComponent("coin").GetColor().WithAlpha(0)};
  trail.Band.Width = 18;
  trail.Band.Lifetime = 0.6f;
  Animate(orbit.Here).Rotation(360, 4).With(Ease::Linear).Loop();
}

}

void BuildMotionPage(Builder& ui) {
  struct {
    const char *Icon, *Title;
    void (*Act)(Node&);
  } tricks[] = {{"heart-on", "Pulse", Pulse}, {"retry", "Turn", Turn},  {"bell", "Knock", Knock},
                {"lock", "Refuse", Refuse},   {"arrow-up", "Jump", Jump}, {"party", "Burst", Burst}};

  ui.Add<Column>(Column::Options{.ExpandWidth = true});
  auto grid = ui.Grid({.CellSize = {178, 178}, .Spacing = {12, 13}, .Padding = Margins::All(21), .ChildAlignment = Align::Top,
                       .Constraint = GridLayout::Fixed::Columns, .ConstraintCount = 3});
  float pause = 0;
  for (auto& [icon, title, act] : tricks) {
    auto face = grid.Pressable("Card", {.Spacing = 14, .Stretch = false});
    face.Icon(icon, 70);
    face.Text("strong", title);
    // The builder stands inside the pressable. Its parent is the node to animate, so that the face
    // moves together with its card.
    auto& card = *face.Here.Parent();
    if (act == Burst)
      face.Pinned("Confetti", {}, {}).Add<ParticleSystem>(ParticleStyle{
          .StartColor = {DsColorComponent("coin").GetColor(), DsColorComponent("flame").GetColor()},
          .Burst = 40, .Lifetime = {0.6f, 1.2f}, .Speed = {150, 420}, .Size = {8, 16}, .Spin = {-400, 400}, .Gravity = {0, -700}});
    // The pause grows by 0.35 for each card, from 0.35 to 2.1 seconds, so the six cards act one
    // after another.
    card.Add<Trick>(act, pause += 0.35f);
  }
  Comet(ui.Child("Sky", {.Grow = 1}));
}

}
