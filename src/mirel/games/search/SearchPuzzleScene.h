/*
 * Defines the scene that joins a SearchPuzzle with its board, word list and input controls. The
 * template creates the controls and fills `Parts`, which SetUp relies on when it subscribes to
 * them.
 */
#pragma once
#include "mirel/games/search/SearchBoardController.h"
#include "mirel/games/search/SearchCorrectWordAreaController.h"
#include "mirel/play/board/DragController.h"
#include "mirel/play/board/KeyCursor.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Search {

class SearchPuzzleScene : public Play::PuzzleSceneOf<SearchPuzzle> {
public:
  Task<> PlayVictoryAnimation() override;
  /* The puzzle's own count is used, so hints from before a stored puzzle was reopened are
     included. */
  int PowerUpsUsed() const override { return Puzzle().HintsUsed; }

  struct {
    Ref<SearchBoardController> Board;
    Ref<Play::DragController> Drag;
    Ref<Play::KeyCursor> Cursor;
    Ref<SearchCorrectWordAreaController> Words;
    Ref<Play::PowerUpButtonController> HintButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  void ShowHint();
  void BindCursor();
};

extern const Template<SearchPuzzleScene> SearchPuzzleSceneTemplate;

}
