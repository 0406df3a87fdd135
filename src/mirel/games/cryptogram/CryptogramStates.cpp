/*
 * Handles the player's moves while a cryptogram is played. Input changes the puzzle first, then
 * the board is redrawn. Letters and the power-up also go through AfterMove, which saves the puzzle
 * and checks whether it is finished. A finished one goes on, after a short wait, to the end state
 * or to an offer of more mistakes.
 */
#include "mirel/games/cryptogram/CryptogramStates.h"

#include "mirel/play/states/ConfirmHelpOffState.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "mirel/play/states/WaitState.h"
#include "mirel/services/config/ConfigService.h"
#include "pelto/text/TextKeys.h"
#include "platform/frame/Engine.h"

namespace Mirel::Cryptogram {

using Play::Audio, Play::CoinsSinkType;
using Input = CryptogramInputLetterState;

// While a cell shows a wrong letter, it takes no other one, because the player may still be typing the same word.
void Input::InputLetter(const std::string& letter) {
  using enum CryptoAttemptResult;
  // Must be looked up before the attempt: the check for flashing has to stop a further letter
  // before it can count as a mistake.
  auto& tile = Scene().Parts.Scroll->Board->GetTileByIndex(Puzzle().GetSelectedLetter().Index);
  if (tile.IsFlashing()) return;
  auto [result, typed, index] = Puzzle().AttemptAnswer(letter);
  if (result == None) return;

  if (result != Correct) {
    Scene().DropRestOfTyping();
    Refuse(result == Wrong ? TextKey::cryptogram_tooltip_error : TextKey::hard_mode_cryptogram_tooltip_lock);
    tile.PlayIncorrectAnim(typed);
  }
  AfterMove();
}

void Input::OnClickTile(int index) {
  Scene().PlaySfx(Audio::KeyboardType);
  if (Puzzle().GetTile(index).IsLocked()) return Refuse(TextKey::hard_mode_cryptogram_tooltip_lock);
  Puzzle().SelectLetter(index);
  Scene().UpdateBoard();
}

void Input::MoveSelection(bool next) {
  Scene().PlaySfx(Audio::KeyboardType);
  auto& cell = Puzzle().GetAdjacentLetter(next);
  // With only locked cells left, this cell is not the selected one, so UpdateBoard would mark
  // another cell.
  Scene().ShowPuzzle(Puzzle(), &cell);
  Scene().Parts.Scroll->CenterOnTile(cell.Index);
}

void Input::RevealLetter() {
  auto& cell = Puzzle().GetSelectedLetter();
  // Checked before the confirmation opens, since PowerUpRevealLetter itself fills the cell without
  // checking.
  if (cell.Revealed || cell.IsLocked()) return;
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::CryptogramRevealLetter,
                                                Callback(&Input::UseRevealLetter));
}

void Input::UseRevealLetter(bool) {
  Puzzle().PowerUpRevealLetter();
  Scene().PlaySfx(Audio::PowerUp);
  AfterMove();
}

void Input::OnClickAutoFill() {
  if (!Puzzle().AutoFill) return ChangeAutoFill();
  States().PushState<Play::ConfirmHelpOffState>(TextKey::modal_disable_autofill_title,
                                                TextKey::modal_disable_autofill_text, Callback(&Input::ChangeAutoFill));
}

void Input::ChangeAutoFill() {
  double now = Engine::Current().Time.Time();
  // After a change at time 10.0, a click at 10.5 does nothing and one at 11.0 works.
  if (now < nextAutoFillChange_) return;
  nextAutoFillChange_ = now + 1;

  bool on = !Puzzle().AutoFill;
  // Switching on fills nothing by itself. FillSelected reads the flag at the next correct letter.
  Puzzle().AutoFill = on;
  Scene().GetService<Config::ConfigService>().UpdateCryptogramAutoFillLocalConfig(on);
  Scene().PlaySfx(on ? Audio::Unlock : Audio::Lock);
  Scene().UpdateBoard();
}

void Input::Refuse(TextKey why) {
  Scene().ShowError(why);
  Scene().PlaySfx(Audio::Incorrect);
}

void Input::AfterMove() {
  // Comes before the check for the end, so the last move is saved too.
  Scene().SavePuzzle();
  Scene().UpdateBoard();
  if (Puzzle().Finished()) return States().PushState<Play::WaitState>(/*seconds=*/0.5f, Callback(&Input::OnFinished));
  Scene().Parts.Scroll->CenterOnTile(Puzzle().GetSelectedLetter().Index);
}

void Input::OnFinished() {
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();
  // Reached only without a win, which GetMoreAttempts requires: it throws for a won puzzle.
  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::CryptogramMoreMoves,
                                       .MoreMoves = Puzzle().MoreMovesValue,
                                       .GiveMoreMoves = [this] { Puzzle().GetMoreAttempts(); },
                                       .AcceptAction = [this] { Scene().UpdateBoard(); }});
}

void Input::OnDebugWinPuzzle() {
  Puzzle().RevealAll();
  AfterMove();
}

void Input::OnDebugLosePuzzle() {
  Puzzle().DebugLossPuzzle();
  AfterMove();
}

void Input::OnDebugShowValidGuess() {
  std::string quotation;
  for (auto& cell : Puzzle().AllLetters()) quotation += cell.Character;
  Scene().Feedback->ShowFeedback(quotation, FeedbackViewColor::Green);
}

}
