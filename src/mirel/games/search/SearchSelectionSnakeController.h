#pragma once
#include "mirel/games/search/SearchCorrectWord.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Search {

struct SnakeColors {
  std::string Edge, Fill;
};
SnakeColors SearchColor(SearchSnakeColor);

// The coloured stroke behind a selection or a found word. Its ends are positions in its parent node.
class SearchSelectionSnakeController : public Component {
public:
  static SearchSelectionSnakeController& Add(Builder layer, Vec2 first, Vec2 last, SearchSnakeColor);

  void EnableSelectionCircle();
  void UpdateSelection(Vec2 last);
  Motion Correct();  // the snake blinks and stays
  void Wrong();      // the snake fades and is destroyed

private:
  void SetEnd(Vec2);
  void SetWidth(float);
  void SetCircleScale(float);
  void UpdateStroke();
  Motion ScaleCircle(float from, float to, float seconds);

  Vec2 first_, last_;
  Vec2 end_;  // the end as it is drawn, while it moves to `last_`
  float width_ = 0;
  Ref<Node> stroke_, circle_, circleFill_;
  Ref<CanvasGroup> group_;
  Motion show_, follow_;
};

}
