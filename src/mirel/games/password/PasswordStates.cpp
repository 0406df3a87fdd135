/*
 * Runs the turns of the game. PasswordInputWordState handles typing, Enter and the hint; an
 * accepted guess swaps to PasswordValidadeState, which shows the marks and swaps back. When the
 * puzzle is finished, that state instead pushes the end state after a win, or an offer of one more
 * guess otherwise. Handlers change the puzzle first and redraw or save afterwards, because the
 * scene draws from the puzzle.
 */
#include "mirel/games/password/PasswordStates.h"

#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/util/Lists.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"

namespace Mirel::Password {

using Play::Audio, Play::CoinsSinkType;

static Words TextOf(const PasswordAttemptResult& refusal, const Culture& culture) {
  auto bold = [](const auto& value) { return fmt::format("<b>{}</b>", value); };
  auto letter = bold(ToUtf8(culture.Upper(refusal.InvalidChar)));
  // Positions count from 0 but are shown from 1, so position 2 reads as 3.
  auto place = bold(refusal.Position + 1), amount = bold(refusal.Param);

  using enum PasswordAttemptResultType;
  switch (refusal.ValidationResultType) {
    case HardModeFoundLetterShouldBeInPosition: return Filled(TextKey::toast_hard_mode_password_1, letter, place);
    case HardModeAlreadyTriedThisPositionForLetter: return Filled(TextKey::toast_hard_mode_password_2, letter, place);
    case HardModeAmountOfTimesLetterAppearsExceeded: return Filled(TextKey::toast_hard_mode_password_3, letter, amount);
    // This message takes the amount first and the letter second, the reverse of the one above.
    case HardModeMustTryLetterKnownToBeInWord: return Filled(TextKey::toast_hard_mode_password_4, amount, letter);
    case HardModeContainsDoesNotExistLetter: return Filled(TextKey::toast_hard_mode_password_5, letter);
    case Valid:
    case InvalidWord: break;
  }
  // A word that is not in the list ends up here.
  return TextKey::password_toast;
}

void PasswordInputWordState::Init() {
  // A saved puzzle may already be finished, and it then skips typing and goes to the end handling.
  if (Puzzle().Finished()) return States().SwapState<PasswordValidadeState>();
  Scene().UpdateTyping();
}

void PasswordInputWordState::OnClickTile(int column) {
  Puzzle().SelectColumn(column);
  Scene().UpdateTyping();
}

void PasswordInputWordState::InputLetter(const std::string& letter) {
  // InputLetter has already moved the cursor on, so the returned column tells which tile to
  // animate.
  int column = Puzzle().InputLetter(Letters(letter)[0]);
  Scene().UpdateTyping();
  Scene().Parts.Board->GetTileByIndex(column).Pop();
  Scene().SavePuzzle();
}

void PasswordInputWordState::EraseTile() {
  Puzzle().EraseLetter();
  Scene().UpdateTyping();
  Scene().SavePuzzle();
}

void PasswordInputWordState::OnPressEnter() {
  // CurrentAttemptLetters pads the row to its full length, so the length alone does not show
  // whether the word is complete.
  if (!Puzzle().CurrentAttemptIsFullyFilled()) return;

  // Read before AttemptWord, which sets the cursor back to column 0 when it accepts the guess.
  int selected = Puzzle().SelectedColumn();
  auto result = Puzzle().AttemptWord(Puzzle().CurrentAttemptLetters());
  if (!result.Valid()) {
    // The refused word stays in the row. The next letter starts a new word, while erasing removes
    // only the last letter.
    Puzzle().SelectEndOfRow();
    Scene().PlaySfx(Audio::Incorrect);
    Scene().Parts.Board->UpdateInvalid();
    return Scene().ShowError(TextOf(result, Puzzle().CultureInfo()));
  }
  // Saving comes before the marks, so the saved game already counts the guess while the animation
  // plays.
  Scene().SavePuzzle();
  Scene().Parts.Board->UnselectTile(selected);
  Scene().Parts.EnterButton->SetInteractable(false);
  States().SwapState<PasswordValidadeState>();
}

void PasswordInputWordState::RevealLetter() {
  if (Puzzle().HasLettersToReveal())
    return States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::PasswordRevealYellow,
                                                         Callback(&PasswordInputWordState::OnHintSpend));

  Scene().Feedback->ShowFeedback(TextKey::password_tooltip, 2, FeedbackViewColor::Red);
  Scene().GetService<Analytics::MirelAnalyticsService>().powerup_unable(Analytics::PowerUpAnalyticType::PasswordHint,
                                                                        Puzzle());
}

void PasswordInputWordState::OnHintSpend(bool) {
  auto key = ToUtf8(Puzzle().PowerUpRevealLetter(Rng()));
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::PowerUp);
  // This also updates the hint button, which may have just revealed the last unknown letter.
  Scene().UpdateKeyboardLetters();

  auto& keyboard = *Scene().InputController->KeyboardController;
  if (keyboard.ContainKey(key)) keyboard.PlayRevealLetterAnimation(key);
}

void PasswordInputWordState::OnDebugAttemptGuess() {
  // A copy, so that removing the answer does not touch the list that copies of the puzzle share.
  auto wrongWords = Puzzle().ValidWords();
  std::erase(wrongWords, Puzzle().CorrectWord().ToString());
  if (!wrongWords.empty()) DebugAttempt(RandomElement(wrongWords));
}

void PasswordInputWordState::DebugAttempt(const Letters& word) {
  for (int column = 0; char32_t letter : word) {
    // The column is set for each letter, because InputLetter would jump ahead to the next gap if
    // the row already had letters, or clear the row if the cursor were past its end.
    Puzzle().SelectColumn(column++);
    InputLetter(ToUtf8(letter));
  }
  OnPressEnter();
}

// If this was the last guess, its marks are hidden until the player has accepted or declined another one.
void PasswordValidadeState::Init() {
  if (!Puzzle().Finished()) return Scene().Run(ShowMarksAndGoOn());
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();

  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::PasswordMoreMoves,
                                       .MoreMoves = 1,
                                       .GiveMoreMoves = [this] { Puzzle().AddAnotherMove(); },
                                       .AcceptAction = Callback(&PasswordValidadeState::ShowAddedMove)});
}

void PasswordValidadeState::ShowAddedMove() {
  Scene().Parts.Board->RefreshDisplayedBoard(Puzzle());
  // The marks are drawn in the row under the bar, so the bar has to return to the last guess
  // before they are shown.
  Scene().Parts.Board->ReopenLastGuess();
  Scene().Run(ShowMarksAndGoOn());
}

Task<> PasswordValidadeState::ShowMarksAndGoOn() {
  Scene().PlaySfx(Audio::Correct);
  co_await Scene().Parts.Board->UpdateCurrentLineStates(Puzzle().AttemptResults().back());
  Scene().UpdateKeyboardLetters();
  // The bar has to move before the swap, because the input state draws the new typing into the
  // current row as soon as it starts.
  Scene().Parts.Board->MoveToNextLine();
  States().SwapState<PasswordInputWordState>();
}

}
