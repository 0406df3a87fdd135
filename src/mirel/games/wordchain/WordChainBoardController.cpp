/*
 * Shows the rows of a word chain as tiles beside a `ChainView`, and plays the animations of the
 * game. `CreateBoard` must come before the other calls that touch tiles or the chain, since it
 * fills `rows_` and `chain_`. The correct, revealing, wrong and win animations all start in
 * `BeginAnimation`, which finishes the motion before them, and they return the new one so that the
 * caller can wait for it. Data flows one way, from the words to the tiles, while taps leave
 * through `OnClickTile`.
 */
#include "mirel/games/wordchain/WordChainBoardController.h"

#include "mirel/games/wordchain/ChainView.h"
#include "platform/motion/Animate.h"

namespace Mirel::WordChain {

namespace {

constexpr float TileSide = 58, TileGap = 6, Pitch = TileSide + TileGap;
constexpr float TilesLeft = ChainView::Width + 14;
constexpr float MaxScale = 1.25f;
constexpr double TileStep = 0.05;  // seconds from one tile of a row to the next

// The pitch is 64 and the tiles start at 50, right of the chain, so tile (2, 1) has its corner at
// (178, 64).
Vec2 CornerOf(int x, int y) { return {TilesLeft + float(x) * Pitch, float(y) * Pitch}; }
double StartOfRow(int y) { return 0.08 + 0.04 * y; }

void Bounce(const Sequence& sequence, double at, WordChainTileController& tile, float scale = 1.125f) {
  sequence.Insert(at, Animate(tile).Scale(scale, 0.125f).With(Ease::OutBack));
  sequence.Insert(at + 0.125, Animate(tile).Scale(1, 0.1f).With(Ease::Linear));
}

}

WordChainBoardController& WordChainBoardController::In(Builder area) {
  auto& controller = area.Add<WordChainBoardController>();
  controller.board_ = Play::Board::In(area);
  controller.board_->OnTap.Subscribe(controller, [&controller](int x, int y) { controller.OnClickTile.Emit(x, y); });
  // A press completes `animation_` but not the intro, which is kept apart in `intro_`.
  controller.skip_.Performed = [&controller](const Pointer&) { controller.animation_.Complete(); };
  return controller;
}

// Needs at least one word, and the X and Y of each tile must match its place in `words`, because
// `TileAt` looks tiles up by row and column. Rows are appended to `rows_`, so a board is created
// once.
void WordChainBoardController::CreateBoard(std::span<const WordChainWord> words) {
  // The corner one past the last tile includes a gap too many. Five rows of eight tiles give (562,
  // 320), less 6 each way, so (556, 314).
  Vec2 size = CornerOf(int(words.front().Tiles.size()), int(words.size())) - Vec2{TileGap, TileGap};
  board_->SetSize(size, MaxScale);

  std::vector<bool> solved;
  for (auto& word : words) {
    solved.push_back(word.Revealed);
    auto& row = rows_.emplace_back();
    for (auto& tile : word.Tiles) {
      auto piece = board_->AddTile(tile.X, tile.Y, CornerOf(tile.X, tile.Y), {TileSide, TileSide});
      row.emplace_back(WordChainTileController::In(piece, TileLook::Of(word, tile)));
    }
  }
  chain_ = ChainView::In(board_->AddPiece("Chain", {}, {ChainView::Width, size.Y}), solved, Pitch);
}

void WordChainBoardController::UpdateWord(const WordChainWord& word) {
  for (auto& tile : word.Tiles) TileAt(tile.X, tile.Y).Show(TileLook::Of(word, tile));
  if (word.Revealed) chain_->Solve(word.WordIndex);
}

// Every tile is told its state, so the old selection is cleared without being remembered. Null
// clears the whole board.
void WordChainBoardController::UpdateTileSelection(const WordChainTile* current) {
  chain_->SetCurrent(current ? std::optional(current->Y) : std::nullopt);
  for (int y = 0; y < int(rows_.size()); y++) {
    bool isCurrentWord = current && current->Y == y;
    for (int x = 0; x < int(rows_[y].size()); x++) {
      TileAt(x, y).SetInCurrentWord(isCurrentWord);
      TileAt(x, y).SetSelected(isCurrentWord && current->X == x);
    }
  }
}

void WordChainBoardController::PlayIntro() {
  Sequence intro(*this);
  for (int y = 0; y < int(rows_.size()); y++) {
    for (auto& tile : rows_[y]) {
      // Set at once, not in the sequence, so that lower rows stay hidden until their turn.
      tile->Place().SetScale(0);
      intro.Insert(StartOfRow(y), Animate(tile).Scale(1, 0.2f).With(Ease::OutBack));
    }
  }
  intro_ = intro;
}

Sequence WordChainBoardController::BeginAnimation() {
  // Finishing both older motions first keeps two sequences from scaling the same tile at once.
  intro_.Complete();
  animation_.Complete();
  if (!skip_.Enabled()) skip_.Enable(Owner());
  Sequence sequence(*this);
  animation_ = sequence;
  return sequence;
}

Motion WordChainBoardController::PlayCorrectWord(const WordChainWord& word) {
  auto ripple = BeginAnimation();
  chain_->Solve(word.WordIndex);
  for (auto& tile : word.Tiles) {
    auto& view = TileAt(tile.X, tile.Y);
    // The look is worked out now and captured by value, so later changes to the word don't alter
    // what this step shows.
    ripple.Insert(TileStep * tile.X, [&view, look = TileLook::Of(word, tile)] { view.Show(look); });
    Bounce(ripple, TileStep * tile.X, view);
  }
  return ripple;
}

Motion WordChainBoardController::PlayRevealingWord(const WordChainWord& word) {
  auto ripple = BeginAnimation();
  if (word.Revealed) chain_->Solve(word.WordIndex);
  for (double at = 0; auto& tile : word.Tiles) {
    auto& view = TileAt(tile.X, tile.Y);
    auto look = TileLook::Of(word, tile);
    view.SetSelected(false);
    // Tiles without a new answer letter change at once and take no time. New letters in columns 2
    // and 6 therefore start at 0 and 0.05 seconds, not at 0.1 and 0.3.
    if (!look.IsAnswer() || view.Look().IsAnswer()) {
      view.Show(look);
      continue;
    }
    ripple.Insert(at, [&view, look] { view.Show(look); });
    ripple.Insert(at, view.PlayLetterScaleUp());
    Bounce(ripple, at, view);
    at += TileStep;
  }
  return ripple;
}

Motion WordChainBoardController::PlayWrongWord(int wordIndex) {
  auto shake = BeginAnimation();
  for (auto& tile : rows_.at(wordIndex)) {
    if (tile->Look().IsAnswer()) continue;
    tile->SetWrongColor();
    // Each swing lasts as long as the step between swings, so the tile turns to 20 degrees, to -10
    // and back to 0 in 0.3 seconds.
    for (int swing = 0; float degrees : {20, -10, 0})
      shake.Insert(0.1 * swing++, Animate(tile).Rotation(degrees, 0.1f).With(Ease::Linear));
  }
  return shake;
}

Motion WordChainBoardController::PlayWin() {
  auto wave = BeginAnimation();
  for (int y = 0; y < int(rows_.size()); y++)
    for (auto& tile : rows_[y]) Bounce(wave, StartOfRow(y), *tile, /*scale=*/0.875f);
  return wave;
}

}
