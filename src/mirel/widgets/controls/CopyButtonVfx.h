#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Component.h"

namespace Mirel {

// Flips the icon on its node into a check mark, the first time that something is copied.
class CopyButtonVfx : public Component {
public:
  void CopyEffect();

private:
  bool played_ = false;
};

}
