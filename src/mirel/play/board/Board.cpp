/*
 * Places tiles on a board of fixed size and scales the whole board to its room. The tiles are
 * listed beside their nodes, and a click is looked up in that list and reported by column and row.
 */
#include "mirel/play/board/Board.h"

#include "platform/ui/ScrollView.h"

namespace Mirel::Play {

Board& Board::In(Builder area) {
  auto frame = area.Boxed("clear").Pinned("Frame", Anchors(), Vec2());
  auto& board = area.Add<Board>();
  board.frame_ = frame.Here;
  board.content_ = frame.Filling("Content").Here;
  return board;
}

void Board::SetSize(Vec2 size, float maxScale) {
  frame_->Place.SetSize(size);
  maxScale_ = maxScale;
  Fit();
}

void Board::Fit() {
  // The place can change before In has set the frame.
  if (!frame_) return;
  Vec2 room = Place().Size(), size = frame_->Place.Size();
  if (size.X <= 0 || size.Y <= 0) return;
  // A board of 600 by 500 in a room of 300 by 500 gets the scale 0.5, the smaller of 0.5 and 1, so
  // it fits both ways.
  frame_->Place.SetScale(std::clamp(std::min(room.X / size.X, room.Y / size.Y), 0.0f, maxScale_));
}

void Board::Clear() {
  tiles_.clear();
  content_->DestroyChildren();
}

Builder Board::AddPiece(std::string name, Vec2 corner, Vec2 size) {
  auto& piece = content_->AddChild(std::move(name));
  piece.Place.SetAnchors(Anchors::At(0, 1));
  piece.Place.SetSizeDelta(size);
  // Converts a corner with y pointing down into a center with y pointing up: corner (10, 20) and
  // size (40, 40) give (30, -40).
  piece.Place.SetAnchoredPosition({corner.X + size.X / 2, -corner.Y - size.Y / 2});
  return Builder(piece);
}

Builder Board::AddTile(int x, int y, Vec2 corner, Vec2 size) {
  auto tile = AddPiece(TileName(x, y), corner, size);
  tiles_.push_back({x, y, tile.Here});
  return tile;
}

void Board::RemoveTile(const Node& piece) {
  std::erase_if(tiles_, [&](auto& tile) { return tile.Piece == &piece; });
}

std::string Board::TileName(int x, int y) { return fmt::format("Tile-{}-{}", x, y); }

const Board::Tile* Board::TileAt(const Pointer& pointer) const {
  for (auto& tile : tiles_) {
    // Skips pieces that are gone, hidden or scaled to nothing, since the player can't see them.
    if (!tile.Piece || !tile.Piece->IsActive() || tile.Piece->Place.Scale().X == 0) continue;
    if (tile.Piece->Place.Area().Contains(PointIn(*tile.Piece, pointer))) return &tile;
  }
  return nullptr;
}

void Board::Click(const Pointer& pointer) {
  if (auto* tile = TileAt(pointer)) OnTap.Emit(tile->X, tile->Y);
}

}
