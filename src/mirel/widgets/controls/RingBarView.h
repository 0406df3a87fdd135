#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel {

// The ring fills clockwise from the top. Children of the node are shown in its middle.
class RingBarView : public Component {
public:
  static RingBarView& Add(Builder& ui, float size, std::string_view color);

  void Init(float fill);  // animates the ring from 0 to this value, which is at most 1
  void SetFill(float);    // without an animation
  void SetColor(std::string_view);

private:
  Ref<DsImage> bar_;
  Motion growth_;
};

}
