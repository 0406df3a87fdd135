#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Component.h"

namespace Mirel {

class CopyButtonVfx : public Component {
public:
  void CopyEffect();

private:
  bool played_ = false;
};

}
