#pragma once
#include "pelto/design/DsComponents.h"

namespace Pelto {

// What looks as the design system says. A view takes its looks when it is built and when it is given others.
class DsBase {
public:
  virtual ~DsBase() = default;

  virtual void UpdateDesign() = 0;
  // The ink of what it stands on, for texts and icons that were given no colour.
  virtual void TakeOn(const DsColorComponent&) {}
};

}
