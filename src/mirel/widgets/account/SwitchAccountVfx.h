#pragma once
#include "mirel/services/Mirel.h"
#include "platform/geometry/Geometry.h"
#include "platform/object/Node.h"

namespace Mirel::Account {

// Animates two cards, one for each account. The card that isn't chosen shrinks, and the other moves to the first place.
// Each card needs a CanvasGroup.
class SwitchAccountVfx : public Component {
public:
  void FirstSelect();
  void SecondSelect();
  void SwitchBackFirstAccount();   // called after SecondSelect
  void SwitchBackSecondAccount();  // called after FirstSelect

  Ref<Node> FirstAccount, SecondAccount;

private:
  void SwitchBack(Node& hidden);

  Vec2 startPosition_;  // the world position of the second card
};

}
