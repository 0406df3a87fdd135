#pragma once
#include "pelto/Pelto.h"
#include "platform/ui/Visual.h"

namespace Pelto {

// Draws nothing, but catches every press that reaches it.
class RaycastTarget : public Visual {
protected:
  void DrawOn(Painter&, const Matrix&) override {}
};

}
