#pragma once
#include "mirel/services/Mirel.h"
#include "platform/geometry/Geometry.h"
#include "platform/object/Node.h"

namespace Mirel::Account {

// Two cards, one for each account: the one that isn't chosen shrinks away, and the other takes the first place. Each
// card has a CanvasGroup.
class SwitchAccountVfx : public Component {
public:
  void FirstSelect();
  void SecondSelect();
  void SwitchBackFirstAccount();   // after SecondSelect
  void SwitchBackSecondAccount();  // after FirstSelect

  Ref<Node> FirstAccount, SecondAccount;

private:
  void SwitchBack(Node& hidden);

  Vec2 startPosition_;  // of the second card, in the world
};

}
