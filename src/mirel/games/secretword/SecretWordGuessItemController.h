#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "wire/puzzle/SecretWord.h"

namespace Mirel::SecretWord {

// The row's width, colour and flames all show its `DistanceStatus`. The Unknown row is the one of the secret word.
class SecretWordGuessItemController : public Component {
public:
  static constexpr float Height = 67;  // includes the gap to the next row
  static SecretWordGuessItemController& Add(Builder& column, const Wire::SecretWordAttempt&);

  void Show(const Wire::SecretWordAttempt&);
  int Distance() const { return distance_; }

  void PrepareOpenLayout();  // hides the row and takes no room for it yet
  Motion OpenLayoutSpace();
  void BounceElement();

private:
  void SetHeight(float);

  int distance_ = 0;
  Ref<Node> content_;
};

Builder AddListPanel(Builder& column);

}
