#pragma once
#include "mirel/games/search/SearchCorrectWord.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Search {

// The names of one of the nine colours in the design system.
struct SnakeColors {
  std::string Edge, Fill;
};
SnakeColors SearchColor(SearchSnakeColor);

// The stroke under a selection or a found word. Its ends are positions in the node that it is added to.
class SearchSelectionSnakeController : public Component {
public:
  static SearchSelectionSnakeController& Add(Builder layer, Vec2 first, Vec2 last, SearchSnakeColor);

  void EnableSelectionCircle();  // the stroke and a circle at its end grow out of nothing
  void UpdateSelection(Vec2 last);
  Motion Correct();  // blinks and stays
  void Wrong();      // fades and is destroyed

private:
  void SetEnd(Vec2);
  void SetWidth(float);
  void SetCircleScale(float);
  void UpdateStroke();
  Motion ScaleCircle(float from, float to, float seconds);

  Vec2 first_, last_;
  Vec2 end_;  // as it is drawn, on its way to `last_`
  float width_ = 0;
  Ref<Node> stroke_, circle_, circleFill_;
  Ref<CanvasGroup> group_;
  Motion show_, follow_;
};

}
