/*
 * Draws one tile and animates what changes on it. In builds the parts and remembers the letter and
 * the validation; Refresh compares the tile with these copies, so repeated calls without a change
 * animate nothing. Paint takes its colours from state_ and validated_ alone and must run after
 * either changes. The running motions are kept, so that a new one can first stop or complete its
 * predecessor.
 */
#include "mirel/games/crossword/TileController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Crossword {

namespace {

void AddNumber(Builder& piece, int number) {
  auto corner = piece.Pinned("Number", Anchors::At(0, 1), {24, 18}, {5.5f, -2});
  corner.Add<DsText>("clue-number", std::to_string(number)).SetTextAlignmentOptions(Alignment::MiddleLeft);
}

DsImage& AddArrow(Builder& piece, std::string_view icon, Anchors edge) {
  auto& arrow = piece.Pinned("Arrow", edge, {12, 12}).Add<DsImage>(icon);
  arrow.SetColor("soft");
  return arrow;
}

}

TileController& TileController::In(Builder piece, const Tile& tile) {
  auto& controller = piece.Add<TileController>();
  controller.ground_ = piece.Add<DsImageSolid>("tile");
  if (tile.Number != 0) AddNumber(piece, tile.Number);
  if (tile.ShowLeftArrows) controller.arrows_.push_back(AddArrow(piece, "next", Anchors::At(0, 0.5f)));
  if (tile.ShowTopArrows) controller.arrows_.push_back(AddArrow(piece, "down", Anchors::At(0.5f, 1)));
  controller.mark_ = piece.Pinned("Mark", Anchors::At(0.5f, 0), {22, 3}, {0, 6}).Boxed("tile-mark").Here;

  auto middle = piece.Filling("Middle");
  middle.Here.Place.SetAnchoredPosition({0, -2});  // leaves room for the number
  controller.letter_ = middle.Letter("letter", tile.AssignedLetter);
  // Remembers what is already drawn. Otherwise the first Refresh of a restored puzzle would
  // animate every old letter and validation.
  controller.shownLetter_ = tile.AssignedLetter;
  controller.validated_ = tile.Validated;
  controller.Paint();
  return controller;
}

void TileController::Refresh(const Tile& tile, TileState state) {
  if (shownLetter_ != tile.AssignedLetter) {
    shownLetter_ = tile.AssignedLetter;
    letter_->SetText(shownLetter_);
    // A pop that is still running would overwrite the scale set below. The new one grows from 0.7
    // to 1 and passes it slightly on the way, and an erased letter starts it too.
    pop_.Kill();
    letter_->Place().SetScale(0.7f);
    pop_ = Animate(letter_).Scale(1, 0.18f).With(Ease::OutBack);
  }
  // Stores the new state and repaints only if it differs from the old. It comes before the reveal,
  // which paints with the stored state.
  if (std::exchange(state_, state) != state) Paint();
  if (tile.Validated && !validated_) RevealTile();
}

void TileController::Paint() {
  // Must be in the order of TileState, whose value is the index.
  static constexpr std::string_view grounds[] = {"tile", "tile-selected", "tile-word"};
  ground_->SetSolidPreset(grounds[int(state_)]);
  // An open letter has the same colour on every ground. A validated one changes with the ground.
  letter_->SetColor(!validated_ ? "ink" : state_ == TileState::Default ? "brand" : "cell-same");
  mark_->SetActive(validated_);
}

void TileController::RevealTile() {
  validated_ = true;
  Paint();
  if (!light_) {
    light_ = Builder(Owner()).Filling("Light").Boxed("tile-light").Here;
    // Placed before its siblings, so that the letter is drawn over the light.
    light_->MoveFirst();
  }
  // The earlier sweep must end before the light is switched on, or its last step would hide the
  // light of the new one.
  sweep_.Complete();
  light_->SetActive(true);
  // The light starts with no width at the left edge. Its right side crosses the tile in 0.25
  // seconds, then its left side follows in another 0.25, so it leaves at the right.
  light_->Place.SetAnchors({{0, 0}, {0, 1}});
  sweep_ = Sequence(*this)
               .Append(Animate(light_).AnchorMax({1, 1}, 0.25f).With(Ease::InSine))
               .Append(Animate(light_).AnchorMin({1, 0}, 0.25f).With(Ease::OutSine))
               .Call([this] { light_->SetActive(false); });
}

Motion TileController::BoardComplete() {
  // Drops the selection, so that the finished board shows no cursor or marked entry.
  state_ = TileState::Default;
  Paint();
  Sequence fade(*this);
  // All arrows fade together, from 1 to 1.5 seconds after the start. A tile without arrows gives
  // an empty motion.
  for (auto& arrow : arrows_) fade.Insert(1, Animate(arrow).Alpha(0, 0.5f));
  return fade;
}

void TileController::WrongAnimation() {
  if (!alarm_) {
    alarm_ = Builder(Owner()).Filling("Alarm").Boxed("tile-alarm").Here;
    alarm_->Add<CanvasGroup>();
  }
  auto& group = *alarm_->Find<CanvasGroup>();
  // A second alarm starts again from full strength instead of continuing the old fade. It stays
  // for 0.3 seconds and fades for 0.5, and the invisible node is kept for next time.
  flash_.Kill();
  group.SetAlpha(1);
  flash_ = Animate(group).Alpha(0, 0.5f).After(0.3f);
}

}
