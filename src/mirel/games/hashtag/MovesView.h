#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Hashtag {

// Shows how many moves are left, as a text and as a row of bars.
class MovesView : public Component {
public:
  static MovesView& Add(Builder& column);

  void Show(int moves, int startingMoves);

private:
  Ref<TextController> text_;
  Ref<Node> bars_;
};

}
