#pragma once
#include <string>

#include "mirel/services/Mirel.h"
#include "platform/layout/Layout.h"

namespace Mirel {

// Evens out the lines of the label on its node, so that no word is left alone on the last: it asks for the least width
// in which the text needs no more lines than in the greatest. The label's column must not stretch it.
class Wendrils : public Component, public LayoutItem {
public:
  explicit Wendrils(float maxWidth) : maxWidth_(maxWidth) {}

  Extent Wanted(Axis) const override;
  int LayoutPriority() const override { return 2; }  // above the label's own wish

private:
  float maxWidth_;
  mutable std::string measuredText_;
  mutable float width_ = 0;
};

}
