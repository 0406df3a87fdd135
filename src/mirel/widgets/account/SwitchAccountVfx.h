#pragma once
#include "mirel/services/Mirel.h"
#include "platform/geometry/Geometry.h"
#include "platform/object/Node.h"

namespace Mirel::Account {

// Shrinks the card that isn't chosen, and moves the other to the first place. Each card needs a CanvasGroup.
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
