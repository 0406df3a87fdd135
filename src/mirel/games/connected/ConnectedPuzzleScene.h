/*
 * Holds the controls of the Connected puzzle page and offers its states a few methods that redraw
 * them from the puzzle. The template fills Parts, SetUp subscribes to the controls, and BeginPlay
 * starts the first state.
 */
#pragma once
#include "mirel/games/connected/ConnectedBoardController.h"
#include "mirel/games/connected/ConnectedGroupView.h"
#include "mirel/play/board/KeyCursor.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Connected {

class ConnectedPuzzleScene : public Play::PuzzleSceneOf<ConnectedPuzzle> {
public:
  void UpdateBoard();  // also updates the themes and the buttons
  void SetErrorsText();

  Task<> PlayVictoryAnimation() override;
  void UpdatePowerUpButtons() override;  // also updates the Submit button
  int PowerUpsUsed() const override { return Puzzle().PowerUpsUsed; }

  // All of these must be set before SetUp runs, since it uses them without a null check.
  struct {
    Ref<Play::MistakesView> Mistakes;
    Ref<ConnectedBoardController> Board;
    Ref<Play::KeyCursor> Cursor;
    Ref<ConnectedGroupsContainerController> GroupsNames;
    Ref<Play::PowerUpButtonController> ShowGroupsButton, ShowConnectionsButton;
    Ref<ButtonController> DeselectButton, SendButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  void OnKey(const KeyPress&);
};

extern const Template<ConnectedPuzzleScene> ConnectedPuzzleSceneTemplate;

}
