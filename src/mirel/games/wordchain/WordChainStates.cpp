/*
 * Turns the player's input into moves on the puzzle and shows what came of them. Typing, erasing
 * and selecting change the puzzle first, then redraw the current row and save. A guess or a
 * revealed letter yields an attempt result, which a validating state on top of the input state
 * saves and animates. When that state has ended, CheckGameResult decides between playing on, the
 * finished screen and the offer of more mistakes.
 */
#include "mirel/games/wordchain/WordChainStates.h"

#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::WordChain {

using Play::Audio, Play::CoinsSinkType;
using Input = WordChainInputGameplayState;

static void ShowToast(WordChainPuzzleScene& scene, TextKey text) {
  scene.Feedback->ShowFeedback(text, /*seconds=*/2, FeedbackViewColor::Red);
}

void Input::InputLetter(const std::string& letter) {
  Puzzle().InputLetter(letter);
  AfterMove();
}

void Input::OnPressEnter() {
  // InputAnswer runs before the validating state is pushed, so the puzzle has already judged the
  // guess when its animation starts.
  if (Puzzle().CanSubmitInput()) Validate(Puzzle().InputAnswer());
}

void Input::EraseTile() {
  Puzzle().EraseLetter();
  AfterMove();
}

void Input::AfterMove() {
  // Redraws one row, the one that is current after the move.
  Scene().Parts.Board->UpdateWord(Puzzle().GetCurrentWord());
  Scene().UpdateTileSelection();
  Scene().SavePuzzle();
}

void Input::OnClickTile(int x, int y) {
  using enum WordChainTileSelectionResult;
  // Refusals with a reason get a toast, while None passes without any feedback. A valid selection
  // is saved like a typed letter, because it goes through AfterMove.
  switch (Puzzle().SelectTile(x, y)) {
    case Valid: return AfterMove();
    case Revealed: return ShowToast(Scene(), TextKey::wordchain_feedback_tile_revealed);
    case WrongWord: return ShowToast(Scene(), TextKey::wordchain_feedback_above_word);
    case WordSolved: return ShowToast(Scene(), TextKey::wordchain_feedback_word_revealed);
    case None: return;
  }
}

void Input::SelectNextWord(int step) {
  Puzzle().SelectNextWord(step);
  AfterMove();
}

void Input::OnClickPowerUp(CoinsSinkType sink, int letters) {
  // The letters are revealed inside the callback, so opening the confirmation changes nothing in
  // the puzzle yet.
  States().PushState<Play::ConfirmPowerUpState>(
      sink, [this, letters](bool /*watchedAd*/) { Validate(Puzzle().RevealLetters(letters)); });
}

void Input::Validate(WordChainAttemptResult result) {
  States().PushState<WordChainValidateState>(result, Callback(&Input::CheckGameResult));
}

void Input::CheckGameResult() {
  // The attempt may have solved a row or revealed the selected tile, so the cursor is brought up
  // to date even if the game goes on.
  Scene().UpdateTileSelection();
  if (!Puzzle().Finished()) return;
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();

  // Reached when the puzzle is finished without a victory. The offer changes the puzzle through
  // GiveMoreMoves, and AcceptMoreMoves then refreshes the text on the scene.
  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::WordChainMoreMove,
                                       .MoreMoves = Puzzle().MoreMovesValue,
                                       .GiveMoreMoves = [this] { Puzzle().GetMoreAttempts(); },
                                       .AcceptAction = Callback(&Input::AcceptMoreMoves)});
}

void Input::AcceptMoreMoves() {
  Scene().SetTotalAttemptsText();
  Scene().PlaySfx(Audio::Correct);
}

void Input::OnDebugWinPuzzle() {
  for (auto& word : Puzzle().WordsList) {
    word.RevealAll();
    Scene().Parts.Board->UpdateWord(word);
  }
  CheckGameResult();
}

void Input::OnDebugLosePuzzle() {
  if (Puzzle().IsPlayTest()) return;  // a play test counts no mistakes
  // Jumps straight to the limit: with 4 allowed mistakes and 1 made, the count becomes 4.
  Puzzle().CurrentMistakes = Puzzle().MaximumMistakes();
  Scene().SetTotalAttemptsText();
  CheckGameResult();
}

void Input::OnDebugAttemptGuess() {
  // Unused tiles have an empty N and so stay empty. The guess then takes the same way as one that
  // the player has typed.
  for (auto& tile : Puzzle().WordsList[Puzzle().GetCurrentWord().WordIndex].Tiles) tile.InputLetter = tile.N;
  OnPressEnter();
}

// Saves the puzzle before the animation, because the game may be closed while it runs.
Task<> WordChainValidateState::Validate() {
  // An incomplete guess keeps its letters, so the player can fill in the rest. After the other
  // results the row is cleared of typed letters before it is saved.
  if (result_.Result != WordChainInputResult::NotFullWord) Word().EraseAttempt();
  Scene().SavePuzzle();

  co_await ShowOutcome();
  // The state has to leave the stack first, because the callback may push another one, such as the
  // finished screen, and a later pop would hit that instead.
  States().PopState();
  then_();
}

Task<> WordChainValidateState::ShowOutcome() {
  using enum WordChainInputResult;
  // The first three cases return an animation to wait for. The refusals have just a sound and a
  // toast, so they end with a task that is ready at once.
  switch (result_.Result) {
    case Correct: return HandleCorrectAttempt();
    case Wrong: return HandleIncorrectAttempt();
    case Revealing: return HandleRevealAttempt();
    case Empty: Refuse(TextKey::wordchain_feedback_empty_word); break;
    case NotFullWord: Refuse(TextKey::wordchain_feedback_invalid_length); break;
    case None: break;
  }
  return Ready();
}

Task<> WordChainValidateState::HandleCorrectAttempt() {
  Scene().PlaySfx(Audio::Correct);
  // A toast from an earlier wrong guess may still be on the screen.
  Scene().Feedback->ForceHide();
  Board().UpdateTileSelection(Puzzle().CurrentTile());
  co_await Board().PlayCorrectWord(Word());
}

// Letters that the player has already typed after this guess were meant for the next row, so they are dropped.
Task<> WordChainValidateState::HandleIncorrectAttempt() {
  Scene().DropRestOfTyping();
  Scene().SetTotalAttemptsText();
  Refuse(TextKey::wordchain_feedback_wrong_word);
  // The row is shown as wrong before the second animation draws it from the word, which has
  // already lost its typed letters in Validate.
  co_await Board().PlayWrongWord(result_.WordIndex);
  co_await Board().PlayRevealingWord(Word());
}

Task<> WordChainValidateState::HandleRevealAttempt() {
  Scene().PlaySfx(Audio::PowerUp);
  co_await Board().PlayRevealingWord(Word());
}

void WordChainValidateState::Refuse(TextKey reason) {
  Scene().PlaySfx(Audio::Incorrect);
  ShowToast(Scene(), reason);
}

}
