/*
 * Holds the row of letters that a Rungle player changes. Callers set the word, the selection and
 * the highlight and report right and wrong answers, and the row paints itself from that; taps go
 * out through OnClickTile.
 */
#pragma once
#include "mirel/play/board/Board.h"
#include "platform/motion/Motion.h"

namespace Mirel::Rungle {

// The values are indexes into the table in LookOf(), so both must keep the same order.
enum class ColorState { Normal, Selected, Highlighted, Correct, Wrong };

class RungleBoardController : public Component {
public:
  static constexpr Vec2 Size{526, 124};  // the largest size
  static RungleBoardController& In(Builder area);

  void Init(int letters);
  void SetWord(std::string_view);
  void SetSelectedTile(std::optional<int>);
  std::optional<int> SelectedTile() const { return selected_; }
  void HighlightTile(std::optional<int>);
  // Paints one tile without storing the letter or the state, so the next Refresh() can replace it.
  void ShowTile(int index, std::string_view letter, ColorState);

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
  // One entry for each tile. They are strings because a letter can take several bytes in UTF-8.
  std::vector<std::string> letters_;
  std::optional<int> selected_, highlighted_, flashing_;
  Motion flash_, pop_;
};

}
