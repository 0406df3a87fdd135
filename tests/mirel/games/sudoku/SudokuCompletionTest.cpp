/*
 * Checks two things that the end of a game shows: the board rebuilt from the cells a player wrote,
 * and the text for sharing a result. The board test matches saved entries to the puzzle's cells by
 * position. The sharing test builds its expected text from the same translated words and changes
 * nothing but the play mode between its two rounds.
 */
#include "mirel/games/sudoku/SudokuGame.h"

#include "mirel/games/sudoku/SudokuService.h"
#include "mirel/play/completion/ShareText.h"
#include "mirel/services/locale/WritingCulture.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"

namespace Mirel::Sudoku {

TEST(SudokuCompletion, ThePlayersBoardHoldsWhatWasWrittenRightOrWrong) {
  SudokuCell cells[] = {{{0, 0, 1}, false, 4}, {{1, 0, 1}, false, 5}};
  Wire::PlayerSudokuPlay play;
  play.Cells = {{.X = 1, .Y = 0, .SymbolIndex = 8}};

  auto filled = GetFilledCells(play, cells);
  ASSERT_EQ(filled.size(), 2u);
  EXPECT_FALSE(filled[0].Filled());
  EXPECT_EQ(filled[1].AttemptedSymbolIndex, 8);
  // The cell wants index 5 and holds 8, yet it does not count as wrong here.
  EXPECT_FALSE(filled[1].Wrong());
}

TEST(SudokuCompletion, OnlyADailyPuzzleIsSharedWithItsDate) {
  SudokuResult result;
  result.BasePuzzle = std::make_shared<SudokuPuzzle>();
  result.BasePuzzle->Date = DateTime(2026, 12, 16);
  SetWritingCulture(Culture::Of("en", "gb"));
  result.Stats().CurrentWinSequence = 3;
  std::string title = " #" + Words(TextKey::game_mode_sudoku_title);
  std::string rest =
      " \n " + Words(TextKey::share_sudoku_play_text) + " \n 🔥 3 " + Words(TextKey::share_game_win_streak);

  for (auto [mode, date] :
       {std::pair{PuzzlePlayMode::DailyHard, " - 16 December 2026"}, {PuzzlePlayMode::Unlimited, ""}}) {
    result.BasePuzzle->PuzzlePlayMode = mode;
    EXPECT_EQ(Play::ShareText(SudokuGame(), result), title + date + rest);
  }
}

}
