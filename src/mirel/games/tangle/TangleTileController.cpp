/*
 * Draws one letter tile and its reactions. Show and SetSelected store what the tile stands for,
 * and Paint derives all colours and marks from that. A refused letter is shown without being
 * stored, and the two animations share move_, so a new one first completes the old.
 */
#include "mirel/games/tangle/TangleTileController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Tangle {

namespace {

// The names of a tile's background and of the colour for its letter and tick.
struct Look {
  std::string_view Solid, Ink;
};

constexpr Look Plain{"tangle-tile", "ink"}, Changed{"tangle-changed", "ink"}, Selected{"tangle-selected", "on-coin"};
constexpr Look Correct{"tangle-right", "on-brand"}, ChangedCorrect{"tangle-changed-right", "on-brand"};
constexpr Look Goal{"tangle-end", "ink"}, GoalReached{"tangle-end-right", "on-tangle-match"};

}

TangleTileController& TangleTileController::In(Builder tile, bool isEndLine) {
  auto& controller = tile.Boxed("clear").Add<TangleTileController>();
  controller.isEndLine_ = isEndLine;
  auto face = tile.Filling("Face");
  controller.face_ = face.Add<DsImageSolid>("tangle-tile");
  controller.label_ = face.Filling("Inner", 6).Letter("tangle-letter", "");
  controller.tick_ = face.Filling("Tick").Add<DsImage>("check");
  // The tick takes a fifth of the face's side near the top right corner, and grows with the tile.
  controller.tick_->Place().SetAnchors({{0.72f, 0.72f}, {0.92f, 0.92f}});
  controller.cursor_ = face.Pinned("Cursor", Anchors::At(0.5f, 0), {40, 5}, {0, 9}).Boxed("dot", "on-coin").Here;
  return controller;
}

void TangleTileController::Show(const Rung::Letter& letter, bool changed) {
  // Ends a running shake or pop before the new letter is shown.
  move_.Complete();
  letter_ = letter;
  changed_ = changed;
  label_->SetText(letter.Capital);
  Paint();
}

void TangleTileController::SetSelected(bool selected) {
  selected_ = selected;
  Paint();
}

// Later lines win: the finishing word's look goes over selection, and selection over changed and
// correct. A selected correct tile has the Selected colours but still shows its tick.
void TangleTileController::Paint() {
  auto look = letter_.Correct ? Correct : Plain;
  if (changed_) look = letter_.Correct ? ChangedCorrect : Changed;
  if (selected_) look = Selected;
  if (isEndLine_) look = letter_.Correct ? GoalReached : Goal;

  face_->SetDesign({.Solid = look.Solid});
  label_->SetColor(look.Ink);
  tick_->SetColor(look.Ink);
  tick_->Owner().SetActive(letter_.Correct);
  cursor_->SetActive(selected_);
}

void TangleTileController::Refuse(const std::string& capital) {
  move_.Complete();
  label_->SetText(capital);
  // letter_ is untouched, so after 0.4 seconds the callback puts back the letter that really
  // stands there.
  move_ = Animate(label_).ShakePosition({8, 0}, 0.4f).OnComplete([this] { label_->SetText(letter_.Capital); });
}

void TangleTileController::DoCorrectAnim() {
  move_.Complete();
  // Grows by 5% and returns to 1, a quarter of a second in all.
  move_ = Sequence(*this)
              .Append(Animate(face_).Scale(1.05f, 0.125f).With(Ease::OutBack))
              .Append(Animate(face_).Scale(1, 0.125f));
}

bool TangleTileController::Press(const Pointer&) {
  // Refuses the press before the face sinks.
  if (isEndLine_) return false;
  face_->Sink(true);
  return true;
}

void TangleTileController::Release(const Pointer&) { face_->Sink(false); }

}
