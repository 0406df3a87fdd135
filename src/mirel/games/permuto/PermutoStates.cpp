/*
 * Runs a Permuto game as a stack of states. PermutoSelectFirstLetterState stays at the bottom and
 * pushes another state for an action of the player; that state pops itself when it is done. A
 * swipe swaps PermutoSelectWordState for PermutoValidateInputState, so a single pop leads back to
 * the bottom, and a typed word pushes the same validation directly. The states share the puzzle
 * and the selection of the scene, and words and reveals are saved without waiting for their
 * animations.
 */
#include "mirel/games/permuto/PermutoStates.h"

#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/util/Lists.h"
#include "platform/motion/Animate.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Permuto {

using Play::Audio, Play::CoinsSinkType, Play::ConfirmPowerUpState;
using Waiting = PermutoSelectFirstLetterState;

void PermutoSelectFirstLetterState::Init() {
  if (Puzzle().TilePaidFor) States().PushState<PermutoPowerUpRevealTileState>();
}

void PermutoSelectFirstLetterState::Resume() {
  // Reveal() calls this too, so a power-up that fills the last tile ends the game in the same way
  // as a last word.
  if (Puzzle().Vitoria()) States().PushState<Play::PuzzleFinishedState>();
}

void PermutoSelectFirstLetterState::OnTouchFirstLetter(int slot) { States().PushState<PermutoSelectWordState>(slot); }

void PermutoSelectFirstLetterState::TypeLetter(const std::string& letter) {
  // The selection is passed along so that a letter that is on the wheel twice can be typed twice.
  // A letter for which no slot comes back is ignored.
  if (auto slot = Puzzle().FreeSlotOf(letter, Scene().Selection())) Scene().Select(*slot);
}

void PermutoSelectFirstLetterState::EraseLetter() {
  if (!Scene().Selection().empty()) Scene().UnselectLast();
}

void PermutoSelectFirstLetterState::SubmitWord() { States().PushState<PermutoValidateInputState>(); }
void PermutoSelectFirstLetterState::ClickShuffle() { States().PushState<PermutoShuffleState>(); }
void PermutoSelectFirstLetterState::ClickBonusWords() { States().PushState<PermutoBonusWordModalState>(); }

void PermutoSelectFirstLetterState::ClickRevealLetter() {
  States().PushState<ConfirmPowerUpState>(CoinsSinkType::PermutoRevealLetter, Callback(&Waiting::RevealLetter));
}

void PermutoSelectFirstLetterState::ClickRevealFiveLetters() {
  States().PushState<ConfirmPowerUpState>(CoinsSinkType::PermutoRevealFiveLetters,
                                          Callback(&Waiting::RevealFiveLetters));
}

void PermutoSelectFirstLetterState::ClickRevealTile() {
  States().PushState<ConfirmPowerUpState>(CoinsSinkType::PermutoRevealTile, Callback(&Waiting::OnTilePaidFor));
}

void PermutoSelectFirstLetterState::RevealLetter(bool) { Reveal({Puzzle().PowerUpRevealLetter(Rng())}); }
void PermutoSelectFirstLetterState::RevealFiveLetters(bool) { Reveal(Puzzle().PowerUpRevealFiveLetters(Rng())); }

void PermutoSelectFirstLetterState::OnTilePaidFor(bool) {
  Puzzle().TilePaidFor = true;
  // The flag is saved before a tile is chosen. If the player leaves now, Init() finds it when the
  // puzzle is opened again and goes straight to the choice.
  Scene().SavePuzzle();
  States().PushState<PermutoPowerUpRevealTileState>();
}

// The cells must already be filled in the puzzle, because this only shows them, saves and checks
// for the victory. That is why OnDebugWinPuzzle() calls Fill() first.
void PermutoSelectFirstLetterState::Reveal(const Cells& cells) {
  for (Cell cell : cells) Scene().Parts.Board->Reveal(cell);
  Scene().PlaySfx(Audio::PowerUp);
  Scene().SavePuzzle();
  Resume();
}

void PermutoSelectFirstLetterState::OnDebugWinPuzzle() {
  Cells all;
  for (auto& tile : Puzzle().Tiles) all.push_back(tile.Position);
  Puzzle().Fill(all);
  Reveal(all);
}

void PermutoSelectFirstLetterState::OnDebugShowValidGuess() {
  auto slots = Puzzle().Spell(Puzzle().DebugGetUnusedBonusWord(*Scene().GetPuzzleDictionary())).value();
  // The word takes the same way as a typed one, through the selection and SubmitWord(), so the
  // guess is validated like any other.
  Scene().ClearSelection();
  for (int slot : slots) Scene().Select(slot);
  SubmitWord();
}

void PermutoSelectWordState::Init() {
  Scene().ClearSelection();
  // The constructor has filled this optional. As it already holds the first letter, the first
  // UpdateLetterSelection() over that letter does not count as entering it.
  Scene().Select(*lastTouchedLetter_);
}

void PermutoSelectWordState::UpdateLetterSelection(std::optional<int> slot, Vec2 finger) {
  auto& selection = Scene().Selection();
  // True only on the first call over a letter. An empty slot is stored as well, so leaving a
  // letter and coming back to it counts as entering it again.
  bool entered = std::exchange(lastTouchedLetter_, slot) != slot && slot;
  // With slots 2, 5, 1 selected, entering 5 again removes 1. Entering 2 changes nothing, because
  // it is selected but is not the letter before the last.
  if (entered && selection.size() >= 2 && slot == selection[selection.size() - 2])
    Scene().UnselectLast();
  else if (entered && !std::ranges::count(selection, *slot))
    Scene().Select(*slot);
  Scene().Parts.LetterPool->UpdateSelection(finger);
}

