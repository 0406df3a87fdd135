/*
 * Builds a grid of cards that each show one animation, over and over. Samples lists the moves,
 * Card builds a picture with them, and Actor plays them: it comes in, acts, rests and goes out. A
 * click on a card plays its moves at once. Cards with an idle animation run that by themselves,
 * and their Actor finds nothing to play.
 */
#include "drive/gallery/Gallery.h"
#include "drive/gallery/Reward.h"
#include "pelto/animation/Kinorations.h"
#include "pelto/design/DsImage.h"
#include "platform/frame/Wait.h"
#include "platform/ui/Mask.h"

namespace Drive {

namespace {

using enum KinorationPreset;

class Actor : public Component {
public:
  explicit Actor(float pause) : pause_(pause) {}

protected:
  void Started() override {
    // Goes out first, as the picture is usually there when the card is clicked. The rehearsal
    // isn't stopped by a click and goes on beside it.
    FindAbove<DsButton>()->OnClick.Subscribe(*this, [this] { Run(Act({Outro, Intro, Action})); });
    Run(Rehearse());
  }

private:
  // The list is taken by value, because the task goes on after the caller's temporary list is
  // gone. Moves that a sample lacks are skipped, and an interrupted one doesn't hold up the next.
  Task<> Act(std::vector<KinorationPreset> presets) {
    for (auto preset : presets)
      if (Find<Kinorator>()->Plays(preset)) co_await Find<Kinorator>()->PlayAnimation(preset).OrInterrupted();
  }
  Task<> Rehearse() {
    co_await Seconds(pause_);
    for (;;) {
      co_await Act({Intro, Action});
      // Also keeps the loop from running without a pause on cards that have none of these moves,
      // where Act returns without waiting.
      co_await Seconds(2);
      co_await Act({Outro});
    }
  }

  float pause_;
};

struct Sample {
  const char *Icon, *Title;
  PerPreset<KinorationPresetSetup> Moves;
};

std::vector<Sample> Samples() {
  using enum MoveFromBorderDirections;
  return {{"star-gold", "Pop", {.Intro = PopIn(), .Outro = PopOut()}},
          {"arrow-up", "Rise", {.Intro = RiseIn(), .Outro = SinkOut()}},
          {"eye", "Fade", {.Intro = FadeIn(), .Outro = FadeOut()}},
          {"next", "Slide", {.Intro = SpecialMoveFromBorder(FromLeft), .Outro = SpecialMoveFromBorder(ToRight)}},
          {"heart-on", "Pulse", {.Action = Pulse()}},
          {"avatar-5", "Jump", {.Action = Jump()}},
          {"bell", "Nudge", {.Action = Nudge()}},
          {"lock", "Refuse", {.Action = Refuse()}},
          {"coin", "Vanish", {.Intro = PopIn(), .Outro = Vanish()}},
          {"party", "Burst", {}},
          {"sun", "Breathe", {.Idle = Breathe()}},
          {"retry", "Spin", {.Idle = Spin()}}};
}

// Makes a burst of 40 pieces in two colours that fly apart and are pulled down. It lives on a
// canvas of its own, so its order can differ from that of the cards.
ParticleSystem& Confetti(Builder& ui) {
  auto sky = ui.Pinned("Confetti", {}, {});
  sky.Add<Canvas>(1).OverrideSorting(true);  // above all other cards
  return sky.Add<ParticleSystem>(
      ParticleStyle{.StartColor = {DsColorComponent("coin").GetColor(), DsColorComponent("flame").GetColor()},
                    .Burst = 40,
                    .Lifetime = {0.6f, 1.2f},
                    .Speed = {150, 420},
                    .Size = {8, 16},
                    .Spin = {-400, 400},
                    .Gravity = {0, -700}});
}

// Takes the sample by value, as its moves may be filled in below.
void Card(Builder& grid, Sample sample, float pause) {
  auto card = grid.Pressable("Card", {.Padding = {.Top = 8, .Bottom = 12}});
  auto stage = card.Child("Stage", {.Grow = 1});
  auto actor = stage.Pinned("Actor", {}, {52, 52});
  // True for "Burst", whose moves are left empty in Samples because its particles need the stage
  // of a card, which is built here.
  if (!sample.Moves.Idle && !sample.Moves.Intro && !sample.Moves.Action)
    sample.Moves.Action = {EngineParticles(Confetti(stage)), Pulse(1.3f)};
  // The sliding picture crosses the border of its stage, and the mask cuts off what lies outside.
  // The title is made a string so that the text is compared and not the pointer.
  if (sample.Title == std::string("Slide")) stage.Add<Mask>();

  actor.Add<DsImage>(sample.Icon);
  auto& moves = actor.Animated(sample.Moves);
  // Only samples with an idle animation play from the start, and they also begin in that state.
  // The others wait for Actor.
  moves.PlayOnStart = bool(sample.Moves.Idle);
  if (moves.PlayOnStart) moves.InitialStateKinorationPreset = Idle;
  actor.Add<Actor>(pause);
  card.Text("small", sample.Title);
}

}

void BuildMotionPage(Builder& ui) {
  ui.Add<Column>(Column::Options{.ExpandWidth = true});
  auto grid = ui.Grid({.CellSize = {131, 131},
                       .Spacing = {11, 12},
                       .Padding = {.Left = 21, .Right = 21, .Top = 8, .Bottom = 22},
                       .ChildAlignment = Align::Top,
                       .Constraint = GridLayout::Fixed::Columns,
                       .ConstraintCount = 4});
  float pause = 0;
  // The pause grows before each card is made, so the first begins after 0.2 seconds and the
  // twelfth after about 2.4, and the cards don't move in step.
  for (auto& sample : Samples()) Card(grid, sample, pause += 0.2f);
  ui.Add(RewardTemplate);
}

}
