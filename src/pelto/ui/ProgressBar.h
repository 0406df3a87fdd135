#pragma once
#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

// Shows a value: its first child covers that part of its width.
class ProgressBar : public Component {
public:
  float Value() const { return value_; }
  void SetValue(float);  // 0 to 1

private:
  float value_ = 1;
};

}
