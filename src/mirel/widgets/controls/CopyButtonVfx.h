#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Component.h"

namespace Mirel {

// Turns the icon on this node into a check mark when something is copied.
class CopyButtonVfx : public Component {
public:
  void CopyEffect();

private:
  bool played_ = false;
};

}
