#pragma once
#include "mirel/games/permuto/PermutoPuzzleScene.h"

namespace Mirel::Permuto {

using PermutoState = Play::StateOf<PermutoPuzzleScene>;

// This state is below all other states. It also collects the letters that are typed on a real keyboard.
class PermutoSelectFirstLetterState : public Play::StateOf<PermutoPuzzleScene, Play::PlayState> {
public:
  void Init() override;
  void Resume() override;

  void OnTouchFirstLetter(int slot);
  void TypeLetter(const std::string&);
  void EraseLetter();
  void SubmitWord();
  void ClickRevealLetter();
  void ClickRevealFiveLetters();
  void ClickRevealTile();
  void ClickShuffle();
  void ClickBonusWords();

  void OnDebugWinPuzzle() override;
  void OnDebugAttemptGuess() override { Reveal(Puzzle().DebugRevealWord()); }
  void OnDebugShowValidGuess() override;

private:
  void RevealLetter(bool watchedAd);
  void RevealFiveLetters(bool watchedAd);
  void OnTilePaidFor(bool watchedAd);
  void Reveal(const Cells&);
};

// Moving the finger back to the previous letter removes the last one.
class PermutoSelectWordState : public PermutoState {
public:
  explicit PermutoSelectWordState(int firstLetter) : lastTouchedLetter_(firstLetter) {}

  void Init() override;
  void UpdateLetterSelection(std::optional<int> slot, Vec2 finger);
  void EndLetterSelection();
  void AbortLetterSelection();

private:
  std::optional<int> lastTouchedLetter_;
};

// The player has to wait only after a wrong word and after the last answer.
class PermutoValidateInputState : public Play::StateOf<PermutoPuzzleScene, Play::BusyState> {
public:
  void Init() override;

private:
  void OnCorrect(const Cells&);
  void OnBonus();
  void Refuse(Motion animation);
  void Finish();
};

class PermutoShuffleState : public Play::StateOf<PermutoPuzzleScene, Play::BusyState> {
public:
  void Init() override { Scene().Run(Shuffle()); }

private:
  Task<> Shuffle();
};

class PermutoBonusWordModalState : public PermutoState {
public:
  void Init() override;

private:
  void OnClosed() { States().PopState(); }
};

// The player has paid for a tile, and may choose it after reopening the puzzle.
class PermutoPowerUpRevealTileState : public PermutoState {
public:
  void Init() override;
  void ClickTile(Cell);
};

}
