#pragma once
#include "platform/geometry/Geometry.h"

namespace Platform {

enum class PointerDevice { Touch, Mouse, Pen };

// Each finger has its own id.
struct Pointer {
  int Id = 0;
  PointerDevice Device = PointerDevice::Mouse;
  Vec2 Position;  // pixels from the lower left corner
  bool Pressed = false;
  Vec2 PressedAt;        // where the latest press began
  double PressTime = 0;  // when it began, as real time in seconds
};

// A component that can be touched. Press, BeginDrag and Scroll go to the topmost visual under the pointer, then to its
// ancestors, until one returns true. That listener gets the rest of the gesture, wherever the pointer moves.
class PointerListener {
public:
  virtual ~PointerListener() = default;

  virtual void PointerEnters(const Pointer&) {}
  virtual void PointerLeaves(const Pointer&) {}

  virtual bool Press(const Pointer&) { return false; }
  virtual void Release(const Pointer&) {}
  virtual void Click(const Pointer&) {}  // the pointer was released over the component, without a drag

  virtual bool BeginDrag(const Pointer&) { return false; }
  virtual void Drag(const Pointer&) {}
  virtual void EndDrag(const Pointer&) {}

  virtual bool Scroll(const Pointer&, Vec2 /*by*/) { return false; }
};

}
