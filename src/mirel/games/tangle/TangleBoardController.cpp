/*
 * Shows a word ladder as a scrolling list of past words, the current word and empty lines to come,
 * with the goal fixed below it. Init builds the parts and must run before any update, since it
 * sets the layout and the tiles. UpdateBoard then compares the puzzle's rungs with history_ to
 * change only the past lines that differ, and animates when exactly one step was added. Clicks on
 * the current word leave through ClickTile, and the selection is set from outside with SelectTile.
 */
#include "mirel/games/tangle/TangleBoardController.h"

#include "mirel/play/board/ScrollController.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsText.h"
#include "platform/layout/Layout.h"
#include "platform/layout/LayoutElement.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Tangle {

namespace {

constexpr float Rim = 16, RimBelow = 22;  // there is more room below, for the lower edge of the current word
constexpr float Step = 0.1f;              // seconds from one tile to the next

void Grow(Node& piece, int turn) {
  // The piece is hidden at once, and not only when its turn comes. Turn 3 waits for 0.3 s and is
  // full size after 0.6 s.
  piece.Place.SetScale(0);
  Animate(piece).Scale(1, 0.3f).After(Step * float(turn));
}

Motion Swell(Node& piece) {
  return Sequence(piece)
      .Append(Animate(piece).Scale(1.05f, 0.2f).With(Ease::OutBack))
      .Append(Animate(piece).Scale(1, 0.1f));
}

}

TangleBoardController& TangleBoardController::In(Builder area) {
  area.Add<Column>(Column::Options{.ChildAlignment = Align::Top});  // the steps stand still when the board grows
  auto card = area.Panel("tangle-board", {.Width = Width}).Named("Card");
  auto& board = area.Add<TangleBoardController>();
  board.card_ = card.Here;
  board.scroll_ = Play::ScrollController::Add(card, {.Padding = {.Top = Rim, .Bottom = RimBelow}});
  return board;
}

void TangleBoardController::Init(const TanglePuzzle& puzzle) {
  auto& layout = layout_.emplace(Width, puzzle.Length());
  auto content = scroll_->Content();
  // The order in which these three are added is their order on the screen: past lines, current
  // word, coming lines.
  pastLines_ = content.Column().Named("PastLines").Here;
  auto input = content.Child("Input", {.Height = layout.Side()});
  inputLine_ = input.Here;
  inputMarks_ = input.Filling("Marks").Here;
  inputWordLine_ = AddTiles(input, 0, /*isEndLine=*/false);
  comingLines_ = content.Column().Named("ComingLines").Here;

  // The goal belongs to the card and not to the scrolled content, so it stays in view.
  auto end = Builder(*card_).Child("Goal", {.Height = layout.Side() + 2 * Rim}).Boxed("tangle-goal");
  AddBadgePlace(end, layout, Rim + layout.Side() / 2).Add<DsImage>("flag").SetColor("tangle");
  endWordLine_ = AddTiles(end, Rim, /*isEndLine=*/true);
  // UpdateBoard reads the goal's letters, so they must be set before it is called.
  goal_ = GoalOf(puzzle);
  UpdateBoard(puzzle);
}

// If a long ladder is opened again, it is scrolled to its current word.
void TangleBoardController::Started() {
  // Without Init there is no line to scroll to yet.
  if (inputLine_) scroll_->ScrollTo(*inputLine_, RimBelow, /*seconds=*/0);
}

TangleBoardController::Tiles TangleBoardController::AddTiles(Builder& line, float top, bool isEndLine) {
  Tiles tiles;
  float side = layout_->Side();
  for (int place = 0; place < layout_->Count; place++) {
    auto name = fmt::format("{}-{}", isEndLine ? "Goal" : "Tile", place);
    auto& tile = TangleTileController::In(AddPiece(line, name, {layout_->Middle(place), top + side / 2}, {side, side}),
                                          isEndLine);
    // Only the tiles of the current word can be clicked. The goal is just for comparison.
    if (!isEndLine) tile.OnClick.Subscribe(*this, [this, place] { ClickTile.Emit(place); });
    tiles.emplace_back(tile);
  }
  return tiles;
}

void TangleBoardController::UpdateBoard(const TanglePuzzle& puzzle) {
  auto rungs = RungsOf(puzzle, puzzle.WordsAttempted);
  auto& current = rungs.back();
  // True if the rungs without their last one are just what was shown before. Going from 3 rungs to
  // 4 fits, if the first 3 are unchanged. An undone step, a repeated update or the first drawing
  // doesn't, and so is not animated.
  bool oneStepMore = !history_.empty() && std::ranges::equal(history_, std::span(rungs).first(rungs.size() - 1));

  SelectTile(std::nullopt);
  // This still needs the old history_, which is replaced further down.
  UpdatePastLines(rungs, oneStepMore);
  UpdateInputLine(current);
  if (oneStepMore && current.Changed && current.Letters[*current.Changed].Correct)
    InputTile(*current.Changed).DoCorrectAnim();

  Builder coming(*comingLines_);
  coming.Here.DestroyChildren();
  for (int number = current.Number + 1; number < int(puzzle.OptimalPath.size()); number++)
    AddComingLine(coming, *layout_, number);

  history_ = std::move(rungs);
  // The height is worked out from the number of lines, so this has to wait until they are all in
  // place.
  FitWindow();
}

