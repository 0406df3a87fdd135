/*
 * Draws the Hashtag board and answers questions about positions on it. DrawBoard has to come
 * first, because it fills the map from cells to tile controllers that the lookups, the recolouring
 * and the victory wave go through. Positions of pieces are in the board's own units, while pointer
 * positions come in and go out in world units.
 */
#include "mirel/games/hashtag/HashtagBoardController.h"

#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"

namespace Mirel::Hashtag {

namespace {

// Pitch leaves a gap of an eighth of a tile, and BandLength is also the side of the whole board.
// For example, a Side of 80 gives a Pitch of 90 and a BandWidth of 100.
constexpr float Side = HashtagTileController::Side, Pitch = Side * 1.125f, Rim = 10;
constexpr float BandWidth = Side + 2 * Rim, BandLength = (BoardSide - 1) * Pitch + BandWidth;
constexpr float MaxScale = 1.25f;

Vec2 CornerOf(const HashtagTile& tile) { return {Rim + float(tile.Column) * Pitch, Rim + float(tile.Line) * Pitch}; }

}

HashtagBoardController& HashtagBoardController::In(Builder area) {
  auto& controller = area.Add<HashtagBoardController>();
  controller.board_ = Play::Board::In(area);
  return controller;
}

void HashtagBoardController::DrawBoard(std::span<const HashtagTile> tiles, const Culture& culture) {
  board_->Clear();
  tiles_.clear();
  board_->SetSize({BandLength, BandLength}, MaxScale);
  AddBands(tiles);
  for (auto& tile : tiles) board_->AddPiece("Socket", CornerOf(tile), {Side, Side}).Boxed("hashtag-socket");
  // Each tile is copied, so the capitals appear on the board only and the caller's tiles keep
  // their letters.
  for (auto tile : tiles) {
    tile.Value = culture.Upper(tile.Value);
    auto cell = board_->AddTile(tile.Column, tile.Line, CornerOf(tile), {Side, Side});
    tiles_[tile.Cell()] = HashtagTileController::In(cell, tile);
  }
}

void HashtagBoardController::AddBands(std::span<const HashtagTile> tiles) {
  for (int index = 0; index < BoardSide; index++) {
    float start = float(index) * Pitch;
    // Only a line or column full of tiles gets a band. One that holds just the crossing letters of
    // other words has fewer than BoardSide and gets none.
    if (std::ranges::count(tiles, index, &HashtagTile::Line) == BoardSide)
      board_->AddPiece("Band", {0, start}, {BandLength, BandWidth}).Boxed("hashtag-band");
    if (std::ranges::count(tiles, index, &HashtagTile::Column) == BoardSide)
      board_->AddPiece("Band", {start, 0}, {BandWidth, BandLength}).Boxed("hashtag-band");
  }
}

void HashtagBoardController::ValidateAnimation(std::span<const HashtagTile> tiles) {
  for (auto& tile : tiles) TileOf(tile.Cell()).UpdateState(tile.State);
}

HashtagTileController* HashtagBoardController::GetTileUnderPointer(Vec2 world) const {
  for (auto& [cell, tile] : tiles_)
    if (tile->Place().WorldArea().Contains(world)) return tile.Get();
  return nullptr;
}

// Keeps the point so far inside the board that a whole tile around it is visible.
Vec2 HashtagBoardController::NearestPointOnBoard(Vec2 world) const {
  auto& content = board_->Content().Place;
  // Half a tile is taken off each side: with a Side of 80 and an area from 0 to 460, X stays
  // between 40 and 420. The clamping is done in board units, so it also holds when the board is
  // scaled.
  Rect area = content.Area().Grown(-Side / 2);
  Vec2 point = content.FromWorld(world);
  return content.ToWorld() *
         Vec2{std::clamp(point.X, area.Min().X, area.Max().X), std::clamp(point.Y, area.Min().Y, area.Max().Y)};
}

Motion HashtagBoardController::BoardVictoryAnimation() {
  Sequence wave(*this);
  // The start depends on the column alone, so the wave runs from left to right and column 3 starts
  // after 0.3 seconds.
  for (auto& [cell, tile] : tiles_) wave.Insert(0.1 * cell.Column, tile->OutFeedback());
  return wave;
}

Motion HashtagBoardController::BoardLoseAnimation() { return Animate(board_->Content()).ShakePosition({24, 0}, 0.3f); }

}
