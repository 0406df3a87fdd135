#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"
#include "platform/motion/Motion.h"

namespace Mirel::Permuto {

// A part of the thread. It goes from a letter to the next one or to the finger.
class SelectionLine : public Component {
public:
  void StartAt(Vec2);
  void Follow(Vec2 end);
  void SnapTo(Vec2 end);

private:
  void SetEnd(Vec2);

  Vec2 start_, end_;
  Motion snap_;
};

Template<SelectionLine> SelectionLineTemplate(std::string color);

}