void TangleBoardController::UpdatePastLines(const std::vector<Rung>& rungs, bool animate) {
  Builder lines(*pastLines_);
  auto past = std::span(rungs).first(rungs.size() - 1);
  // The last entry of history_ was the current word and has no past line. The number of lines
  // therefore tells how many entries are on show.
  auto shown = std::span(history_).first(lines.Here.Children().size());
  // Counts the lines at the start that can stay. If A, B, C are shown and A, B, D, E are wanted, 2
  // are kept, C is destroyed, and D and E are added. The loop below relies on Destroy taking a
  // line out of the children at once.
  auto kept = std::size_t(std::ranges::mismatch(past, shown).in1 - past.begin());
  while (lines.Here.Children().size() > kept) lines.Here.Children().back()->Destroy();

  for (auto& rung : past.subspan(kept)) {
    auto beads = AddPastLine(lines, *layout_, rung);
    if (!animate) continue;
    for (int turn = 0; auto& bead : beads) Grow(*bead, turn++);
  }
}

void TangleBoardController::UpdateInputLine(const Rung& current) {
  for (int place = 0; place < layout_->Count; place++) {
    // Changed can be empty, and then it equals no place, so no tile is marked as changed.
    InputTile(place).Show(current.Letters[place], current.Changed == place);
    // A goal tile shows its own letter, but takes its correctness from the current word, so both
    // tiles of a place agree.
    endWordLine_[place]->Show({goal_.Letters[place].Capital, current.Letters[place].Correct}, /*changed=*/false);
  }

  Builder marks(*inputMarks_);
  marks.Here.DestroyChildren();
  auto lead = marks.Pinned("Lead", Anchors::At(0, 1), {Width, LineLayout::Lead}, {0, LineLayout::Lead});
  AddThread(lead, *layout_, current);
  auto badge = AddBadgePlace(marks, *layout_, layout_->Side() / 2).Named("StepNumber").Boxed("dot", "tangle");
  if (current.Number == 0)
    badge.Pinned("Start", {}, {14, 14}).Boxed("dot", "on-brand");
  else
    badge.Letter("card", std::to_string(current.Number)).SetColor("on-brand");

  auto& column = *pastLines_->Find<Column>();
  auto options = column.Get();
  // Leaves room above the current word for the thread that leads to it. The starting word has
  // nothing above it.
  options.Padding.Bottom = current.Number == 0 ? 0 : LineLayout::Lead;
  column.Set(options);
}

void TangleBoardController::FitWindow() {
  auto lines = pastLines_->Children().size() + comingLines_->Children().size();
  float height = float(lines) * (LineLayout::Lead + LineLayout::StripHeight) + layout_->Side() + Rim + RimBelow;
  // The window asks for the height of its whole content, with one lead and one strip for each past
  // or coming line. The minimum of 0 lets it become smaller, and then the content scrolls.
  scroll_->Find<LayoutElement>()->Set({.MinHeight = 0, .PreferredHeight = height});
  scroll_->ScrollTo(*inputLine_, RimBelow);
}

void TangleBoardController::SelectTile(std::optional<int> place) {
  // The old tile is released first, so at most one is selected. An empty place just clears the
  // selection and doesn't scroll.
  if (selected_) InputTile(*selected_).SetSelected(false);
  selected_ = place;
  if (!selected_) return;
  InputTile(*selected_).SetSelected(true);
  scroll_->ScrollTo(*inputLine_, RimBelow);
}

void TangleBoardController::PlaySpawnBoardVfx() {
  for (int place = 0; place < layout_->Count; place++) {
    Grow(inputWordLine_[place]->Owner(), place);
    // The goal appears from the other end. With 5 tiles, place 0 starts at once in the current
    // word and after 0.4 s in the goal.
    Grow(endWordLine_[place]->Owner(), layout_->Count - 1 - place);
  }
}

Task<> TangleBoardController::PlayEndGameVfx() {
  SelectTile(std::nullopt);
  Sequence wave(*this);
  for (int place = 0; place < layout_->Count; place++) {
    wave.Insert(Step * float(place), Swell(inputWordLine_[place]->Owner()));
    wave.Insert(Step * float(layout_->Count - 1 - place), Swell(endWordLine_[place]->Owner()));
  }
  // The task ends with the wave. Each tile swells for 0.3 s, so with 5 tiles that is 0.7 s after
  // the start.
  co_await wave;
}

}
