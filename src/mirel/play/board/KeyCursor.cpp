/*
 * Moves a frame between the board's tiles by keyboard. Keys pass through InTurn to the scene's
 * States before OnKey or Choose acts on them. Step and Show ask Nearest for a tile, and MoveTo
 * puts the frame there. tile_ and place_ outlast the frame, so it can come back near where it was.
 */
#include "mirel/play/board/KeyCursor.h"

#include "mirel/play/scene/BasePuzzleScene.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Play {

void KeyCursor::Created() {
  auto& keys = Owner().Add<KeyboardShortcuts>();
  keys.OnKey.Subscribe(*this, [this](const KeyPress& key) { InTurn([this, key] { OnKey(key); }); });
  keys.OnTyped.Subscribe(*this, [this](std::string_view text) {
    if (text == " ") InTurn([this] { Choose(); });
  });
  presses_.Started = [this](const Pointer&) { Hide(); };
  presses_.EnableEverywhere();
}

// While the board is busy, the keys wait like all inputs.
void KeyCursor::InTurn(std::function<void()> send) { FindAbove<BasePuzzleScene>()->States.SendInTurn(std::move(send)); }

void KeyCursor::OnKey(const KeyPress& key) {
  if (key.Which == Key::Left) Step({-1, 0});
  if (key.Which == Key::Right) Step({1, 0});
  if (key.Which == Key::Up) Step({0, 1});
  if (key.Which == Key::Down) Step({0, -1});
  if (key.Which == Key::Enter && EnterChooses) Choose();
}

void KeyCursor::Step(Vec2 direction) {
  if (!IsShown()) return Show();
  auto* next = Nearest(tile_.Piece->Place.AnchoredPosition(), direction);
  if (!next) return;
  MoveTo(*next);
  OnMove.Emit(*next);
}

void KeyCursor::Choose() {
  if (!IsShown()) return Show();
  OnChoose.Emit(tile_);
}

// The frame isn't active while its tile is hidden.
bool KeyCursor::IsShown() const { return frame_ && frame_->IsActive(); }

void KeyCursor::Show() {
  if (auto* tile = Nearest(place_)) MoveTo(*tile);
}

void KeyCursor::StayInPlace() {
  // Show searches from the remembered point, not the remembered tile, so the frame lands on
  // whichever active tile now lies closest to it.
  if (IsShown()) Show();
}

void KeyCursor::Hide() {
  if (!frame_) return;
  frame_->Destroy();
  OnHide.Emit();
}

void KeyCursor::MoveTo(const Board::Tile& tile) {
  if (frame_) frame_->Destroy();
  tile_ = tile;
  place_ = tile.Piece->Place.AnchoredPosition();
  frame_ = Builder(*tile.Piece).Filling("Cursor", -Overhang).Boxed(FrameSolid).Here;
}

// If there is a direction, only tiles that lie roughly that way from the point count.
const Board::Tile* KeyCursor::Nearest(Vec2 point, std::optional<Vec2> direction) const {
  const Board::Tile* nearest = nullptr;
  float shortest = std::numeric_limits<float>::max();
  for (auto& tile : Find<Board>()->Tiles()) {
    if (!tile.Piece || !tile.Piece->IsActive()) continue;
    Vec2 way = tile.Piece->Place.AnchoredPosition() - point;
    // The direction has length 1, so this accepts tiles within about 37 degrees of it. To the
    // right, an offset of (100, 50) passes with 100 > 89.4, while (100, 100) fails with 100 <
    // 113.1. The tile at the point itself fails too, as 0 > 0 is false.
    bool isAhead = !direction || way.X * direction->X + way.Y * direction->Y > 0.8f * way.Length();
    if (!isAhead || way.Length() >= shortest) continue;
    nearest = &tile;
    shortest = way.Length();
  }
  return nearest;
}

}
