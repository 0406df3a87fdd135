/*
 * Declares the row with theme and attempts; its references point to nodes that Add creates.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::SecretWord {

class AttemptsView : public Component {
public:
  static AttemptsView& Add(Builder& column);
  void ShowTheme(const std::string&);
  void ShowAttempts(int made, int allowed);

private:
  Ref<TextController> theme_, text_;
  Ref<Node> dots_;
};

}
