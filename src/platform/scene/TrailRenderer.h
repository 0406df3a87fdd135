#pragma once
#include "platform/draw/particles/Trail.h"
#include "platform/object/Drawable.h"

namespace Platform {

// The band that a node leaves behind as it moves through its canvas.
class TrailRenderer : public Drawable {
public:
  Trail Band;

  void Draw(Drawing&) override;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { WantFrames(true); }
  void AfterEachFrame() override;  // where it has moved to
  void Disabled() override;

private:
  const Node& Ground() const;  // stands still while the node moves
};

}
