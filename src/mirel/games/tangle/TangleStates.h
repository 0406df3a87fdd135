/*
 * Declares the state in which the player types words. The scene sends input to its public methods,
 * and the private ones continue a move or the hint, partly as callbacks of dialogs.
 */
#pragma once
#include "mirel/games/tangle/TangleDialogs.h"
#include "mirel/games/tangle/TanglePuzzleScene.h"

namespace Mirel::Tangle {

class TangleInputWordState : public Play::StateOf<TanglePuzzleScene, Play::PlayState> {
public:
  void ClickTile(int place);
  void MoveSelection(int by);
  void InputLetter(const std::string& letter);
  void UndoWord();
  void OnPressClearAll();
  void OnClickPowerUpRevealBestTrack();

  void OnDebugWinPuzzle() override;

private:
  void Refuse(TangleAttemptValidationState);
  void AfterStep();
  void AfterMove();

  // Opens the confirmation, which leads to Reveal; the dialog of revealed steps can lead back here
  // for the next one.
  void PayForReveal();
  void Reveal(bool watchedAd);
  void ShowBestTrack();
  void OnBestTrackClosed(TanglePowerUpModalReturnCode);
  void OnRestartClosed(bool restartGame);

  std::optional<int> place_;  // the tile that was selected last; after a step none is selected
};

}
