#pragma once
#include "mirel/games/rungle/RungleBoardController.h"
#include "mirel/games/rungle/RunglePuzzle.h"

namespace Mirel::Rungle {

// The picture around the board: the rungs that lie ahead, the clue, and the words that were climbed last.
class RungleLadder : public Component {
public:
  static RungleLadder& In(Builder area);

  void Show(const RunglePuzzle&);   // the clue stays hidden until the puzzle has started
  void Climb(const RunglePuzzle&);  // the same, with the rungs sliding down
  void Feedback(bool correct);      // a word of praise or regret, for a moment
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
  int Changed = -1;  // the letter that stands out
  bool Ticked = false;
};
inline constexpr float RungleWordHeight = 46;
void AddWord(Builder& row, const RungleWord&);  // small, in a pill
TextController& AddClue(Builder box);

}
