#pragma once
#include "mirel/play/board/Board.h"
#include "platform/motion/Motion.h"

namespace Mirel::Rungle {

enum class ColorState { Normal, Selected, Highlighted, Correct, Wrong };

// Shows the word that the player changes, as a row of tiles in a frame.
class RungleBoardController : public Component {
public:
  static constexpr Vec2 Size{526, 124};  // the largest size
  static RungleBoardController& In(Builder area);

  void Init(int letters);  // creates empty tiles
  void SetWord(std::string_view);
  void SetSelectedTile(std::optional<int>);
  std::optional<int> SelectedTile() const { return selected_; }
  void HighlightTile(std::optional<int>);  // marks the tile with the letter to change
  void ShowTile(int index, std::string_view letter, ColorState);

  // Both functions show the result on one tile for a moment. Then the tile shows the present word again.
  void OnCorrectAnswer(int index, std::string_view word);
  void OnWrongAnswer(int index, std::string_view letter);
  Task<> VictoryAnimation();

  Signal<int /*index*/> OnClickTile;

private:
  struct Tile {
    Ref<Node> Piece, Underline, Arrow, Cross;
    Ref<DsText> Text;
  };

  void AddTile(Builder piece);
  void Refresh();
  void Flash(int index, Motion);
  void Pop(int index);

  Ref<Play::Board> board_;
  std::vector<Tile> tiles_;
  std::vector<std::string> letters_;
  std::optional<int> selected_, highlighted_, flashing_;
  Motion flash_, pop_;
};

}
