/*
 * Declares the state in which the player types, selects cells and uses the helps. The scene sends
 * input to its public methods, and the private ones carry out the change, the refusal or the
 * ending.
 */
#pragma once
#include "mirel/games/cryptogram/CryptogramPuzzleScene.h"

namespace Mirel::Cryptogram {

class CryptogramInputLetterState : public Play::StateOf<CryptogramPuzzleScene, Play::PlayState> {
public:
  // A stored puzzle may be finished already, so entering runs the same check as a move.
  void Init() override { AfterMove(); }

  void InputLetter(const std::string& letter);
  void OnClickTile(int index);
  void FindNextAvailableTile() { MoveSelection(/*next=*/true); }
  void FindPreviousAvailableTile() { MoveSelection(/*next=*/false); }
  void RevealLetter();
  void OnClickAutoFill();

  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;
  void OnDebugShowValidGuess() override;

private:
  void MoveSelection(bool next);
  void UseRevealLetter(bool watchedAd);
  void ChangeAutoFill();
  void Refuse(TextKey why);
  void AfterMove();
  void OnFinished();

  double nextAutoFillChange_ = 0;  // the earliest game time for the next change
};

}
