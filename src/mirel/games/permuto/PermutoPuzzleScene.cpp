/*
 * Connects the puzzle with its widgets and with the states that decide what input does. Clicks,
 * drags and keys are passed on to methods of the states. The selection changes through Select,
 * UnselectLast and ClearSelection, which update the wheel and the row of chips together and then
 * save the letters in SceneData().Guess, from which SetUp restores them.
 */
#include "mirel/games/permuto/PermutoPuzzleScene.h"

#include "mirel/games/permuto/PermutoStates.h"
#include "mirel/services/dictionary/WordDictionaryService.h"
#include "mirel/services/locale/LocaleService.h"
#include "pelto/design/DsImageSolid.h"
#include "platform/input/KeyboardShortcuts.h"
#include "platform/text/Letters.h"
#include "platform/text/Spelling.h"
#include "platform/text/Utf.h"

namespace Mirel::Permuto {

using Waiting = PermutoSelectFirstLetterState;
using Sliding = PermutoSelectWordState;
using enum Coins::CoinsSinkType;

void PermutoPuzzleScene::SetUp() {
  Draw(Puzzle());
  BindButtons();
  BindWheel();
  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&PermutoPowerUpRevealTileState::ClickTile));
  Parts.Board->EntryAnimation().Detach();
  // Comes after Draw, which gives the wheel its letters. Mark makes no sound, unlike Select. A
  // guess that the wheel can't spell restores nothing, and among equal letters the slots may
  // differ from those chosen before.
  for (int slot : Puzzle().Spell(SceneData().Guess).value_or(Slots())) Mark(slot);
}

void PermutoPuzzleScene::Draw(const PermutoPuzzle& puzzle) {
  PermutoColors colors(puzzle.Color);
  Parts.Board->DrawBoard(puzzle, colors);
  Parts.Tray->SetColor(colors.Wash);
  Parts.LetterPool->Init(puzzle.LetterList(), colors);
  Parts.SelectedLetters->Init(colors);
  Parts.BonusWords->Init(puzzle.FoundBonusWords.size(), colors);
}

void PermutoPuzzleScene::BindButtons() {
  Parts.RevealLetterButton->Init(CoinsSink(PermutoRevealLetter), States.Sender(&Waiting::ClickRevealLetter));
  // The condition holds while at least two tiles are empty; with a single one left it fails.
  Parts.RevealFiveLettersButton->Init(
      CoinsSink(PermutoRevealFiveLetters), States.Sender(&Waiting::ClickRevealFiveLetters),
      [this] { return std::ranges::count(Puzzle().Tiles, false, &PermutoTile::Filled) > 1; });
  Parts.RevealTileButton->Init(CoinsSink(PermutoRevealTile), States.Sender(&Waiting::ClickRevealTile));
  Parts.ShuffleButton->SetClick(States.Sender(&Waiting::ClickShuffle));
  Parts.BonusWords->SetClick(States.Sender(&Waiting::ClickBonusWords));
}

void PermutoPuzzleScene::BindWheel() {
  auto& wheel = *Parts.LetterPool;
  wheel.OnTouchFirstLetter.Subscribe(*this, States.Sender(&Waiting::OnTouchFirstLetter));
  wheel.UpdateLetterSelection.Subscribe(*this, States.Sender(&Sliding::UpdateLetterSelection));
  wheel.EndLetterSelection.Subscribe(*this, States.Sender(&Sliding::EndLetterSelection));
  wheel.AbortLetterSelection.Subscribe(*this, States.Sender(&Sliding::AbortLetterSelection));
  Shortcuts->OnTyped.Subscribe(*this, [this](std::string_view text) { OnTyped(text); });
  Shortcuts->OnKey.Subscribe(*this, [this](const KeyPress& key) { OnKey(key); });
}

void PermutoPuzzleScene::OnTyped(std::string_view text) {
  Spelling spelling(GetService<Locale::LocaleService>().Locale().Language.Code);
  // The language of the locale decides how typed text becomes signs. Those that are neither a
  // space nor a letter are dropped.
  for (char32_t sign : spelling.Typed(text)) {
    if (sign == U' ') States.Send(&Waiting::ClickShuffle);
    if (IsLetter(sign)) States.Send(&Waiting::TypeLetter, ToUtf8(sign));
  }
}

void PermutoPuzzleScene::OnKey(const KeyPress& key) {
  if (key.Which == Key::Backspace) States.Send(&Waiting::EraseLetter);
  if (key.Which == Key::Enter) States.Send(&Waiting::SubmitWord);
}

void PermutoPuzzleScene::BeginPlay() { States.SwapState<Waiting>(); }

std::shared_ptr<const WordDictionary> PermutoPuzzleScene::GetPuzzleDictionary() const {
  return GetService<Puzzle::WordDictionaryService>().WordDictionary();
}

// Adds one line and one chip, the pair that UnselectLast takes away, so the wheel and the row stay
// equally long.
void PermutoPuzzleScene::Mark(int slot) {
  Parts.LetterPool->AddSelectionLine(slot);
  Parts.SelectedLetters->AddLetter(Puzzle().Letters.at(slot).Letter);
}

// Reads the wheel's selection, so it must run after the wheel has changed. The slots are looked up
// in Puzzle().Letters, whose order has to match the wheel's.
void PermutoPuzzleScene::KeepGuess() {
  SceneData().Guess.clear();
  for (int slot : Selection()) SceneData().Guess += Puzzle().Letters.at(slot).Letter;
}

void PermutoPuzzleScene::Select(int slot) {
  Mark(slot);
  KeepGuess();
  PlaySfx(Play::Audio::KeyboardType);
}

void PermutoPuzzleScene::UnselectLast() {
  Parts.LetterPool->RemoveLastLine();
  Parts.SelectedLetters->RemoveLastLetter();
  KeepGuess();
  PlaySfx(Play::Audio::Erase);
}

// The guess ends up empty, since the wheel is cleared before it is rebuilt.
void PermutoPuzzleScene::ClearSelection() {
  Parts.LetterPool->ClearSelection();
  Parts.SelectedLetters->Clear();
  KeepGuess();
}

// This is no coroutine, so the sound starts with the call, even before the task is awaited.
Task<> PermutoPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  return Parts.Board->BoardVictoryAnimation();
}

Task<> PermutoPuzzleScene::PlayLoseAnimation() {
  PlaySfx(Play::Audio::Incorrect);
  return Parts.Board->BoardLoseAnimation();
}

}
