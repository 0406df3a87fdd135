/*
 * Draws the pictures of the search tutorial with the game's real board and word list instead of
 * images. Farm builds a sample puzzle and marks some words as found, and Show puts its board and
 * words into a picture. SearchTutorials pairs each text with a function that does this when it is
 * called, so every picture gets a puzzle of its own.
 */
#include "mirel/games/search/SearchGame.h"

#include "mirel/games/search/SearchBoardController.h"
#include "mirel/games/search/SearchCorrectWordAreaController.h"
#include "mirel/games/search/SearchSample.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Search {

namespace {

// The values serve as indices into the sample's words, so their order must match that of the
// "Words" list in every language.
enum Word { Horse, Hen, Goat, Pig };  // the words of the English sample run across, down, diagonally and across

// The words are found in the order given, which need not be that of the enum.
SearchPuzzle Farm(std::initializer_list<Word> found, PuzzlePlayMode mode = PuzzlePlayMode::DailyRegular) {
  Tutorial::Samples samples("Search");
  // Rows and words come from the same sample, because SamplePuzzle needs each word to be in the
  // rows.
  auto puzzle = SamplePuzzle(samples.Text("Theme"), samples.List("Rows"), samples.List("Words"));
  puzzle.Language = samples.Language;
  puzzle.PuzzlePlayMode = mode;
  for (auto word : found) FindWord(puzzle, word);
  return puzzle;
}

// The puzzle must be in its final state by now, as later changes to it aren't drawn by this
// function.
SearchBoardController& Show(Builder& picture, const SearchPuzzle& puzzle) {
  auto& board = SearchBoardController::In(picture.Child("Grid", {.Grow = 1}));
  board.DrawBoard(puzzle);
  SearchCorrectWordAreaController::Add(picture, /*minRows=*/1).Init(puzzle);
  return board;
}

void Dragging(Builder picture) {
  auto puzzle = Farm({});
  auto& word = puzzle.PuzzleCorrectWords[Horse];
  auto& board = Show(picture, puzzle);
  // The snake lies over a word that isn't marked as found, so the picture shows a drag still going
  // on: the circle and the pointer are both at the last tile.
  board.InstantiateSelectionSnake({word.FirstTile(), word.LastTile(), puzzle.GetNextColor()}).EnableSelectionCircle();
  Tutorial::PointAt(picture, board.TileOf(word.LastTile()));
}

void Hints(Builder picture) {
  // Goat is the only word left when the two hints are asked for.
  auto puzzle = Farm({Horse, Hen, Pig});
  puzzle.ShowHint();
  puzzle.ShowHint();
  Show(picture, puzzle);
}

}

Tutorial::PuzzleOnboardingConfig SearchTutorials() {
  // The hard steps use the same sample and differ in the play mode, which Farm sets before any
  // word is found.
  constexpr auto Hard = PuzzlePlayMode::DailyHard;
  return {
      .Regular =
          {
              {TextKey::search_tutorial_step_0, [](Builder picture) { Show(picture, Farm({})); }},
              {TextKey::search_tutorial_step_1, Dragging},
              {TextKey::search_tutorial_step_2, [](Builder picture) { Show(picture, Farm({Pig, Hen, Goat})); }},
              {TextKey::search_tutorial_step_3, [](Builder picture) { Show(picture, Farm({Horse, Hen})); }},
              {TextKey::search_tutorial_step_4, Hints},
              {TextKey::search_tutorial_step_5, [](Builder picture) { Show(picture, Farm({Horse, Hen, Goat, Pig})); }},
          },
      .Hard =
          {
              {TextKey::hard_mode_search_tutorial_step_1, [](Builder picture) { Show(picture, Farm({}, Hard)); }},
              {TextKey::hard_mode_search_tutorial_step_2,
               [](Builder picture) { Show(picture, Farm({Horse, Pig}, Hard)); }},
          },
  };
}

}
