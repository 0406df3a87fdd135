/*
 * Shows the list of words as chips that are locked, open or found. Init makes a chip for each
 * word, and RefreshWords later replaces those whose word has been found in the meantime. Entries
 * and words are matched by index alone, so the order of the puzzle's words must not change in
 * between.
 */
#include "mirel/games/search/SearchCorrectWordAreaController.h"

#include "mirel/games/search/SearchSelectionSnakeController.h"
#include "mirel/play/controls/WrappingRows.h"
#include "pelto/design/DsImageSolid.h"
#include "platform/motion/Animate.h"
#include "platform/text/Culture.h"

namespace Mirel::Search {

namespace {

// A word that isn't found has wider margins, so that the list doesn't move when its tick appears.
constexpr float Padding = 11, TickSide = 18, TickGap = 3, OpenPadding = Padding + (TickSide + TickGap) / 2;
// The same for each locked word, so the width of the chip doesn't give away the word's length.
constexpr float LockedPadding = 40;

Builder AddChip(Builder list, float padding) {
  return list.Row({.Spacing = TickGap, .Padding = Margins::Of(padding, 0), .Stretch = false}).Boxed("search-word");
}

Builder AddLocked(Builder list) {
  auto chip = AddChip(list, LockedPadding).Named("Locked");
  chip.Icon("lock", 22, "soft");
  return chip;
}

Builder AddOpen(Builder list, const std::string& word) {
  // The margins add up to 43, exactly what a found chip needs for its margins, tick and gap: 2 *
  // 11 + 18 + 3.
  auto chip = AddChip(list, OpenPadding).Named("Open");
  chip.Text("card", word);
  return chip;
}

Builder AddFound(Builder list, const std::string& word, const SnakeColors& colors) {
  auto chip = AddChip(list, Padding).Named("Found");
  chip.Here.Find<DsImageSolid>()->SetColor(colors.Fill, colors.Edge);
  chip.Icon("check", TickSide, "ink");
  chip.Text("card", word);
  return chip;
}

}

SearchCorrectWordAreaController& SearchCorrectWordAreaController::Add(Builder& column, int minRows) {
  auto list = column.Child("Words");
  list.Add<Play::WrappingRows>(Play::WrappingRows::Options{.RowHeight = 45, .Spacing = 9, .MinRows = minRows});
  // The controller sits on the same node as the wrapping rows, which lets AddEntry add chips
  // through its owner.
  return list.Add<SearchCorrectWordAreaController>();
}

void SearchCorrectWordAreaController::Init(const SearchPuzzle& puzzle) {
  // Appends without clearing, so this must run just once for each controller.
  for (auto& word : puzzle.PuzzleCorrectWords) entries_.push_back(AddEntry(word, puzzle));
}

auto SearchCorrectWordAreaController::AddEntry(const SearchCorrectWord& word, const SearchPuzzle& puzzle) -> Entry {
  Builder list(Owner());
  auto text = puzzle.CultureInfo().Upper(word.Word);
  // Comes before the test for a hard puzzle, so that a found word is readable there too, also when
  // a stored puzzle is opened.
  if (word.PalavraEncontrada) return {.Chip = AddFound(list, text, SearchColor(word.Color)).Here, .Found = true};
  return {.Chip = puzzle.IsDailyHard() ? AddLocked(list).Here : AddOpen(list, text).Here};
}

void SearchCorrectWordAreaController::RefreshWords(const SearchPuzzle& puzzle) {
  for (int index = 0; index < std::ssize(entries_); index++) {
    auto& entry = entries_[index];
    auto& word = puzzle.PuzzleCorrectWords[index];
    // Skips chips that are up to date, so only newly found words are animated.
    if (entry.Found == word.PalavraEncontrada) continue;

    // The old chip has to go before the entry is overwritten, as the entry holds the reference to
    // it.
    entry.Chip->Destroy();
    entry = AddEntry(word, puzzle);
    // AddEntry puts the new chip at the end of the list, so it is moved back to the place of its
    // word.
    entry.Chip->SetSiblingIndex(index);
    entry.Chip->Place.SetScale(0.8f);
    Animate(entry.Chip).Scale(1, 0.3f).With(Ease::OutBack);
  }
}

}
