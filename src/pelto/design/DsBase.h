#pragma once
#include "pelto/Pelto.h"

namespace Pelto {

// What looks as the design system says. A view takes its looks when it is built and when it is given others.
class DsBase {
public:
  virtual ~DsBase() = default;
  virtual void UpdateDesign() = 0;
};

}
