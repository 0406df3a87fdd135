#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "wire/puzzle/SecretWord.h"

namespace Mirel::SecretWord {

// A row of the list: a guess, its distance from the secret word, and the direction in which that lies. The row's width,
// colour and flames all show its `DistanceStatus`. A row that is Unknown is the one of the secret word and shows the
// revealed letters.
class SecretWordGuessItemController : public Component {
public:
  static constexpr float Height = 67;  // includes the gap to the next row
  static SecretWordGuessItemController& Add(Builder& column, const Wire::SecretWordAttempt&);

  void Show(const Wire::SecretWordAttempt&);
  int Distance() const { return distance_; }

  // These functions animate a new row.
  void PrepareOpenLayout();  // hides the row and takes no room for it yet
  Motion OpenLayoutSpace();
  void BounceElement();  // shows the row

private:
  void SetHeight(float);

  int distance_ = 0;
  Ref<Node> content_;
};

// Adds a column for rows that don't scroll, with the background of the board.
Builder AddListPanel(Builder& column);

}
