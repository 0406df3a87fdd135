/*
 * Declares the guess input state for this game's scene, which adds the reveal of a letter and the
 * offer of more moves to the shared guess state and hands it the scene's own guess line.
 */
#pragma once
#include "mirel/games/secretword/SecretWordPuzzleScene.h"
#include "mirel/play/states/InputGuessState.h"

namespace Mirel::SecretWord {

class SecretWordInputGuessState : public Play::StateOf<SecretWordPuzzleScene, Play::InputGuessState> {
public:
  void Init() override;

  void OnPressEnter() override;
  void RevealLetter();

  void OnDebugWinPuzzle() override;
  void OnDebugShowValidGuess() override;

private:
  Play::GuessLine& Line() const override { return *Scene().Parts.Line; }

  void Refuse(TextKey reason);
  void HandleValidAttempt(const SecretWordAttemptResult&);
  void ShowLetter(bool watchedAd);
  void OfferMoreMoves();
};

}
