#pragma once
#include "mirel/games/password/PasswordPuzzle.h"
#include "mirel/games/password/PasswordTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Password {

// A lock with a row for each guess, whose bar slides to the row that is being typed. It never changes a puzzle.
class PasswordBoardController : public Component {
public:
  static PasswordBoardController& In(Builder area);

  // Shows six rows. For each further guess that was bought, the oldest one is no longer shown.
  void RefreshDisplayedBoard(const PasswordPuzzle&);
  // Only these guesses, as a picture. Without a first number, the rows have none.
  void DrawGuesses(std::span<const PasswordAttemptResult>, const Culture&, std::optional<int> firstNumber = 1);
  static float HeightOf(int rows);

  // The current row is the one under the bar.
  void ShowTyping(const PasswordPuzzle&);
  PasswordTileController& GetTileByIndex(int column) const { return *rows_[currentLine_].Tiles[column]; }
  void UnselectTile(int column) { GetTileByIndex(column).SetState(TileState::Normal); }
  void UpdateInvalid();
  Task<> UpdateCurrentLineStates(PasswordAttemptResult);  // shows its marks, one after the other
  Task<> BoardVictoryAnimation();
  void MoveToNextLine();
  void ReopenLastGuess();  // the bar goes back one row, whose marks are hidden again

  Signal<int /*column*/> OnClickTile;  // in the current row

private:
  struct Row {
    Ref<DsText> Number;
    std::vector<Ref<PasswordTileController>> Tiles;
  };

  void Build(int rows, int columns, std::optional<int> firstNumber, bool withBar);
  void ShowGuess(int row, const PasswordAttemptResult&, const Culture&);
  void SetCurrentLine(int line, float seconds);

  Ref<Play::Board> board_;
  Ref<Node> bar_;
  std::vector<Row> rows_;
  int currentLine_ = 0;
};

}
