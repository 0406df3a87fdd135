/*
 * Draws the pictures of the word chain tutorial with the game's own puzzle and board, so they
 * follow the real rules. Each picture builds a fresh puzzle from sample words, brings it into the
 * wanted state with ordinary moves, and draws it. The list at the end pairs these functions with
 * their texts for the regular, hard and play-test tutorials.
 */
#include "mirel/games/wordchain/WordChainGame.h"

#include "mirel/games/wordchain/WordChainBoardController.h"
#include "mirel/games/wordchain/WordChainPuzzle.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/design/DsButton.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Spelling.h"
#include "platform/text/Utf.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::WordChain {

namespace {

Tutorial::Samples Samples() { return Tutorial::Samples("WordChain"); }

WordChainPuzzle Chain(const std::string& sample, PuzzlePlayMode mode = PuzzlePlayMode::DailyRegular) {
  WordChainPuzzle puzzle;
  puzzle.Language = Samples().Language;
  puzzle.PuzzlePlayMode = mode;
  // The list is held in a variable of the loop so that it lives as long as the loop does. W keeps
  // the sample's spelling, while N gets the form that is typed in the puzzle's language.
  for (auto words = Samples().List(sample); auto& word : words)
    puzzle.WordsList.push_back({.W = word, .N = Spelling(puzzle.Language).Typed(word).ToString()});
  // InitPuzzle needs the words, the language and the mode to be set, so it comes last.
  puzzle.InitPuzzle({.MaxMistakes = 3, .LettersToShowByMistake = 1});
  return puzzle;
}

WordChainPuzzle Sample(PuzzlePlayMode mode = PuzzlePlayMode::DailyRegular) { return Chain("Chain", mode); }

// In a regular puzzle the first letter of the second row is already revealed.
void Type(WordChainPuzzle& puzzle, const Letters& word) {
  auto capitals = word.Upper(puzzle.CultureInfo());
  // For the word "ICE" this types C and E in a regular puzzle, and I, C and E in a hard one. The
  // letters are capitals because the tiles hold capitals.
  for (char32_t letter : capitals | std::views::drop(puzzle.IsDailyHard() ? 0 : 1)) puzzle.InputLetter(ToUtf8(letter));
}

WordChainBoardController& Draw(Builder& picture, const WordChainPuzzle& puzzle, std::optional<std::size_t> rows = {}) {
  auto& board = WordChainBoardController::In(picture.Child("Chain", {.Grow = 1}));
  // Draws the whole chain if no number is given. A given number must not exceed the number of
  // words.
  board.CreateBoard(std::span(puzzle.WordsList).first(rows.value_or(puzzle.WordsList.size())));
  board.UpdateTileSelection(puzzle.CurrentTile());
  return board;
}

void Pairs(Builder picture) {
  auto puzzle = Chain("Pairs");
  // Cuts the rows down to the longest typed word, since nothing has to be hidden in this picture.
  // With words of 4 and 6 letters, each row keeps 6 tiles and the shorter word ends in two unused
  // ones.
  int longest = 0;
  for (auto& word : puzzle.WordsList) longest = std::max(longest, Letters(word.N).Count());
  for (auto& word : puzzle.WordsList) {
    word.RevealAll();
    word.Tiles.resize(longest);
  }
  Draw(picture, puzzle);
}

void Begun(Builder picture) { Draw(picture, Sample()); }
void BegunHard(Builder picture) { Draw(picture, Sample(PuzzlePlayMode::DailyHard)); }

// The hand points to the lowest word that can be selected. In other languages than English that is the topmost one.
void WhereToBegin(Builder picture) {
  auto puzzle = Sample();
  puzzle.SelectTile(/*x=*/1, /*y=*/2);
  // The tile is read back from the puzzle instead of assuming that the selection above was
  // accepted, so the hand and the cursor point to the same place.
  const auto& chosen = *puzzle.CurrentTile();
  Tutorial::PointAt(picture, Draw(picture, puzzle).TileAt(chosen.X, chosen.Y).Owner());
}

void Sending(Builder picture) {
  auto puzzle = Sample();
  // Fills the whole second row with the right answer, so the picture shows a guess that is ready
  // to be sent.
  Type(puzzle, puzzle.WordsList[1].N);
  Draw(picture, puzzle);
  auto row = picture.Row({.Padding = {.Left = 140, .Right = 140, .Bottom = 30}});
  auto& send = row.Button("Primary", {.Text = TextKey::connected_button_submit, .Height = 62, .Grow = 1});
  Tutorial::PointAt(picture, send.Owner());
}

// Shows the same two rows before and after a wrong guess, with an arrow between them. The puzzle
// is a copy, so typing and guessing affect this picture alone.
void DrawMistake(Builder& picture, WordChainPuzzle puzzle, const Letters& typed) {
  Play::MistakesView::Add(picture).Show(TextKey::sudoku_mistakes, /*made=*/1, /*allowed=*/puzzle.IsDailyHard() ? 6 : 4);
  auto& word = puzzle.WordsList[1];
  Type(puzzle, typed);
  auto& before = Draw(picture, puzzle, /*rows=*/2);
  // Can be called on the whole row, because it leaves given letters and empty tiles as they are.
  for (auto& tile : word.Tiles) before.TileAt(tile.X, tile.Y).SetWrongColor();

  picture.Row({.Stretch = false}).Icon("down", 32, "soft");
  // Called for its effect on the puzzle, so the result is dropped. It has to come before
  // EraseAttempt, which removes the letters of the guess, and the second board then shows what the
  // mistake has changed.
  puzzle.InputAnswer();
  word.EraseAttempt();
  Draw(picture, puzzle, /*rows=*/2);
}

void Mistake(Builder picture) { DrawMistake(picture, Sample(), Samples().Text("Wrong")); }
void MistakeHard(Builder picture) {
  DrawMistake(picture, Sample(PuzzlePlayMode::DailyHard), Samples().Text("WrongWhenHard"));
}

void Help(Builder picture) {
  auto puzzle = Sample();
  // Uses the letter at once, without the confirmation that the game asks for, so the board already
  // shows the effect of the button below it.
  puzzle.RevealLetters(1);
  Draw(picture, puzzle);
  auto row = picture.Row({.Padding = {.Left = 110, .Right = 110, .Bottom = 30}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "reveal-letter", TextKey::wordchain_powerup_reveal_letter).Here);
}

}

// The entries hold the functions themselves, so no picture is drawn while this list is built. The
// hard tutorial has just the steps that differ, and the play test explains the help instead of
// mistakes.
Tutorial::PuzzleOnboardingConfig WordChainTutorials() {
  return {
      .Regular =
          {
              {TextKey::wordchain_onboarding_step_0, Pairs},
              {TextKey::wordchain_onboarding_step_1, Begun},
              {TextKey::wordchain_onboarding_step_adjust, WhereToBegin},
              {TextKey::wordchain_onboarding_step_2, Sending},
              {TextKey::wordchain_onboarding_step_3, Mistake},
              Tutorial::ReportContentStep(),
          },
      .Hard =
          {
              {TextKey::wordchain_onboarding_hard_mode_step_0, BegunHard},
              {TextKey::wordchain_onboarding_hard_mode_step_1, MistakeHard},
          },
      .PlayTest =
          {
              {TextKey::wordchain_onboarding_step_0, Pairs},
              {TextKey::wordchain_onboarding_step_1, Begun},
              {TextKey::wordchain_playtest_onboarding_step_1, Help},
          },
  };
}

}
