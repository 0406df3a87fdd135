/*
 * Drives a game from the player's input. The guessing state passes each word to the puzzle, saves,
 * shows the outcome and then checks for the end of the game, which leads to the finished state or
 * to an offer of more mistakes. A bought power-up is first stored as LettersPaidFor; a second
 * state on top then waits for the player to choose a hidden answer and hands its index back to
 * UseLetters.
 */
#include "mirel/games/consensus/ConsensusStates.h"

#include "mirel/games/consensus/ConsensusWrongWords.h"
#include "mirel/play/states/DialogState.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "mirel/play/states/WaitState.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Culture.h"

namespace Mirel::Consensus {

using Play::Audio;

static std::string WithoutOuterBlanks(std::string_view text) {
  auto first = text.find_first_not_of(' ');
  // For "  rio " the first letter is at 2 and the last at 4, so 4 + 1 - 2 = 3 characters are kept.
  // Text of blanks alone gives an empty string.
  return first == text.npos ? "" : std::string(text.substr(first, text.find_last_not_of(' ') + 1 - first));
}

void ConsensusInputGuessState::Init() {
  // A puzzle can be opened when it is already over, for example lost with the offer still
  // unanswered. AttemptWord would throw on it, so the result is handled first.
  if (Puzzle().Finished()) return CheckGameResult();
  ChooseAnswer();
}

void ConsensusInputGuessState::OnPressEnter() {
  auto word = WithoutOuterBlanks(Line().GuessText());
  if (word.empty()) return;
  auto result = Puzzle().AttemptWord(word);
  // Saving comes before any feedback, so a guess counts even if the player leaves during the
  // animations.
  Scene().SavePuzzle();
  // A mistake returns before the line is erased, because the wrong word still has to shake there.
  if (result.Kind == AttemptResultEnum::LetterRevealedAtWrongAttempt) return ShowMistake(word, result);

  Line().EraseGuess();
  if (result.Kind == AttemptResultEnum::Correct) return ShowReveal(result);
  ShowRepeated(Play::Capitalized(ToCultureLower(word)), result);
}

void ConsensusInputGuessState::ShowReveal(const ConsensusAttemptResult& result) {
  Scene().Feedback->ForceHide();
  Scene().PlaySfx(Audio::Correct);
  Scene().Parts.Board->RevealLetters(result);
  CheckGameResult();
}

void ConsensusInputGuessState::ShowMistake(const std::string& word, const ConsensusAttemptResult& result) {
  Scene().Feedback->ShowFeedback(TextKey::consensus_feedback_invalid_word, 2, FeedbackViewColor::Red);
  Scene().PlaySfx(Audio::Incorrect);
  Scene().SetTotalAttemptsText();
  Scene().OnIncorrectAttempt(word, result);
  if (!Puzzle().Finished()) return;
  // The end of the game waits until the guess line has stopped shaking.
  States().PushState<Play::WaitState>(Play::GuessLine::ShakeSeconds,
                                      Callback(&ConsensusInputGuessState::CheckGameResult));
}

void ConsensusInputGuessState::ShowRepeated(const std::string& word, const ConsensusAttemptResult& result) {
  Scene().PlaySfx(Audio::Incorrect);
  // Only a repeated wrong word comes without an answer. A repeated right one is named by the
  // answer's own spelling, not by what was typed.
  if (!result.Answer) return Scene().ShowError(Filled(TextKey::consensus_feedback_repeated_wrong_word, word));
  auto answer = Play::Capitalized(Puzzle().Answers[*result.Answer].Resposta.R);
  Scene().Feedback->ShowFeedback(Filled(TextKey::consensus_feedback_repeated_right_word, answer), 2.5f,
                                 FeedbackViewColor::Green);
  Scene().Parts.Board->ShowRepeatedWord(*result.Answer);
}

void ConsensusInputGuessState::CheckGameResult() {
  if (!Puzzle().Finished()) return;
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();

  auto playOn = [this] {
    Scene().SetTotalAttemptsText();
    // Letters that were paid for before the loss may still be unused, so the choice is offered
    // again.
    ChooseAnswer();
  };
  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = Coins::CoinsSinkType::ConsensusMoreMove,
                                       .MoreMoves = Puzzle().MoreMovesValue,
                                       .GiveMoreMoves = [this] { Puzzle().AddAnotherMove(); },
                                       .AcceptAction = playOn});
}

void ConsensusInputGuessState::RevealLetters(Coins::CoinsSinkType sink, int amount) {
  States().PushState<Play::ConfirmPowerUpState>(sink, [this, amount](bool /*watchedAd*/) {
    // The purchase is saved before an answer is chosen. If the player leaves now, Init finds the
    // letters and asks again.
    Puzzle().LettersPaidFor = amount;
    Scene().SavePuzzle();
    ChooseAnswer();
  });
}

void ConsensusInputGuessState::ChooseAnswer() {
  if (Puzzle().LettersPaidFor == 0) return;
  States().PushState<ConsensusPowerUpRevealLettersState>(Callback(&ConsensusInputGuessState::UseLetters));
}

void ConsensusInputGuessState::UseLetters(int answer) {
  // The exchange passes on the amount, such as 3, and leaves 0, so the save below records the
  // letters as spent together with their effect. Otherwise ChooseAnswer would offer them once
  // more.
  auto result = Puzzle().PowerUpRevealLetters(answer, std::exchange(Puzzle().LettersPaidFor, 0));
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::PowerUp);
  Line().EraseGuess();
  ShowReveal(result);
}

void ConsensusInputGuessState::ClickWrongWords() {
  auto onClosed = Callback(&ConsensusInputGuessState::OnWrongWordsClosed);
  States().PushState<Play::DialogState>(ConsensusWrongWordsModal(Puzzle().FoundWrongWordsList, onClosed));
}

void ConsensusInputGuessState::OnDebugWinPuzzle() {
  for (auto& answer : Puzzle().Answers) answer.Revealed = true;
  CheckGameResult();
}

void ConsensusInputGuessState::OnDebugLosePuzzle() {
  Puzzle().DebugLossPuzzle();
  Scene().SetTotalAttemptsText();
  CheckGameResult();
}

void ConsensusInputGuessState::OnDebugAttemptGuess() {
  Line().EraseGuess();
  Line().SetLetters(std::ranges::find(Puzzle().Answers, false, &ConsensusWord::Revealed)->Resposta.Rn);
  OnPressEnter();
}

void ConsensusPowerUpRevealLettersState::Init() {
  auto request = Puzzle().LettersPaidFor < 2 ? TextKey::consensus_feedback_reveal_tile_letter
                                             : TextKey::consensus_feedback_reveal_tile_letters;
  Scene().Feedback->ShowFeedback(request, FeedbackViewColor::Green);
  Scene().SetChoosing(true);
}

void ConsensusPowerUpRevealLettersState::ClickTile(int answer) {
  // Without this check UseLetters would set LettersPaidFor to 0 while the puzzle refuses the found
  // answer, and the paid letters would be lost. The state simply goes on waiting.
  if (Puzzle().Answers.at(answer).Revealed) return;
  Scene().Feedback->ForceHide();
  Scene().SetChoosing(false);
  // This state leaves before the callback, because UseLetters may push the state for the end of
  // the game.
  States().PopState();
  onChosen_(answer);
}

}
