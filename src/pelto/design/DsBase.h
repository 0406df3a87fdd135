#pragma once
#include "pelto/design/DsComponents.h"

namespace Pelto {

// A view styled by presets. It applies them when it is built and when they are changed.
class DsBase {
public:
  virtual ~DsBase() = default;

  virtual void UpdateDesign() = 0;
  // Receives the enclosing control's ink: the colour for texts and icons that have none of their own.
  virtual void InheritInk(const DsColorComponent&) {}
};

}
