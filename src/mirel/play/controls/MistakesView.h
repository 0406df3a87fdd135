#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

class MistakesView : public Component {
public:
  static MistakesView& Add(Builder& body);

  void Show(TextKey text, int made, int allowed);
  Node& Pips() const { return *pips_; }

  int MostPips = 9;  // if there are more, only the latest are shown

private:
  Ref<TextController> text_;
  Ref<Node> pips_;
  std::optional<int> made_;
};

}
