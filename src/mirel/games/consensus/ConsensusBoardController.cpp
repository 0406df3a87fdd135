/*
 * Lays out the answers of a Consensus puzzle in a scrolling grid and passes results on to their
 * items. Add builds the empty board, and Init must follow with the puzzle; the board keeps a
 * pointer to it and reads the current answers from there on each reveal. An answer's Index serves
 * as its position in both the puzzle and the items, so the two must keep the same order.
 */
#include "mirel/games/consensus/ConsensusBoardController.h"

#include "pelto/util/Lists.h"
#include "platform/layout/LayoutElement.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Consensus {

namespace {

constexpr float RowHeight = 100, Margin = 4;
constexpr int MostRowsThatFit = 4;

}

ConsensusBoardController& ConsensusBoardController::Add(Builder& column) {
  auto& scroll = Play::ScrollController::Add(column, {.Grow = 1, .Padding = Margins::Of(22, Margin)});
  auto& board = scroll.Owner().Add<ConsensusBoardController>();
  board.Owner().Name = "Board";
  board.scroll_ = scroll;
  board.grid_ = scroll.Content().Child("Answers").Here;
  scroll.Content().Add<LayoutElement>();
  return board;
}

void ConsensusBoardController::Init(const ConsensusPuzzle& puzzle) {
  puzzle_ = &puzzle;
  items_ = AddAnswers(Builder(*grid_), puzzle.Answers);
  for (int index = 0; auto& item : items_)
    item->OnClick.Subscribe(*this, [this, answer = index++] { OnClickTile.Emit(answer); });
  AdjustContentGrid();
}

// Makes the content at least as high as the window, so that a few answers are in its middle.
void ConsensusBoardController::AdjustContentGrid() {
  // The place can change before Init has made any items.
  if (items_.empty()) return;
  int rows = RowsFor(items_.size());
  float room = Place().Size().Y;
  float height = RowHeight * float(rows);
  // Up to four rows shrink to the window but do not grow past 100 each. Three rows in a window 250
  // high get 242; in one 500 high they stay at 300 and the content takes 500. Five rows stay at
  // 500 and scroll when the window is lower than 508.
  if (rows <= MostRowsThatFit) height = std::clamp(room - 2 * Margin, 0.f, height);
  grid_->Find<LayoutElement>()->Set({.MinHeight = height, .PreferredHeight = height});
  scroll_->Content().Here.Find<LayoutElement>()->Set({.MinHeight = std::max(room, height + 2 * Margin)});
}

void ConsensusBoardController::RevealLetters(const ConsensusAttemptResult& result) {
  // Copies the list, because the call may come after the jump, when the result may be gone.
  auto revealExtras = [this, extras = result.ExtraRevealsResult] {
    for (int answer : extras) Reveal(answer);
  };
  if (!result.Answer) return revealExtras();
  scroll_->ScrollTo(items_.at(*result.Answer)->Owner());
  Reveal(*result.Answer);
  Sequence(*this).Wait(ConsensusGuessItemController::JumpSeconds).Call(revealExtras);
}

void ConsensusBoardController::SetChoosing(bool choosing) {
  for (auto& answer : puzzle_->Answers) {
    if (choosing) Reveal(answer.Index);  // the player needs to see all revealed letters before choosing
    items_[answer.Index]->SetChoosing(choosing);
  }
}

Task<> ConsensusBoardController::BoardVictoryAnimation() {
  for (auto& answer : puzzle_->Answers) Reveal(answer.Index);  // the last answers may have been found by hints
  co_await Sequence(*this).Wait(0.6f);

  // Shuffles a copy, as items_ must stay in Index order.
  auto order = items_;
  ShuffleInPlace(order);
  Sequence pops(*this);
  for (int turn = 1; auto& item : order) pops.Insert(0.066 * turn++, item->Pop());
  co_await pops.Wait(0.3f);
}

}
