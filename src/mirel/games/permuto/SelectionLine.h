#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"
#include "platform/motion/Motion.h"

namespace Mirel::Permuto {

// A piece of the wheel's thread, from a letter to a knot.
class SelectionLine : public Component {
public:
  void StartAt(Vec2);  // without any length yet
  void Follow(Vec2 end);
  void SnapTo(Vec2 end);

private:
  void SetEnd(Vec2);

  Vec2 start_, end_;
  Motion snap_;
};

Template<SelectionLine> SelectionLineTemplate(std::string color);

}
