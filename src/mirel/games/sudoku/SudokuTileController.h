#pragma once
#include "mirel/games/sudoku/SudokuCell.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Sudoku {

enum class SudokuTileState { Default, Selected, Wrong, SameSymbol, SameGroup, SelectedWrong };

// Shows one cell: its number or its notes, on a ground that shows how it relates to the selected cell.
class SudokuTileController : public Component {
public:
  static SudokuTileController& In(Builder tile);

  // Among the notes, that of `selectedSymbol` stands out.
  void UpdateView(const SudokuCell&, SudokuTileState, int selectedSymbol = SudokuCell::None);
  void Pop();  // a right number has arrived
  void Shake();

  // Both begin 0.05 s later for each step of `offset`, so that they run along a line.
  void Validate(int offset);         // lights up, and returns to the state that it has by then
  Motion ValidateTween(int offset);  // stays lit: the puzzle is won

private:
  void SetNotes(const std::vector<int>& notes, int selectedSymbol, bool tileIsSelected);
  void SetupBgState(float seconds);
  Motion FadeGround(std::string_view color, float seconds);

  Ref<DsImageSolid> ground_;
  Ref<DsText> number_;
  std::array<Ref<DsText>, 9> notes_;  // made when they are first needed
  std::optional<SudokuTileState> state_;
  bool validating_ = false;
  Motion fade_, move_;
};

}
