#pragma once
#include "mirel/games/sudoku/SudokuCell.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Sudoku {

enum class SudokuTileState { Default, Selected, Wrong, SameSymbol, SameGroup, SelectedWrong };

class SudokuTileController : public Component {
public:
  static SudokuTileController& In(Builder tile);

  // The note of `selectedSymbol` is highlighted.
  void UpdateView(const SudokuCell&, SudokuTileState, int selectedSymbol = SudokuCell::None);
  void Pop();  // called when the cell gets its right number
  void Shake();

  // Both animations begin 0.05 s later for each step of `offset`, so that they run along a line.
  void Validate(int offset);         // lights up, and then shows the present state of the cell
  Motion ValidateTween(int offset);  // stays lit, because the puzzle is won

private:
  void SetNotes(const std::vector<int>& notes, int selectedSymbol, bool tileIsSelected);
  void SetupBgState(float seconds);
  Motion FadeGround(std::string_view color, float seconds);

  Ref<DsImageSolid> ground_;
  Ref<DsText> number_;
  std::array<Ref<DsText>, 9> notes_;  // each is created when it is first needed
  std::optional<SudokuTileState> state_;
  bool validating_ = false;
  Motion fade_, move_;
};

}
