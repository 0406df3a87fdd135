#pragma once
#include "platform/geometry/Color.h"
#include "platform/geometry/Geometry.h"
#include "platform/object/Drawable.h"

namespace Platform {

// A stroke with round ends between two points of the world, wherever its node is.
class LineRenderer : public Drawable {
public:
  Vec2 From() const { return Start; }
  Vec2 To() const { return End; }
  void SetPoints(Vec2 from, Vec2 to);
  void SetColors(const Color& start, const Color& end);
  float Width() const { return Thickness; }
  void SetWidth(float);

  void Draw(Drawing&) override;

private:
  Vec2 Start, End;
  Color StartPaint, EndPaint;
  float Thickness = 0.1f;
};

}
