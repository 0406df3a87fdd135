#pragma once
#include "mirel/screens/home/cards/CardState.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Platform {
class ScrollView;
}

namespace Mirel::Home {

struct PuzzleCard {
  PuzzleType GameMode{};
  CardState State;
  bool IsNew = false;
};

// Each card is named after its game. Many cards form a grid, and a few are as wide as the page.
class PuzzleCardHolderController : public Component {
public:
  static PuzzleCardHolderController& Add(Builder& page);

  void Init(const std::vector<PuzzleCard>&, std::function<void(PuzzleType)> clickAction);
  void KeepPositionIn(Vec2&);  // see ScrollView

  // Dims the cards. Pressing a card then runs this action instead of the card's own.
  void OpenOverlay(Action onClickOverlay);
  void CloseOverlay();

private:
  Ref<Node> cards_;
  Ref<ScrollView> scroll_;
  Ref<ButtonController> overlayClickArea_;
};

}
