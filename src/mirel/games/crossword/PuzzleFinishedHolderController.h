#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Crossword {

// Two buttons to share a finished grid or to go on to the next. No screen of the game uses them.
class PuzzleFinishedHolderController : public Component {
public:
  static PuzzleFinishedHolderController& Add(Builder& ui);

  void Init(Action onSharePuzzleClicked, Action onNextPuzzleClicked);
  void Show() { Owner().SetActive(true); }
  void Hide() { Owner().SetActive(false); }

private:
  Ref<ButtonController> shareButton_, nextPuzzleButton_;
};

}
