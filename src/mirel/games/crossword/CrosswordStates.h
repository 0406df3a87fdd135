#pragma once
#include "mirel/games/crossword/CrosswordPuzzleScene.h"

namespace Mirel::Crossword {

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
  // How many seconds pass until the player is told that a full grid has mistakes, and until that is repeated.
  static constexpr float StartFeedback = 1.2f, FeedbackCooldown = 20;
  // If the player leaves an entry after at least this many seconds, it counts as skipped.
  static constexpr int SecondsToSkip = 2;

  void NavigateCifra(bool forward);
  void ChangeAutoCheck();
  void RevealTile(bool watchedAd);
  void LetterBomb(bool watchedAd);
  void AfterPowerUp(MoveResult);
  void AfterMove(MoveResult);

  void RemindAfter(float seconds);  // replaces an earlier reminder
  Task<> Remind(float seconds, int reminder);
  void CheckIncorrectAttempt();

  TimeSpan focusStart_;  // the playing time when the player last changed to another entry
  int latestReminder_ = 0;
  double nextAlarm_ = 0, nextAutoCheckChange_ = 0;  // the earliest game time for the next one
};

}
