/*
 * Draws a Permuto grid on a Play::Board and animates it. DrawBoard has to come first, since it
 * fills tiles_, the map from cell to nodes that the other tile methods read. A tile is a ground
 * with a filled layer on top, and showing a letter means switching that layer on. Taps on the
 * board leave as OnClickTile, except during the entry animation.
 */
#include "mirel/games/permuto/PermutoBoardController.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"

namespace Mirel::Permuto {

namespace {

// The gap is 61 / 8 = 7.625, so neighbouring tiles start 68.625 apart.
constexpr float Gap = PermutoBoardController::TileSide / 8, Pitch = PermutoBoardController::TileSide + Gap;
// The face ends this far above the bottom of the layer below it, which leaves a strip of the lip
// colour visible.
constexpr float Depth = 4.5f;

}

PermutoBoardController& PermutoBoardController::In(Builder area) {
  auto& controller = area.Add<PermutoBoardController>();
  controller.board_ = Play::Board::In(area);
  controller.board_->OnTap.Subscribe(controller, [&controller](int x, int y) {
    if (!controller.entering_) controller.OnClickTile.Emit(Cell{x, y});
  });
  return controller;
}

// There is no gap after the last tile: three columns measure 3 * 68.625 - 7.625 = 198.25.
Vec2 PermutoBoardController::SizeOf(const PermutoGrid& grid) {
  auto [columns, rows] = grid.Size();
  return {float(columns) * Pitch - Gap, float(rows) * Pitch - Gap};
}

// The colours are stored first because AddTile reads them. The map is emptied together with the
// board, so that it keeps no entries for the former tiles.
void PermutoBoardController::DrawBoard(const PermutoGrid& grid, const PermutoColors& colors, float maxScale) {
  colors_ = colors;
  board_->Clear();
  tiles_.clear();
  board_->SetSize(SizeOf(grid), maxScale);
  for (auto& tile : grid.Tiles) AddTile(tile);
  OfferEmptyTiles(false);
}

// The letter is written even on an empty tile, so Reveal only has to switch the layer on.
void PermutoBoardController::AddTile(const PermutoTile& tile) {
  auto [x, y] = tile.Position;
  auto piece = board_->AddTile(x, y, Vec2{float(x), float(y)} * Pitch, {TileSide, TileSide});
  auto& ground = piece.Add<DsImageSolid>("permuto-tile");
  auto filled = piece.Filling("Filled").Boxed("permuto-face", colors_.Lip);
  auto face = filled.Filling("Face").Boxed("permuto-face", colors_.Fill);
  face.Here.Place.SetOffsetMin({0, Depth});
  face.Letter("letter", ToCultureUpper(tile.Letter)).SetColor("on-brand");
  filled.Here.SetActive(tile.Filled);
  tiles_[tile.Position] = {ground, filled.Here};
}

// Changes the picture only; the caller fills the grid itself. A cell without a tile makes at()
// throw.
void PermutoBoardController::Reveal(Cell cell) {
  auto& filled = *tiles_.at(cell).FilledData;
  filled.SetActive(true);
  filled.Place.SetScale(1.25f);
  Animate(filled).Scale(1, 0.3f).With(Ease::OutBack);
}

// Goes by the layers shown, not by the grid. A tile revealed while the offer is on keeps its
// highlight until the next call.
void PermutoBoardController::OfferEmptyTiles(bool offered) {
  for (auto& [cell, tile] : tiles_) {
    if (offered && !tile.FilledData->IsSetActive())
      tile.Ground->SetDesign({.Solid = "tile-selected"});
    else
      tile.Ground->SetDesign({.Solid = "permuto-tile", .Outline = colors_.Edge});
  }
}

// Columns start 0.1 s apart, so column 4 begins at 0.4 s. Scale and rotation are set before the
// wait, or later columns would stand there complete until their turn.
Task<> PermutoBoardController::EntryAnimation() {
  entering_ = true;
  Sequence entry(*this);
  for (auto& [cell, tile] : tiles_) {
    auto& piece = GetTile(cell);
    piece.Place.SetScale(0);
    piece.Place.SetRotation(-90);
    entry.Insert(0.1 * cell.X, Animate(piece).Scale(1, 0.4f).With(Ease::OutSine));
    entry.Join(Animate(piece).Turn(0, 0.3f).With(Ease::OutCirc));
  }
  co_await entry;
  entering_ = false;
}

Task<> PermutoBoardController::BoardVictoryAnimation() {
  Sequence wave(*this);
  for (auto& [cell, tile] : tiles_) wave.Insert(0.1 * cell.Y, Animate(GetTile(cell)).PunchScale({0.1f, 0.1f}, 0.2f));
  co_await wave;
}

Task<> PermutoBoardController::BoardLoseAnimation() {
  co_await Animate(board_->Content()).ShakePosition({18, 0}, 0.3f);
}

}
