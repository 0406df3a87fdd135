#pragma once
#include "platform/object/Component.h"

namespace Platform {

class Drawing;

// A component that shows in the picture.
class Drawable : public Component {
public:
  // Before anything of the node and of those below it: fades and clips, which hold for all of them.
  virtual void Open(Drawing&) {}
  virtual void Draw(Drawing&) {}

  // Among the pieces of a board; the tree's order decides elsewhere.
  int Order = 0;
};

}
