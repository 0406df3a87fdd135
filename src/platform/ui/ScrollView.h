#pragma once

#include "platform/input/Pointer.h"
#include "platform/object/Node.h"
#include "platform/object/Signal.h"

namespace Platform {

class ScrollView : public Component, public PointerListener {
public:
  ScrollView(Node& content, Node& viewport) : Content(content), Viewport(viewport) {}

  Ref<Node> Content, Viewport;
  bool Horizontal = false, Vertical = true;
  bool Elastic = true;  // the content can be pulled beyond its ends, and comes back

  // The position from (0, 0), the lower left end, to (1, 1), the upper right end. It is valid after layout.
  Vec2 NormalizedPosition() const;
  void SetNormalizedPosition(Vec2);
  void StopMovement() { velocity_ = {}; }
  // Moves the content to where it was the last time, and notes there where it is from now on.
  void KeepPositionIn(Vec2&);

  // The content's position when the drag began. Code that moves the content during a drag must move this too.
  Vec2 ContentStart;

  Signal<> OnDown, OnUp;  // emitted when a drag begins and when it ends
  // Emitted when the player or other code has moved the content.
  Signal<Vec2 /*normalized*/> OnValueChanged;

  bool BeginDrag(const Pointer&) override;
  void Drag(const Pointer&) override;
  void EndDrag(const Pointer&) override;
  bool Scroll(const Pointer&, Vec2 by) override;

protected:
  void Created() override;
  void AfterEachFrame() override;
  void Disabled() override;

  void MoveContent(Vec2 position);
  // How far the content would lie beyond its ends if it were moved by this much.
  Vec2 Excess(Vec2 moved = {}) const;

private:
  bool HasContent() const { return Content && Viewport; }
  Vec2 Allowed(Vec2 way) const { return {Horizontal ? way.X : 0, Vertical ? way.Y : 0}; }
  bool LeavesToEnclosingView(Vec2 drag) const;
  void WakeWhenMoved();
  void Settle(float seconds);
  void ReportChange();

  bool dragging_ = false;
  int pointerId_ = 0;  // the latest pointer if several are pressed
  Vec2 pointerStart_, velocity_;
  Vec2 reportedPosition_, lastFramePosition_;  // the content's positions
};

// The pointer's position in the node's space, relative to its pivot.
Vec2 PointIn(const Node&, const Pointer&);

}
