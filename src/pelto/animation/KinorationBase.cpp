#include "pelto/animation/KinorationBase.h"

namespace Pelto {

float KinorationSetup::Duration() const {
  return Attrs.SpDuration.value_or(Kinoration->GetTotalDuration() / Attrs.TimeScale);
}

}
