#include "mirel/games/crossword/CrosswordTutorial.h"

#include "mirel/play/controls/HelpSwitch.h"
#include "mirel/games/crossword/BoardController.h"
#include "mirel/games/crossword/HintController.h"
#include "mirel/games/crossword/SmallCrossword.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::Crossword {

namespace {

CrosswordPuzzle SampleAfter(std::string_view letters, bool autoCheck = false) {
  constexpr const char* clues[] = {"It flies by night", "Long ___",    "Drops on the morning grass",
                                   "Not good",          "Years lived", "Pull a car"};
  auto puzzle = SmallCrossword({"BAT", "AGO", "DEW"});
  for (int index = 0; auto& cifra : puzzle.Grid.Cifras) cifra.Hint = clues[index++];
  puzzle.SetupPuzzle(autoCheck);
  for (char letter : letters) puzzle.HandleInput(std::string(1, letter));
  return puzzle;
}

BoardController& AddBoard(Builder& picture, const CrosswordPuzzle& puzzle) {
  auto& board = BoardController::In(picture.Child("Grid", {.Grow = 1}));
  board.CreateBoard(puzzle.Grid);
  board.RefreshBoard(puzzle);
  return board;
}

void AddClue(Builder& picture, const CrosswordPuzzle& puzzle) {
  HintController::Add(picture).UpdateHintText(puzzle.Grid, puzzle.SelectedCifra());
}

Builder AddToolRow(Builder& picture) { return picture.Row({.Padding = {.Left = 110, .Right = 110, .Bottom = 30}}); }

void Typing(Builder picture) {
  auto puzzle = SampleAfter("BA");
  AddBoard(picture, puzzle);
  AddClue(picture, puzzle);
}

void Turning(Builder picture) {
  auto puzzle = SampleAfter("BATA");
  puzzle.HandleTileSelection(puzzle.SelectedTile().Coordinates);
  auto& board = AddBoard(picture, puzzle);
  AddClue(picture, puzzle);
  Tutorial::PointAt(picture, board.TileAt(puzzle.SelectedTile().Coordinates));
}

void Checking(Builder picture) {
  AddBoard(picture, SampleAfter("BATA", /*autoCheck=*/true));
  auto row = AddToolRow(picture);
  Play::HelpSwitch::Add(row, "AutoCheck", TextKey::powerup_auto_check_label).Show(true);
}

void Crossing(Builder picture) {
  auto puzzle = SampleAfter("BATAGO");
  puzzle.HandleTileSelection({2, 2});
  puzzle.MoveCursor(CifraDirection::Down, +1);
  AddBoard(picture, puzzle);
  AddClue(picture, puzzle);
}

void Revealing(Builder picture) {
  auto puzzle = SampleAfter("BATA");
  puzzle.RevealTile();
  AddBoard(picture, puzzle);
  auto row = AddToolRow(picture);
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "reveal-letter", TextKey::powerup_reveal_letter_label).Here);
}

void NoChecking(Builder picture) {
  AddBoard(picture, SampleAfter("BATA"));
  auto row = AddToolRow(picture);
  Play::HelpSwitch::Add(row, "AutoCheck", TextKey::powerup_auto_check_label).Lock();
}

Tutorial::PuzzleOnboardingConfig TutorialsOpeningWith(TextKey firstText) {
  return {
      .Regular =
          {
              {firstText, Typing},
              {TextKey::crossword_onboarding_step_1, Turning},
              {TextKey::crossword_onboarding_step_2, Checking},
              {TextKey::crossword_onboarding_step_3, Crossing},
              {TextKey::crossword_tutorial_step_5, Revealing},
              Tutorial::ReportContentStep(),
          },
      .Hard =
          {
              {TextKey::crossword_onboarding_hard_mode_step_0, NoChecking},
              {TextKey::crossword_onboarding_hard_mode_step_1, Crossing},
          },
  };
}

}

Tutorial::PuzzleOnboardingConfig CrosswordTutorials() {
  return TutorialsOpeningWith(TextKey::crossword_onboarding_step_0);
}

Tutorial::PuzzleOnboardingConfig MiniTutorials() { return TutorialsOpeningWith(TextKey::mini_onboarding_step_0); }

}
