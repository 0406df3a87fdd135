/*
 * Shows the spelled letters as a row of chips and plays the outcome of an attempt. Letters are
 * added and removed at the right end, and FitRow adapts the row after each change. For a correct
 * or bonus word, ReleaseChips detaches the chips, which fly to their targets and are destroyed
 * there. For a wrong or repeated word they stay in the row until RemoveLastLetter or Clear takes
 * them away.
 */
#include "mirel/games/permuto/PermutoSelectedLettersController.h"

#include "mirel/games/permuto/PermutoBoardController.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"

namespace Mirel::Permuto {

namespace {

// Rim is also the margin at the ends of the row, so a row with one chip is as wide as it is high.
constexpr float ChipSide = 60, Gap = 3, Rim = (PermutoSelectedLettersController::Height - ChipSide) / 2;
constexpr float MoveToPosDelay = 0.6f, Stagger = 0.055f, FlightSeconds = 0.33f;

// Returns the time in seconds after which a chip bounces and glows, so that they do so one after another.
float TurnOf(std::size_t place) { return 0.01f + 0.05f * float(place); }

Motion Bounce(Node& chip, std::size_t place) {
  return Sequence(chip)
      .Wait(TurnOf(place))
      .Append(Animate(chip).Scale(1.2f, 0.1f).With(Ease::OutSine))
      .Append(Animate(chip).Scale(1, 0.1f).With(Ease::InSine));
}

Motion Glow(Node& chip, std::size_t place) {
  auto& light = Builder(chip).Filling("Glow", 3).Boxed("dot", "on-brand").Here;
  auto sweep = [&light](float direction) {
    Material material("Sweep");
    material.Set("_Direction", direction);
    light.Find<Box>()->SetMaterial(material);
  };
  // Sets the starting look at once, because the animation doesn't begin until TurnOf has passed.
  sweep(1);
  return Sequence(chip)
      .Append(Bounce(chip, place))
      .Insert(TurnOf(place), Animate(chip).Between(1.0f, -2.5f, 0.3f, sweep).With(Ease::Linear));
}

// The glow ends before the flight: the chip in place 2 glows from 0.11 to 0.41 seconds, takes off
// at 0.71 and lands at 1.04.
float StartOf(std::size_t place) { return MoveToPosDelay + Stagger * float(place); }

void Fly(Node& chip, std::size_t place, const Node& target, float scale) {
  // The goal is fixed here, so a target that moves later isn't followed.
  Vec2 goal = target.Place.WorldArea().Center();
  Sequence(chip)
      .Append(Glow(chip, place))
      .Insert(StartOf(place), Animate(chip).Position(goal, FlightSeconds).With(Ease::InOutCubic))
      .Join(Animate(chip).Scale(scale, FlightSeconds))
      .OnComplete([&chip] { chip.Destroy(); });
}

}

PermutoSelectedLettersController& PermutoSelectedLettersController::In(Builder place) {
  auto& controller = place.Add<PermutoSelectedLettersController>();
  controller.flying_ = place.Pinned("Flying", {}, {}).Here;
  controller.row_ = place.Pinned("Spelled", {}, {Height, Height}).Boxed("pill").Here;
  controller.row_->SetActive(false);
  return controller;
}

void PermutoSelectedLettersController::Init(const PermutoColors& colors) {
  colors_ = colors;
  row_->Find<DsImageSolid>()->SetColor({}, colors.Edge);
}

void PermutoSelectedLettersController::AddLetter(const std::string& letter) {
  // Measured from the row's left edge, with 63 from chip to chip: the third has its middle at Rim
  // + 30 + 126.
  float middle = Rim + ChipSide / 2 + float(chips_.size()) * (ChipSide + Gap);
  auto chip = Builder(*row_).Pinned("Chip", Anchors::At(0, 0.5f), {ChipSide, ChipSide}, {middle, 0});
  chip.Add<DsImageSolid>("permuto-chip").SetColor(colors_.Fill, colors_.Lip);
  chip.Filling("Text", 2).Letter("letter", ToCultureUpper(letter)).SetColor("on-brand");
  chip.Here.Place.SetPivot({0.5f, 0.5f});
  chip.Here.Place.SetScale(0);
  chips_.emplace_back(chip.Here);
  FitRow();
  Animate(chip.Here).Scale(1, 0.2f).With(Ease::OutBack);
}

void PermutoSelectedLettersController::RemoveLastLetter() {
  chips_.back()->Destroy();
  chips_.pop_back();
  FitRow();
}

void PermutoSelectedLettersController::Clear() {
  while (!chips_.empty()) RemoveLastLetter();
}

void PermutoSelectedLettersController::FitRow() {
  resize_.Kill();
  row_->SetActive(!chips_.empty());
  // Shrinks without animation to the width for one chip, so the next first letter needs no
  // widening.
  if (chips_.empty()) return row_->Place.SetSizeDelta({Height, Height});

  float width = 2 * Rim + float(chips_.size()) * (ChipSide + Gap) - Gap;
  resize_ = Animate(row_).SizeDelta({width, Height}, 0.2f).With(Ease::OutBack);
}

std::vector<Ref<Node>> PermutoSelectedLettersController::ReleaseChips() {
  // Brings the row to its final width first, since the chips' positions, read below, depend on it.
  resize_.Complete();
  auto chips = std::exchange(chips_, {});
  for (auto& chip : chips) {
    // The chip gets a new parent, so its position is saved and set again to keep it in the same
    // spot.
    Vec2 position = chip->Place.Position();
    chip->MoveTo(*flying_);
    chip->Place.SetPosition(position);
  }
  FitRow();
  return chips;
}

// cells must follow the order of the letters, with one for each chip. A tile is revealed when its
// chip lands, and the motion ends 0.3 seconds after the last landing.
Motion PermutoSelectedLettersController::AnimLettersCorrect(PermutoBoardController& board, const Cells& cells) {
  float chipWidth = ChipSide * Place().ToWorld().Stretch();
  Sequence landings(*this);
  for (std::size_t place = 0; auto& chip : ReleaseChips()) {
    Cell cell = cells.at(place);
    auto& tile = board.GetTile(cell);
    Fly(*chip, place, tile, tile.Place.WorldArea().Width / chipWidth);
    landings.Insert(StartOf(place++) + FlightSeconds, [&board, cell] { board.Reveal(cell); });
  }
  return landings.Wait(0.3f);
}

// Gives the caller nothing to wait for. The row is empty at once, so new letters can be added
// during the flight.
void PermutoSelectedLettersController::AnimBonusWord(const Node& counter) {
  for (std::size_t place = 0; auto& chip : ReleaseChips()) Fly(*chip, place++, counter, /*scale=*/0.5f);
}

Motion PermutoSelectedLettersController::AnimLettersWrong() {
  for (auto& chip : chips_) chip->Find<DsImageSolid>()->SetColor("bad", "bad-lip");
  // The middle stroke is twice as long and takes twice the time, which keeps the average speed
  // even.
  return Sequence(*this)
      .Append(Animate(row_).AnchoredX(10, 0.07f))
      .Append(Animate(row_).AnchoredX(-10, 0.14f))
      .Append(Animate(row_).AnchoredX(0, 0.07f))
      .Wait(0.12f);
}

Motion PermutoSelectedLettersController::AnimRepeatedWord() {
  for (std::size_t place = 0; auto& chip : chips_) Bounce(*chip, place++);
  // The wait is the same for any number of chips; the sixth ends its bounce at 0.26 + 0.2 = 0.46
  // seconds.
  return Sequence(*this).Wait(0.5f);
}

}
