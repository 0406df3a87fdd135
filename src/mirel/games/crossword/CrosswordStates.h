#pragma once
#include "mirel/games/crossword/CrosswordPuzzleScene.h"

namespace Mirel::Crossword {

// The player fills in the grid.
class CrosswordDefaultGameplayState : public Play::StateOf<CrosswordPuzzleScene, Play::PlayState> {
public:
  void Init() override;

  void InputLetter(const std::string& letter);
  void EraseTile();
  void ChangeWordDirection();
  void OnClickTile(Coordinates);
  void MoveCursor(CifraDirection, int step);
  void OnClickCurrentCifra() { OnClickTile(Puzzle().SelectedTile().Coordinates); }
  void OnClickNextCifra() { NavigateCifra(/*forward=*/true); }
  void OnClickPreviousCifra() { NavigateCifra(/*forward=*/false); }

  void OnClickAutoCheck();
  void OnClickRevealTile();
  void OnClickLetterBomb();

  void OnApplicationPause();
  void OnApplicationResume() { Scene().Timer->Resume(); }
  void OnDebugWinPuzzle() override;
  void OnDebugAttemptGuess() override { AfterPowerUp(Puzzle().DebugAttemptFullWord()); }

private:
  // Seconds until the player is told that his full grid is wrong: the first time, and again.
  static constexpr float StartFeedback = 1.2f, FeedbackCooldown = 20;
  // An entry that was in focus for so many seconds of play counts as skipped when the player goes on to another.
  static constexpr int SecondsToSkip = 2;

  void NavigateCifra(bool forward);
  void ChangeAutoCheck();
  void RevealTile(bool watchedAd);
  void LetterBomb(bool watchedAd);
  void AfterPowerUp(MoveResult);
  void AfterMove(MoveResult);

  void RemindAfter(float seconds);  // in place of an earlier reminder
  Task<> Remind(float seconds, int reminder);
  void CheckIncorrectAttempt();

  TimeSpan focusStart_;  // in play time: the last step to another entry
  int latestReminder_ = 0;
  double nextAlarm_ = 0, nextAutoCheckChange_ = 0;  // not before these moments of game time
};

}
