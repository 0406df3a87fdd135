#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "wire/puzzle/SecretWord.h"

namespace Mirel::SecretWord {

// One row of the list: a guess, with the direction of the secret word and the distance to it. The row's width, colour
// and flames all show its `DistanceStatus`. Unknown marks the row of the secret word, which shows the revealed letters.
class SecretWordGuessItemController : public Component {
public:
  static constexpr float Height = 67;  // with the gap to the next row
  static SecretWordGuessItemController& Add(Builder& column, const Wire::SecretWordAttempt&);

  void Show(const Wire::SecretWordAttempt&);
  int Distance() const { return distance_; }

  // The entrance of a new row.
  void PrepareOpenLayout();  // hides it, and takes its room
  Motion OpenLayoutSpace();
  void BounceElement();  // shows it

private:
  void SetHeight(float);

  int distance_ = 0;
  Ref<Node> content_;
};

// A column for rows that don't scroll, on the ground of the board.
Builder AddListPanel(Builder& column);

}
