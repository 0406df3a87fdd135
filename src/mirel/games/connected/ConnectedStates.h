/*
 * Declares the two states of a Connected turn: one waits for input, the other is busy while an
 * attempt is scored and shown.
 */
#pragma once
#include "mirel/games/connected/ConnectedPuzzleScene.h"

namespace Mirel::Connected {

class ConnectedSelectTileState : public Play::StateOf<ConnectedPuzzleScene, Play::PlayState> {
public:
  void Init() override;

  void OnClickTile(int index);
  void OnUnselect();
  void OnAttempt();
  void OnShowGroups();
  void OnShowConnections();

  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;
  void OnDebugAttemptGuess() override;

private:
  void UseShowGroups(bool watchedAd);
  void UseShowConnections(bool watchedAd);
  void AfterPowerUp();
  void CheckGameResult();
};

class ConnectedValidateAttemptState : public Play::StateOf<ConnectedPuzzleScene, Play::BusyState> {
public:
  void Init() override { Scene().Run(Validate()); }

private:
  Task<> Validate();
  /* Takes the result by value, so the coroutine keeps its own copy across its waits. */
  Task<> ShowHit(ConnectedAttemptResult);
  Task<> ShowMiss(ConnectedAttemptResult);
};

}
