#pragma once
#include "mirel/games/hashtag/HashtagPuzzleScene.h"

namespace Mirel::Hashtag {

// This state is below all other states.
class HashtagSelectTileState : public Play::StateOf<HashtagPuzzleScene, Play::PlayState> {
public:
  void Init() override { CheckGameResult(); }

  void OnTryDragTile(Vec2 point);
  void PickUp(HashtagCell);  // by keyboard
  void OnClickRandomValidate();
  void CheckGameResult();
  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;

private:
  void RandomValidate(bool watchedAd);
};

class HashtagDragTileState : public Play::StateOf<HashtagPuzzleScene> {
public:
  explicit HashtagDragTileState(HashtagTileController& draggedTile) : draggedTile_(draggedTile) {}

  void Init() override { draggedTile_->StartDrag(); }

  void OnDragTile(Vec2 point);
  void OnDragTileEnd(Vec2 point);
  void CancelDrag();

protected:
  void DropOn(HashtagTileController* target);

  Ref<HashtagTileController> draggedTile_;
};

// The tile was picked up by keyboard, and follows the cursor of the arrow keys.
class HashtagCarryTileState : public HashtagDragTileState {
public:
  using HashtagDragTileState::HashtagDragTileState;
  void CarryTo(HashtagCell cell) { draggedTile_->HoverOver(Scene().Parts.Board->TileOf(cell)); }
  void DropAt(HashtagCell cell) { DropOn(&Scene().Parts.Board->TileOf(cell)); }
  void OnBackRequested() override { CancelDrag(); }
};

// Waits until the moving tiles have arrived.
class HashtagValidateBoardState : public Play::StateOf<HashtagPuzzleScene, Play::BusyState> {
public:
  explicit HashtagValidateBoardState(Motion flight) : flight_(std::move(flight)) {}

  void Init() override { Scene().Run(Validate()); }

private:
  Task<> Validate();

  Motion flight_;
};

}
