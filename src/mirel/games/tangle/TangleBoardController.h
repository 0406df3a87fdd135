#pragma once
#include "mirel/games/tangle/TangleTileController.h"

namespace Mirel::Play {
class ScrollController;
}

namespace Mirel::Tangle {

// From the top: the words that were left behind, the current word, an empty strip for each step that the shortest way
// has beyond it, and the finishing word. All but the last scroll. It never changes a puzzle.
class TangleBoardController : public Component {
public:
  static constexpr float Width = 556;
  static TangleBoardController& In(Builder area);  // in its middle, and no higher than it

  void Init(const TanglePuzzle&);
  void UpdateBoard(const TanglePuzzle&);  // catches up with the puzzle; a single new step is animated

  void SelectTile(std::optional<int> place);
  std::optional<int> SelectedTile() const { return selected_; }
  TangleTileController& InputTile(int place) const { return *inputWordLine_[place]; }

  void PlaySpawnBoardVfx();
  Task<> PlayEndGameVfx();

  Signal<int /*place*/> ClickTile;

protected:
  void Started() override;

private:
  using Tiles = std::vector<Ref<TangleTileController>>;

  Tiles AddTiles(Builder& line, float top, bool isEndLine);
  void UpdatePastLines(const std::vector<Rung>&, bool animate);
  void UpdateInputLine(const Rung&);
  void FitWindow();

  std::optional<LineLayout> layout_;
  Ref<Play::ScrollController> scroll_;
  Ref<Node> card_, pastLines_, inputLine_, inputMarks_, comingLines_;
  Tiles inputWordLine_, endWordLine_;
  std::vector<Rung> history_;  // as it is shown, with the current word
  Rung goal_;
  std::optional<int> selected_;
};

}
