/*
 * Builds the tutorial steps of Sudoku, each a text with a function that draws its picture. The
 * pictures use the real board, keyboard and tray controls, filled with small fixed examples. A
 * Sample first draws its whole grid. After that, a picture changes the middle cell or chooses a
 * look, and must show the affected tiles again itself.
 */
#include "mirel/games/sudoku/SudokuGame.h"

#include "mirel/games/sudoku/SudokuBoardController.h"
#include "mirel/games/sudoku/SymbolKeyboard.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Sudoku {

namespace {

using enum SudokuTileState;

// Row by row, with a dot for an empty cell. In the first grid the middle row and the middle column are full.
constexpr std::string_view BegunGrid =
    ".7..85149"
    "..5.41.72"
    "9.127...."
    "528.64.93"
    "397528461"
    "..439.82."
    "....569.."
    "..6.1..38"
    "..9.3265.";
constexpr std::string_view HardGrid =
    "2........"
    "6..9..3.2"
    "....7..8."
    ".2.1.4..3"
    "....2..6."
    ".6..9...."
    "8...5...."
    "4....9..."
    ".19...6..";
constexpr std::string_view BoxWithout7 = "2946.1835", BoxWithout7And8 = "2946.1.35";

class Sample {
public:
  Sample(Builder& picture, std::string_view numbers)
      : board_(SudokuBoardController::In(picture.Child("Grid", {.Grow = 1}))) {
    // The text has to be a square grid: 81 characters give a side of 9, and the 9 characters of a
    // single box give 3.
    int side = int(std::sqrt(numbers.size()));
    for (int index = 0; char number : numbers) {
      bool given = number != '.';
      // Symbols count from 0, so the character '5' becomes 4. An empty cell gets 6 as its right
      // symbol, which is the number 7. Index 40 of a full grid is column 4 and row 4, the middle.
      cells_.emplace_back(SudokuCellPosition{index % side, index / side}, given, given ? number - '1' : 7 - 1);
      index++;
    }
    board_.DrawBoard(cells_);
  }

  SudokuCell& Middle() { return cells_[cells_.size() / 2]; }  // 7 is its right number if it is empty
  void ShowMiddle(SudokuTileState state) { Show(Middle(), state); }
  // The look of SameSymbol serves as a general highlight here, whatever the chosen cells contain.
  void Highlight(const std::function<bool(const SudokuCell&)>& isMeant) {
    for (auto& cell : cells_ | std::views::filter(isMeant)) Show(cell, SameSymbol);
  }

private:
  void Show(const SudokuCell& cell, SudokuTileState state) { board_.TileOf(cell.Position).UpdateView(cell, state); }

  SudokuBoardController& board_;
  std::vector<SudokuCell> cells_;
};

void PointAtTool(Builder& picture, std::string_view icon, TextKey label) {
  auto row = picture.Row({.Padding = {.Left = 140, .Right = 140, .Bottom = 30}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, icon, label).Here);
}

void RowAndColumn(Builder picture) {
  // Counting from 0, row 4 and column 4 are the middle ones. They share a cell, so 17 tiles light
  // up.
  Sample(picture, BegunGrid).Highlight([](auto& cell) { return cell.Position.X == 4 || cell.Position.Y == 4; });
}

// The eight given numbers light up, and the gap in the middle is left for the missing 7.
void Box(Builder picture) { Sample(picture, BoxWithout7).Highlight(&SudokuCell::Filled); }

void EnteringANumber(Builder picture) {
  Sample box(picture, BoxWithout7);
  box.Middle().SetCorrectSymbolIndex();
  box.ShowMiddle(Selected);
  auto& keys = SymbolKeyboard::Add(picture).Owner().Children();
  // The children of the keyboard's row are taken to be its keys in the order of their symbols, so
  // index 6 is the key of the 7. Another child in front of them would move the pointer to a wrong
  // key.
  Tutorial::PointAt(picture, *keys[box.Middle().CorrectSymbolIndex]);
}

void Notes(Builder picture) {
  Sample box(picture, BoxWithout7And8);
  for (int number : {7, 8}) box.Middle().Anotar(number - 1);
  // The board was drawn before the notes were made, so the tile has to be updated to show them.
  box.ShowMiddle(Selected);
  PointAtTool(picture, "notes", TextKey::sudoku_button_notes);
}

void Mistake(Builder picture) {
  constexpr int Nine = 9 - 1;
  Play::MistakesView::Add(picture).Show(TextKey::sudoku_mistakes, /*made=*/1, /*allowed=*/3);
  Sample box(picture, BoxWithout7);
  // The middle cell is still empty, so this lights up the 9 that the box already has. The second 9
  // below then visibly clashes with it.
  box.Highlight([](auto& cell) { return cell.AttemptedSymbolIndex == Nine; });
  box.Middle().AttemptSymbol(Nine);
  box.ShowMiddle(Wrong);
}

void Hint(Builder picture) {
  Sample box(picture, BoxWithout7And8);
  // Only the middle gap is filled. The other one stays empty, as a hint solves a single cell.
  box.Middle().SetCorrectSymbolIndex();
  box.ShowMiddle(Selected);
  PointAtTool(picture, "bulb", TextKey::sudoku_button_clue);
}

}

// Regular and hard puzzles share some pictures, but can give them another text: Notes has its own
// text key in each list. RowAndColumn draws the regular grid in the hard list too.
Tutorial::PuzzleOnboardingConfig SudokuTutorials() {
  return {
      .Regular =
          {
              {TextKey::sudoku_tutorial_step_0, [](Builder picture) { Sample(picture, BegunGrid); }},
              {TextKey::sudoku_tutorial_step_1, RowAndColumn},
              {TextKey::sudoku_tutorial_step_3, Box},
              {TextKey::sudoku_tutorial_step_4, EnteringANumber},
              {TextKey::sudoku_tutorial_step_5, Notes},
              {TextKey::sudoku_tutorial_step_6, Mistake},
              {TextKey::sudoku_tutorial_step_7, Hint},
          },
      .Hard =
          {
              {TextKey::hard_mode_sudoku_tutorial_step_1, [](Builder picture) { Sample(picture, HardGrid); }},
              {TextKey::sudoku_onboarding_step_0, RowAndColumn},
              {TextKey::hard_mode_sudoku_tutorial_step_2, Notes},
              {TextKey::sudoku_tutorial_step_6, Mistake},
          },
  };
}

}
