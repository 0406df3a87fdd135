#pragma once
#include "pelto/design/DsComponents.h"

namespace Pelto {

class DsBase {
public:
  virtual ~DsBase() = default;

  virtual void UpdateDesign() = 0;
  // Receives the ink of the enclosing control: the colour for texts and icons without a colour of their own.
  virtual void InheritInk(const DsColorComponent&) {}
};

}
