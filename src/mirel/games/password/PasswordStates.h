#pragma once
#include "mirel/games/password/PasswordPuzzleScene.h"

namespace Mirel::Password {

// The player types a guess.
class PasswordInputWordState : public Play::StateOf<PasswordPuzzleScene, Play::PlayState> {
public:
  void Init() override;

  void OnClickTile(int column);
  void MoveSelection(int by) { OnClickTile(Puzzle().SelectedColumn() + by); }
  void InputLetter(const std::string& letter);
  void EraseTile();
  void OnPressEnter();
  void RevealLetter();

  void OnDebugWinPuzzle() override { DebugAttempt(Puzzle().CorrectWord()); }
  void OnDebugAttemptGuess() override;

private:
  void OnHintSpend(bool watchedAd);
  void DebugAttempt(const Letters& word);
};

// Shows the marks of a valid guess. Then the player types the next one, is offered another one, or the puzzle ends.
class PasswordValidadeState : public Play::StateOf<PasswordPuzzleScene, Play::BusyState> {
public:
  void Init() override;

private:
  Task<> ShowMarksAndGoOn();
  void ShowAddedMove();
};

}
