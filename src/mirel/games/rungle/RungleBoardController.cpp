/*
 * Shows one row of letter tiles and reports taps as the index of a tile. The letters, the
 * selection and the highlight are kept in fields, and Refresh() paints the tiles from them. A tile
 * that flashes an answer is left out until its motion ends, and then gets its usual look back.
 * In() creates the controller, and Init() must make the tiles before a word is set.
 */
#include "mirel/games/rungle/RungleBoardController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Rungle {

namespace {

constexpr float Rim = 15, WidestTile = 102, SpacingPercentage = 0.13f, FlashSeconds = 0.45f;

struct Look {
  std::string_view Solid, Letter;
};

const Look& LookOf(ColorState state) {
  static constexpr Look looks[] = {
      {"rungle-tile", "ink"},        // Normal
      {"rungle-picked", "ink"},      // Selected
      {"rungle-lit", "ink"},         // Highlighted
      {"rungle-right", "on-brand"},  // Correct
      {"rungle-wrong", "on-brand"},  // Wrong
  };
  return looks[int(state)];
}

}

RungleBoardController& RungleBoardController::In(Builder area) {
  auto& controller = area.Add<RungleBoardController>();
  controller.board_ = Play::Board::In(area);
  // There is a single row, so the column alone tells which tile was tapped.
  controller.board_->OnTap.Subscribe(controller, [&controller](int x, int) { controller.OnClickTile.Emit(x); });
  return controller;
}

void RungleBoardController::Init(int letters) {
  float span = float(letters) + SpacingPercentage * float(letters - 1);  // the width of the row, measured in tiles
  // Five letters span 5 + 4 * 0.13 = 5.52 tiles, so a tile is 496 / 5.52 = 89.9 wide. Four letters
  // would allow 113, so the limit of 102 applies and the frame becomes narrower than Size.
  float width = std::min(WidestTile, (Size.X - 2 * Rim) / span);
  Vec2 frame{span * width + 2 * Rim, Size.Y};
  board_->SetSize(frame);
  board_->AddPiece("Border", {}, frame).Boxed("rungle-frame");
  for (int i = 0; i < letters; i++)
    AddTile(
        board_->AddTile(i, 0, {Rim + float(i) * width * (1 + SpacingPercentage), Rim}, {width, Size.Y - 2 * Rim - 4}));
  // Refresh() reads a letter for each tile, so both lists must have the same length before it
  // runs.
  letters_.resize(letters);
  Refresh();
}

void RungleBoardController::AddTile(Builder piece) {
  piece.Boxed("rungle-tile");
  auto& text = piece.Filling("Text", 5).Letter("letter", "");
  auto underline = piece.Pinned("Underline", Anchors::At(0.5f, 0), {37, 5}, {0, 9}).Boxed("dot", "ink");
  auto arrow = piece.Pinned("Arrow", Anchors::At(0.5f, 1), {33, 33}, {0, 19}).Boxed("dot", "coin");
  arrow.Filling("Icon", 6).Add<DsImage>("arrow-down").SetColor("on-coin");
  auto cross = piece.Pinned("Cross", Anchors::At(1, 1), {20, 20}, {-6, -6});
  cross.Add<DsImage>("close").SetColor("on-brand");
  tiles_.push_back({piece.Here, underline.Here, arrow.Here, cross.Here, text});
}

void RungleBoardController::SetWord(std::string_view word) {
  Letters letters(word);
  // This counts letters and not bytes, so a word with accents still matches its tiles.
  if (letters.Count() != std::ssize(tiles_)) throw std::logic_error("word.Length != Board.Length");
  for (int i = 0; i < letters.Count(); i++) letters_[i] = ToUtf8(letters[i]);
  Refresh();
}

void RungleBoardController::SetSelectedTile(std::optional<int> index) {
  // Completing the flash frees its tile, so that Refresh() can show the selection there at once.
  // Removing the selection lets the flash run on.
  if (index) flash_.Complete();
  selected_ = index;
  Refresh();
  if (index) Pop(*index);
}

void RungleBoardController::HighlightTile(std::optional<int> index) {
  // The same index again changes nothing, so repeated calls do not restart the pop.
  if (std::exchange(highlighted_, index) == index) return;
  Refresh();
  // A flashing tile is not popped, because its own motion may be changing its scale.
  if (index && index != flashing_) Pop(*index);
}

void RungleBoardController::Refresh() {
  using enum ColorState;
  for (int i = 0; i < std::ssize(tiles_); i++)
    if (i != flashing_) ShowTile(i, letters_[i], i == selected_ ? Selected : i == highlighted_ ? Highlighted : Normal);
}

void RungleBoardController::ShowTile(int index, std::string_view letter, ColorState state) {
  auto& tile = tiles_.at(index);
  tile.Piece->Find<DsImageSolid>()->SetSolidPreset(LookOf(state).Solid);
  tile.Text->SetText(ToCultureUpper(letter));
  tile.Text->SetColor(LookOf(state).Letter);
  tile.Underline->SetActive(state == ColorState::Selected);
  // This looks at highlighted_ and not at the state, so a tile that is both selected and
  // highlighted looks selected but still has the arrow.
  tile.Arrow->SetActive(index == highlighted_);
  tile.Cross->SetActive(state == ColorState::Wrong);
}

void RungleBoardController::Pop(int index) {
  // The old pop is completed and not just replaced, or its tile could stay at a size in between.
  pop_.Complete();
  pop_ = Animate(tiles_.at(index).Piece).PunchScale({0.08f, 0.08f}, 0.2f);
}

void RungleBoardController::OnCorrectAnswer(int index, std::string_view word) {
  flash_.Complete();
  pop_.Complete();
  // These are cleared before SetWord(), because its Refresh() paints from them. The tile of the
  // answer then gets its own look after that.
  selected_ = highlighted_ = std::nullopt;
  SetWord(word);
  ShowTile(index, letters_.at(index), ColorState::Correct);
  auto& piece = *tiles_[index].Piece;
  piece.Place.SetScale({1, 0.2f});
  Flash(index, Animate(piece).Scale(1, FlashSeconds).With(Ease::OutBack));
}

// The wrong letter is painted but not stored in letters_, so the Refresh() at the end of the flash
// brings the old letter back.
void RungleBoardController::OnWrongAnswer(int index, std::string_view letter) {
  flash_.Complete();
  ShowTile(index, letter, ColorState::Wrong);
  Flash(index, Animate(board_->Content()).ShakePosition({9, 0}, FlashSeconds));
}

// The callers complete the old flash first. Otherwise its callback could later reset the mark of
// the new one.
void RungleBoardController::Flash(int index, Motion motion) {
  flashing_ = index;
  flash_ = motion.OnComplete([this] {
    // The mark goes first, because Refresh() would skip the tile while it is set.
    flashing_.reset();
    Refresh();
  });
}

Task<> RungleBoardController::VictoryAnimation() {
  // A flash that ended later would call Refresh() and paint the tiles as normal again during the
  // wave.
  flash_.Complete();
  Sequence wave(*this);
  for (int i = 0; i < std::ssize(tiles_); i++) {
    ShowTile(i, letters_[i], ColorState::Correct);
    // The wave runs from left to right: the first tile starts after 0.2 seconds and the fifth
    // after 0.52.
    wave.Insert(0.2 + 0.08 * i, Animate(tiles_[i].Piece).PunchScale({0.18f, 0.18f}, 0.5f, {.Vibrato = 4}));
  }
  co_await wave;
}

}
