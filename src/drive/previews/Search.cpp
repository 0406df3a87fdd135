/*
 * Shows a word search in play, with its largest grid, and after its end. Two factories make
 * puzzles with some words already found, and a shared function draws the scene and returns the
 * board, so that a preview can put a selection on top. Both results use the kitchen puzzle and
 * differ only in the outcome.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/search/SearchGame.h"
#include "mirel/games/search/SearchPuzzleScene.h"
#include "mirel/games/search/SearchSample.h"
#include "mirel/games/search/SearchService.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"

namespace Drive {

namespace {

using namespace Mirel::Search;

// The grid is ten strings of ten letters, and rows must stay equally long. Words may run
// backwards: "oven" is in the second row as "nevo". An edit to a row can also break a word that
// crosses it.
SearchPuzzle Kitchen() {
  auto puzzle =
      SamplePuzzle("In the kitchen",
                   {"btoastercm", "udnevohiys", "krspoonbei", "meucdiflte", "ynthrodgev", "agctiaunae", "pibuljrypd",
                    "rdmofechou", "onlwhisktb", "nucyretarg"},
                   {"toaster", "grater", "teapot", "oven", "kettle", "apron", "sieve", "whisk", "ladle", "spoon"});
  puzzle.PuzzlePlayMode = PuzzlePlayMode::DailyRegular;
  // The numbers are positions in the word list, counted from 0, so toaster, ladle, sieve and
  // kettle are found. The hints come afterwards and meet a puzzle with six words left.
  for (int word : {0, 8, 6, 4}) FindWord(puzzle, word);
  puzzle.ShowHint();
  puzzle.ShowHint();
  return puzzle;
}

// A puzzle with the largest grid, and with words as long as its rows.
SearchPuzzle Trades() {
  auto puzzle = SamplePuzzle("People who come to mend the house",
                             {"electrician", "wroodworker", "rebmulpagkm", "mcarpenterw", "decoratorhb", "ylocksmithe",
                              "reizalgwmud", "bricklayerv", "hplastererk", "owmroofergy", "retniapwmob"},
                             {"bricklayer", "carpenter", "decorator", "electrician", "glazier", "locksmith", "painter",
                              "plasterer", "plumber", "roofer"});
  puzzle.PuzzlePlayMode = PuzzlePlayMode::DailyHard;
  // Marks electrician, bricklayer, plumber and carpenter. The plumber is read from right to left
  // in the third row, so found words in both directions are drawn.
  for (int word : {3, 0, 8, 1}) FindWord(puzzle, word);
  return puzzle;
}

SearchBoardController& AddScreen(Builder& page, const SearchPuzzle& puzzle) {
  auto& scene = page.Add(SearchPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Search, puzzle.PuzzlePlayMode);
  scene.Parts.Board->DrawBoard(puzzle);
  scene.Parts.Words->Init(puzzle);
  scene.Parts.HintButton->ShowCost(100);
  return *scene.Parts.Board;
}

void AddSelecting(Builder& page) {
  // The four cells spell only the beginning of a word that is not found yet, so the snake looks
  // like a selection still being made. The board has been drawn by the time it is added.
  SearchSelection selection{.First = {3, 8}, .Last = {6, 8}, .Color = SearchSnakeColor::DeepLilac};
  AddScreen(page, Kitchen()).InstantiateSelectionSnake(selection).EnableSelectionCircle();
}

void AddResult(Builder& page, bool won) {
  SearchResult result;
  result.BasePuzzle = std::make_shared<SearchPuzzle>(Kitchen());
  result.Vitoria = won;
  AddCompletion(page, SearchGame(), result);
}

const RegisterPreviews Registered{{"search", AddSelecting},
                                  {"search-hard", [](Builder& page) { AddScreen(page, Trades()); }},
                                  {"search-won", [](Builder& page) { AddResult(page, true); }},
                                  {"search-lost", [](Builder& page) { AddResult(page, false); }}};

}

}
