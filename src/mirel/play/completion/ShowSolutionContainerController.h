#pragma once
#include "mirel/play/completion/ResultPage.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"

namespace Mirel {
struct BasePuzzleResult;
}

namespace Mirel::Play {

struct Game;

// Holds what a game shows of its result. The solution stays folded away below the player's board until it is asked for.
class ShowSolutionContainerController : public Component {
public:
  static ShowSolutionContainerController& Add(Builder& scrollingColumn);

  void Init(const Game&, const BasePuzzleResult&, IGenericSceneManager&, bool justPlayed);

  Signal<> SolutionFirstShown;

private:
  void ShowSolution();
  void SetSolutionVisible(bool);
  void ScrollToSolution();

  Ref<Node> summary_, player_, solution_, extras_;
  Ref<ButtonController> showButton_, hideButton_;
  bool solutionShowedOnce_ = false;
  Motion scroll_;
};

}