void PermutoSelectWordState::EndLetterSelection() {
  auto& wheel = *Scene().Parts.LetterPool;
  // Pulls the loose end of the thread to the last letter, so that it does not stay where the
  // finger was lifted. back() needs a selection: Init() made one, and a step back removes a letter
  // only while at least two are selected.
  wheel.UpdateSelection(wheel.GetLetter(wheel.Selection().back()).Place.AnchoredPosition());
  States().SwapState<PermutoValidateInputState>();
}

void PermutoSelectWordState::AbortLetterSelection() {
  Scene().ClearSelection();
  States().PopState();
}

void PermutoValidateInputState::Init() {
  auto& scene = Scene();
  // A word that is too short is dropped without a message or a sound, before the puzzle counts it
  // as an attempt.
  if (scene.Selection().size() < PermutoPuzzle::ShortestWord) return Finish();

  auto [result, tiles] = Puzzle().AttemptWord(scene.Selection(), *scene.GetPuzzleDictionary());
  switch (result) {
    case PermutoValidationResult::Correct: return OnCorrect(tiles);
    case PermutoValidationResult::Bonus: return OnBonus();
    case PermutoValidationResult::Invalid:
      scene.ShowError(TextKey::permuto_feedback_invalid_word);
      return Refuse(scene.Parts.SelectedLetters->AnimLettersWrong());
    case PermutoValidationResult::RepeatedWord:
      scene.Feedback->ShowFeedback(TextKey::permuto_feedback_repeated_word, 2.5f, FeedbackViewColor::Green);
      return Refuse(scene.Parts.SelectedLetters->AnimRepeatedWord());
  }
}

void PermutoValidateInputState::OnCorrect(const Cells& tiles) {
  auto& parts = Scene().Parts;
  Scene().PlaySfx(Audio::Correct);
  Scene().SavePuzzle();
  // The flight starts before the selection is cleared, because it uses the chips of this word.
  auto flight = parts.SelectedLetters->AnimLettersCorrect(*parts.Board, tiles);
  // After an ordinary answer the state ends at once, and the player can go on while the chips
  // still fly. After the last answer the pop waits for the flight, because Resume() then pushes
  // the finished state.
  if (!Puzzle().Vitoria()) return Finish();

  Scene().ClearSelection();
  flight.OnComplete(Callback(&PermutoValidateInputState::Finish));
}

void PermutoValidateInputState::OnBonus() {
  auto& parts = Scene().Parts;
  Scene().PlaySfx(Audio::Section);
  Scene().SavePuzzle();
  parts.SelectedLetters->AnimBonusWord(parts.BonusWords->Owner());
  parts.BonusWords->CountNewWord(Puzzle().FoundBonusWords.size());
  Finish();
}

// The state stays on the stack until the animation ends, and this is what makes the player wait.
// The refused letters stay selected until Finish() clears them.
void PermutoValidateInputState::Refuse(Motion animation) {
  Scene().PlaySfx(Audio::Incorrect);
  animation.OnComplete(Callback(&PermutoValidateInputState::Finish));
}

void PermutoValidateInputState::Finish() {
  Scene().ClearSelection();
  States().PopState();
}

Task<> PermutoShuffleState::Shuffle() {
  auto& icon = *Scene().Parts.ShuffleButton->Owner().FindBelow<DsImage>();
  // Without this reset a second spin would start from the angle where the first one ended, and
  // would have no way to turn.
  icon.Place().SetRotation(0);
  Animate(icon).Rotation(-360, 0.8f).With(Ease::InOutCubic);

  // The selection holds slots of the old order, so it has to go before the letters move.
  Scene().ClearSelection();
  Puzzle().ShuffleLetters(Rng());
  // Only the wheel is waited for. The icon spins on its own.
  co_await Scene().Parts.LetterPool->ShuffleLetters(Puzzle().LetterList());
  States().PopState();
}

void PermutoBonusWordModalState::Init() {
  Puzzle().OnClickBonusWord();
  Scene().LegacyPushOverlay(PermutoBonusWordsModal(Puzzle().FoundBonusWords, Scene().PuzzleConfig().Permuto,
                                                   Callback(&PermutoBonusWordModalState::OnClosed)));
}

void PermutoPowerUpRevealTileState::Init() {
  Scene().ClearSelection();
  Scene().Feedback->ShowFeedback(TextKey::permuto_feedback_reveal_tile, FeedbackViewColor::Green);
  Scene().Parts.PowerUpOverlay->SetActive(true);
  Scene().Parts.Board->OfferEmptyTiles(true);
}

void PermutoPowerUpRevealTileState::ClickTile(Cell cell) {
  // A tap on a filled tile is ignored and the state stays open. It ends only when an empty tile
  // has been chosen.
  if (Puzzle().TileAt(cell).Filled) return;
  auto& scene = Scene();
  // These three steps undo what Init() has shown.
  scene.Feedback->ForceHide();
  scene.Parts.PowerUpOverlay->SetActive(false);
  scene.Parts.Board->OfferEmptyTiles(false);

  Puzzle().PowerUpRevealTile(cell);
  scene.Parts.Board->Reveal(cell);
  scene.PlaySfx(Audio::PowerUp);
  scene.SavePuzzle();
  // The pop leads back to Resume(), which finishes the game if this was the last empty tile.
  States().PopState();
}

}
