/*
 * Draws one tile of the board, with its ground, its number and its small notes. UpdateView takes
 * in the cell and its state, and SetupBgState paints the ground from a table of looks. While a
 * validation animation has the ground, UpdateView stores the new state but leaves the ground
 * alone.
 */
#include "mirel/games/sudoku/SudokuTileController.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Sudoku {

namespace {

constexpr float Step = 0.05f;

struct Look {
  std::string_view Solid, Ground, Number;
};

const Look& LookOf(SudokuTileState state) {
  static constexpr Look looks[] = {
      {"cell", "card", "ink"},              // Default
      {"cell-selected", "sel", "ink"},      // Selected
      {"cell-wrong", "bad-wash", "bad"},    // Wrong
      {"cell-same", "word", "cell-same"},   // SameSymbol
      {"cell", "cell-seen", "ink"},         // SameGroup
      {"cell-wrong", "sel", "cell-wrong"},  // SelectedWrong
  };
  // The state is the index, so the rows must keep the order of the enum: SameSymbol is 3 and gets
  // the fourth row.
  return looks[int(state)];
}

}

SudokuTileController& SudokuTileController::In(Builder tile) {
  auto& controller = tile.Add<SudokuTileController>();
  controller.ground_ = tile.Add<DsImageSolid>("cell");
  controller.number_ = tile.Filling("Number", -1).Letter("letter", "");
  return controller;
}

void SudokuTileController::UpdateView(const SudokuCell& cell, SudokuTileState state, int selectedSymbol) {
  number_->SetText(cell.Filled() ? std::to_string(cell.AttemptedSymbolIndex + 1) : "");
  SetNotes(cell.Anotacao(), selectedSymbol, state == SudokuTileState::Selected);

  auto before = std::exchange(state_, state);
  // An empty optional equals no state, so the first call always paints, and does so without a
  // fade.
  if (before == state) return;
  number_->SetColor(LookOf(state).Number);
  if (!validating_) SetupBgState(before ? 0.2f : 0);
}

void SudokuTileController::SetNotes(const std::vector<int>& notes, int selectedSymbol, bool tileIsSelected) {
  for (int symbol = 0; symbol < int(notes_.size()); symbol++) {
    auto& note = notes_[symbol];
    bool shown = std::ranges::count(notes, symbol);
    if (shown && !note) {
      // A line of text is about twice as high as a digit. So these boxes overlap, but the digits don't.
      Vec2 middle{0.18f + 0.32f * float(symbol % 3), 0.82f - 0.32f * float(symbol / 3)}, half{0.24f, 0.24f};
      auto place = Builder(Owner()).Filling("Note");
      // For the digit 6, which is symbol 5, the middle is {0.82, 0.5}. Its box then goes from 0.58
      // to 1.06 in x and from 0.26 to 0.74 in y.
      place.Here.Place.SetAnchors({middle - half, middle + half});
      note = place.Add<DsText>("note", std::to_string(symbol + 1));
      note->SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::CapHeight});
    }
    // A note that is no longer needed is only hidden, and the same text is used when it comes
    // back.
    if (note) note->Owner().SetActive(shown);
    if (shown)
      note->SetTextPreset(tileIsSelected ? "note-selected" : symbol == selectedSymbol ? "note-strong" : "note");
  }
}

void SudokuTileController::SetupBgState(float seconds) {
  auto& look = LookOf(*state_);
  fade_.Kill();
  // With a fade, the ground keeps its present colour here, because the fade starts from it.
  // Without one it gets the new colour at once.
  ground_->SetDesign({.Solid = look.Solid, .Fill = seconds > 0 ? ground_->Design().FillColor() : look.Ground});
  if (seconds > 0) fade_ = FadeGround(look.Ground, seconds);
}

Motion SudokuTileController::FadeGround(std::string_view color, float seconds) {
  return Animate(ground_).Color(DsColorComponent(color).GetColor(), seconds);
}

void SudokuTileController::Pop() {
  // The earlier motion is brought to its end first. A shake that was cut off could leave the
  // number beside its place.
  move_.Complete();
  number_->Place().SetScale(0.5f);
  move_ = Animate(number_).Scale(1, 0.25f).With(Ease::OutBack);
}

void SudokuTileController::Shake() {
  move_.Complete();
  move_ = Animate(number_).ShakePosition({5, 0}, 0.3f);
}

void SudokuTileController::Validate(int offset) {
  fade_.Kill();
  validating_ = true;
  fade_ = FadeGround("cell-lit", 0.3f).After(Step * float(offset)).OnComplete([this] {
    validating_ = false;
    // The state may have changed during the animation. This paints the latest one.
    SetupBgState(0.2f);
  });
}

Motion SudokuTileController::ValidateTween(int offset) {
  fade_.Kill();
  // This method doesn't set it back, so a later UpdateView doesn't paint over the final colour.
  validating_ = true;
  return Sequence(*this)
      .Insert(Step * offset, FadeGround("cell-lit", 0.4f))
      .Join(Animate(*this).PunchScale({0.12f, 0.12f}, 0.4f))
      .Append(FadeGround("ok-wash", 0.4f));
}

}
