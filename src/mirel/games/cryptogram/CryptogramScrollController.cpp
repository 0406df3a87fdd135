/*
 * Puts the board into a scroll area and reserves its height, anew whenever the place changes, so
 * that a short board gets the whole room and a long one scrolls.
 */
#include "mirel/games/cryptogram/CryptogramScrollController.h"

#include "platform/layout/LayoutElement.h"

namespace Mirel::Cryptogram {

constexpr float SideMargin = 16;
constexpr float SmallestScale = 0.74f;  // tiles of this size are still easy to press

CryptogramScrollController& CryptogramScrollController::Add(Builder& body) {
  auto& scroll = Play::ScrollController::Add(body, {.Grow = 1, .Padding = Margins::Of(SideMargin, 0)});
  auto area = scroll.Content().Child("Board", {.Height = 1});
  auto& controller = scroll.Owner().Add<CryptogramScrollController>();
  controller.scroll_ = scroll;
  controller.Board = CryptogramBoardController::In(area);
  return controller;
}

void CryptogramScrollController::CreateBoard(const CryptogramPuzzle& puzzle) {
  Board->CreateBoard(puzzle);
  FitBoard();
}

void CryptogramScrollController::FitBoard() {
  // PlaceChanged can come before the board exists, and a width of 0 must not reach the division.
  if (!Board || Board->Size().X <= 0) return;
  Vec2 room = Place().Size(), size = Board->Size();
  float scale = std::min(SmallestScale, (room.X - 2 * SideMargin) / size.X);
  // A board of 300 by 1000 in a room of 332 by 700 has scale min(0.74, 300 / 300) = 0.74 and gets
  // height 740, so it scrolls. In a room 800 high it gets 800.
  Board->Find<LayoutElement>()->Set({.PreferredHeight = std::max(room.Y, size.Y * scale)});
}

void CryptogramScrollController::CenterOnTile(int index) {
  scroll_->ScrollTo(Board->GetTileByIndex(index).Owner(), /*margin=*/20, /*seconds=*/0.5f);
}

}
