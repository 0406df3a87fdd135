#pragma once
#include "mirel/games/tangle/TangleTileController.h"

namespace Mirel::Play {
class ScrollController;
}

namespace Mirel::Tangle {

// Below the current word there is an empty line for each further step of the shortest way.
class TangleBoardController : public Component {
public:
  static constexpr float Width = 556;
  static TangleBoardController& In(Builder area);

  void Init(const TanglePuzzle&);
  void UpdateBoard(const TanglePuzzle&);  // a single new step is animated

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
  std::vector<Rung> history_;  // includes the current word
  Rung goal_;
  std::optional<int> selected_;
};

}
