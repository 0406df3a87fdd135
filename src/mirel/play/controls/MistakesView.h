#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

// How many mistakes were made of those allowed: in words, and as a row of pips.
class MistakesView : public Component {
public:
  static MistakesView& Add(Builder& body);

  // The text takes both numbers. A pip that has just been spent jumps.
  void Show(TextKey text, int made, int allowed);
  Node& Pips() const { return *pips_; }

  int MostPips = 9;  // more pips would run into the text, so only the latest are shown

private:
  Ref<TextController> text_;
  Ref<Node> pips_;
  std::optional<int> made_;
};

}
