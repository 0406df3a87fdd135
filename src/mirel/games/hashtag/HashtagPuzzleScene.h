/*
 * Declares the scene that joins a Hashtag puzzle with its views and input controllers.
 */
#pragma once
#include "mirel/games/hashtag/HashtagBoardController.h"
#include "mirel/games/hashtag/HashtagPuzzle.h"
#include "mirel/games/hashtag/MovesView.h"
#include "mirel/play/board/DragController.h"
#include "mirel/play/board/KeyCursor.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Hashtag {

class HashtagPuzzleScene : public Play::PuzzleSceneOf<HashtagPuzzle> {
public:
  /* Has to be called after each change of the moves, because the view gets plain numbers and
     doesn't watch the puzzle. */
  void UpdateSwapsText() { Parts.Moves->Show(Puzzle().Moves(), Puzzle().StartingMoves); }

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override;
  int PowerUpsUsed() const override { return Puzzle().PowerUpsUsed; }

  /* The scene template fills these references, and SetUp uses them without a test, so all must be
     set by then. */
  struct {
    Ref<MovesView> Moves;
    Ref<HashtagBoardController> Board;
    Ref<Play::DragController> Drag;
    Ref<Play::KeyCursor> Cursor;
    Ref<Play::PowerUpButtonController> PowerUpButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  void BindKeys();
};

extern const Template<HashtagPuzzleScene> HashtagPuzzleSceneTemplate;

}
