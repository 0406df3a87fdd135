/*
 * Displays the moves left in a game; Add creates the view, and Show fills it.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Hashtag {

class MovesView : public Component {
public:
  static MovesView& Add(Builder& column);

  void Show(int moves, int startingMoves);

private:
  Ref<TextController> text_;
  Ref<Node> bars_;
};

}
