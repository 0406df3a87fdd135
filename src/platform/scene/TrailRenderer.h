#pragma once
#include "platform/draw/particles/Trail.h"
#include "platform/object/Drawable.h"

namespace Platform {

class TrailRenderer : public Drawable {
public:
  Trail Band;

  void Draw(Drawing&) override;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { WantFrames(true); }
  void AfterEachFrame() override;  // adds the node's new position to the trail
  void Disabled() override;

private:
  const Node& Ground() const;  // the node in whose space the trail lies still
};

}
