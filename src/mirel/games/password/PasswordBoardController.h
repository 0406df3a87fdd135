#pragma once
#include "mirel/games/password/PasswordPuzzle.h"
#include "mirel/games/password/PasswordTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Password {

// A lock with a row for each guess. A bar slides to the row that the player is typing.
class PasswordBoardController : public Component {
public:
  static PasswordBoardController& In(Builder area);

  // Shows six rows. For each guess that the player has bought, one of the oldest rows is hidden.
  void RefreshDisplayedBoard(const PasswordPuzzle&);
  // The rows are numbered from `firstNumber` on, or not at all.
  void DrawGuesses(std::span<const PasswordAttemptResult>, const Culture&, std::optional<int> firstNumber = 1);
  static float HeightOf(int rows);

  // These functions change the current row, which is the one under the bar.
  void ShowTyping(const PasswordPuzzle&);
  PasswordTileController& GetTileByIndex(int column) const { return *rows_[currentLine_].Tiles[column]; }
  void UnselectTile(int column) { GetTileByIndex(column).SetState(TileState::Normal); }
  void UpdateInvalid();
  Task<> UpdateCurrentLineStates(PasswordAttemptResult);
  Task<> BoardVictoryAnimation();
  void MoveToNextLine();
  void ReopenLastGuess();  // moves the bar back by one row and hides the marks there

  Signal<int /*column*/> OnClickTile;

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
