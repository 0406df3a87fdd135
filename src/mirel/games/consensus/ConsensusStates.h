/*
 * Declares the two states of play: one takes guesses and power-up purchases, the other waits for
 * the choice of an answer. The second is pushed on top of the first and reports through a
 * callback, while the paid letters themselves stay in the puzzle, where they are saved.
 */
#pragma once
#include "mirel/games/consensus/ConsensusPuzzleScene.h"
#include "mirel/play/states/InputGuessState.h"

namespace Mirel::Consensus {

class ConsensusInputGuessState : public Play::StateOf<ConsensusPuzzleScene, Play::InputGuessState> {
public:
  void Init() override;

  void OnPressEnter() override;
  void RevealLetters(Coins::CoinsSinkType, int amount);
  void ClickWrongWords();

  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;
  void OnDebugAttemptGuess() override;

private:
  Play::GuessLine& Line() const override { return *Scene().Parts.Line; }

  // Does nothing unless letters are waiting, so it can be called at every point where play begins
  // or resumes.
  void ChooseAnswer();
  void UseLetters(int answer);
  void ShowReveal(const ConsensusAttemptResult&);
  void ShowMistake(const std::string& word, const ConsensusAttemptResult&);
  void ShowRepeated(const std::string& word, const ConsensusAttemptResult&);
  // Does nothing while the game is still open.
  void CheckGameResult();
  void OnWrongWordsClosed() { States().PopState(); }
};

// The player has paid for letters, and may choose the answer that gets them after reopening the puzzle.
class ConsensusPowerUpRevealLettersState : public Play::StateOf<ConsensusPuzzleScene, Play::PlayState> {
public:
  explicit ConsensusPowerUpRevealLettersState(std::function<void(int answer)> onChosen)
      : onChosen_(std::move(onChosen)) {}
  void Init() override;
  void ClickTile(int answer);

private:
  std::function<void(int)> onChosen_;
};

}
