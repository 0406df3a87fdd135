/*
 * Declares the two states a Password scene moves between: one takes letters, erasures, clicks and
 * hints, the other is a busy state with a task of its own.
 */
#pragma once
#include "mirel/games/password/PasswordPuzzleScene.h"

namespace Mirel::Password {

class PasswordInputWordState : public Play::StateOf<PasswordPuzzleScene, Play::PlayState> {
public:
  void Init() override;

  void OnClickTile(int column);
  /* The sum goes on unclamped: a step of -1 from column 0 calls OnClickTile with -1. */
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

class PasswordValidadeState : public Play::StateOf<PasswordPuzzleScene, Play::BusyState> {
public:
  void Init() override;

private:
  Task<> ShowMarksAndGoOn();
  void ShowAddedMove();
};

}
