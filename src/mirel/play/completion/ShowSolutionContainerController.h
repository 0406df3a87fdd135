/*
 * Declares the component that holds the parts of the result page and the two buttons that switch
 * the solution. Its nodes are set by Add and its content by Init.
 */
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

// The solution is hidden below the player's board until the player asks for it.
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
  // Neither hiding the solution nor a second Init resets this.
  bool solutionShowedOnce_ = false;
  Motion scroll_;
};

}
