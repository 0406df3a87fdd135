/*
 * Holds the two states of a running word chain game. The input state accepts moves and pushes the
 * validating state for each attempt. The validating state is a busy state that carries the
 * attempt's result, plays its outcome and hands control back through a callback.
 */
#pragma once
#include "mirel/games/wordchain/WordChainPuzzleScene.h"

namespace Mirel::WordChain {

class WordChainInputGameplayState : public Play::StateOf<WordChainPuzzleScene, Play::PlayState> {
public:
  // A stored puzzle can already be finished when it is opened, so the result is checked before the
  // first move.
  void Init() override { CheckGameResult(); }

  void InputLetter(const std::string& letter);
  void EraseTile();
  void OnPressEnter();
  void OnClickTile(int x, int y);
  void SelectNextWord(int step);
  void OnClickPowerUp(Coins::CoinsSinkType, int letters);

  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;
  void OnDebugAttemptGuess() override;

private:
  void AfterMove();
  void Validate(WordChainAttemptResult);
  void CheckGameResult();
  void AcceptMoreMoves();
};

// `then` runs when this state has ended.
class WordChainValidateState : public Play::StateOf<WordChainPuzzleScene, Play::BusyState> {
public:
  WordChainValidateState(WordChainAttemptResult result, Action then) : result_(result), then_(std::move(then)) {}

  void Init() override { Scene().Run(Validate()); }

private:
  Task<> Validate();
  Task<> ShowOutcome();
  Task<> HandleCorrectAttempt();
  Task<> HandleIncorrectAttempt();
  Task<> HandleRevealAttempt();
  void Refuse(TextKey reason);

  // The row comes from the attempt's result and not from the puzzle's current word, so it stays
  // the same throughout the animations.
  WordChainWord& Word() const { return Puzzle().WordsList[result_.WordIndex]; }
  WordChainBoardController& Board() const { return *Scene().Parts.Board; }

  WordChainAttemptResult result_;
  Action then_;
};

}
