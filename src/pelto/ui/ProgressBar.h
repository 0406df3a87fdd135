#pragma once
#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

// Shows how much of something is done, with the node below it as the part that is.
class ProgressBar : public Component {
public:
  float Value() const { return Done; }
  void SetValue(float);  // 0 to 1

private:
  float Done = 1;
};

}
