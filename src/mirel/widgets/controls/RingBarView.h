#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel {

// A ring that fills clockwise from the top. What is put on its node stands in its middle.
class RingBarView : public Component {
public:
  static RingBarView& Add(Builder& ui, float size, std::string_view color);

  void Init(float fill);  // grows from empty to the fill, which is 0 to 1
  void SetFill(float);    // at once
  void SetColor(std::string_view);

private:
  Ref<DsImage> bar_;
  Motion growth_;
};

}
