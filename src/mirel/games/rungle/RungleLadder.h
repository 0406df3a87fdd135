#pragma once
#include "mirel/games/rungle/RungleBoardController.h"
#include "mirel/games/rungle/RunglePuzzle.h"

namespace Mirel::Rungle {

// Shows what is around the board: the next rungs, the clue, and the last words of the ladder.
class RungleLadder : public Component {
public:
  static RungleLadder& In(Builder area);

  void Show(const RunglePuzzle&);   // hides the clue until the puzzle has started
  void Climb(const RunglePuzzle&);  // like Show, but the rungs slide down
  void Feedback(bool correct);
  void ShowCountdown(int seconds);

  Ref<RungleBoardController> Board;

private:
  void DrawRungsAhead(const RunglePuzzle&);
  void DrawRungsClimbed(const RunglePuzzle&);

  Ref<Node> rungs_, badge_, clueBox_, feedback_;
  Ref<TextController> clue_, feedbackText_;
  Motion climb_, flash_;
};

struct RungleWord {
  std::string Word;
  int Changed = -1;  // the index of the letter that is marked, or -1
  bool Ticked = false;
};
inline constexpr float RungleWordHeight = 46;
void AddWord(Builder& row, const RungleWord&);
TextController& AddClue(Builder box);

}
