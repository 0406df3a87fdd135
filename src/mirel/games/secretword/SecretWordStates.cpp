/*
 * Handles the player's actions while a guess is typed. Enter passes the line to the puzzle, saves,
 * and then refuses the word, shows it on the board or ends the game. Other dialogs are pushed as
 * states on top and return through callbacks, as when a confirmed reveal arrives in ShowLetter.
 */
#include "mirel/games/secretword/SecretWordStates.h"

#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "mirel/play/states/WaitState.h"
#include "pelto/text/TextKeys.h"
#include "pelto/util/Lists.h"

namespace Mirel::SecretWord {

using Play::Audio, Play::CoinsSinkType;

void SecretWordInputGuessState::Init() {
  // AttemptWord throws on a finished puzzle, so the offer has to come before any input.
  if (Puzzle().Finished) OfferMoreMoves();
}

void SecretWordInputGuessState::OnPressEnter() {
  auto result = Puzzle().AttemptWord(Line().GuessText());
  Scene().SavePuzzle();
  Scene().UpdateAttempts();
  switch (result.GuessStatus) {
    // Only this case doesn't erase the line, so a misspelled word needn't be typed again.
    case GuessStatus::Invalid: Line().IncorrectAnim(); return Refuse(TextKey::permuto_feedback_invalid_word);
    case GuessStatus::Repeated: Line().EraseGuess(); return Refuse(TextKey::permuto_feedback_repeated_word);
    case GuessStatus::Correct: Line().EraseGuess(); return States().PushState<Play::PuzzleFinishedState>();
    case GuessStatus::Valid: Line().EraseGuess(); return HandleValidAttempt(result);
  }
}

void SecretWordInputGuessState::Refuse(TextKey reason) {
  Scene().ShowError(reason);
  Scene().PlaySfx(Audio::Incorrect);
}

void SecretWordInputGuessState::HandleValidAttempt(const SecretWordAttemptResult& result) {
  Scene().Feedback->ForceHide();
  Scene().PlaySfx(Audio::Correct);
  Scene().Parts.Board->InsertNewGuess(result);
  if (!Puzzle().Finished) return;
  // The wait lets the new row finish its insertion before the offer appears.
  States().PushState<Play::WaitState>(SecretWordBoardController::InsertSeconds,
                                      Callback(&SecretWordInputGuessState::OfferMoreMoves));
}

void SecretWordInputGuessState::RevealLetter() {
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::SecretWordRevealLetter,
                                                Callback(&SecretWordInputGuessState::ShowLetter));
}

void SecretWordInputGuessState::ShowLetter(bool /*watchedAd*/) {
  auto prefix = Puzzle().PowerUpRevealLetter();
  Scene().Parts.Board->RevealLetter(prefix);
  Line().RevealLetter(prefix);
  // The prefix is now the whole secret word, so it is entered as a guess. OnPressEnter saves the
  // puzzle itself, which is why the steps below are skipped.
  if (Puzzle().AllLettersRevealed) return OnPressEnter();
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::PowerUp);
}

void SecretWordInputGuessState::OfferMoreMoves() {
  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::SecretWordMoreMoves,
                                       .MoreMoves = Puzzle().MoreMovesValue,
                                       .GiveMoreMoves = [this] { Puzzle().AddAnotherMove(); },
                                       .AcceptAction = [this] { Scene().UpdateAttempts(); }});
}

void SecretWordInputGuessState::OnDebugWinPuzzle() {
  Line().EraseGuess();
  Line().SetLetters(Puzzle().PalavraSecreta.N);
  OnPressEnter();
}

void SecretWordInputGuessState::OnDebugShowValidGuess() {
  // A copy, because the secret word is erased from it and the category is shared. If no other word
  // remains, the line stays empty.
  auto others = Puzzle().Category->Words;
  std::erase_if(others, [&](auto& word) { return word.N == Puzzle().PalavraSecreta.N; });
  Line().EraseGuess();
  if (!others.empty()) Line().SetLetters(RandomElement(others).N);
}

}
