#pragma once
#include "mirel/games/hashtag/HashtagPuzzleScene.h"

namespace Mirel::Hashtag {

// Waits for the player to pick up a tile. It lies below all other states.
class HashtagSelectTileState : public Play::StateOf<HashtagPuzzleScene, Play::PlayState> {
public:
  void Init() override { CheckGameResult(); }

  void OnTryDragTile(Vec2 point);
  void PickUp(HashtagCell);  // with the keys
  void OnClickRandomValidate();
  void CheckGameResult();
  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;

private:
  void RandomValidate(bool watchedAd);
};

// A tile is in the player's hand.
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

// The tile was picked up with the keys, and follows their cursor.
class HashtagCarryTileState : public HashtagDragTileState {
public:
  using HashtagDragTileState::HashtagDragTileState;
  void CarryTo(HashtagCell cell) { draggedTile_->HoverOver(Scene().Parts.Board->TileOf(cell)); }
  void DropAt(HashtagCell cell) { DropOn(&Scene().Parts.Board->TileOf(cell)); }
  void OnBackRequested() override { CancelDrag(); }
};

// Tiles are on their way. When they have landed, the board shows what the move has done, if it was one.
class HashtagValidateBoardState : public Play::StateOf<HashtagPuzzleScene, Play::BusyState> {
public:
  explicit HashtagValidateBoardState(Motion flight) : flight_(std::move(flight)) {}

  void Init() override { Scene().Run(Validate()); }

private:
  Task<> Validate();

  Motion flight_;
};

}
