#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "platform/input/PointerAction.h"
#include "platform/object/Component.h"
#include "platform/object/Signal.h"

namespace Mirel::Play {

// Follows a press that begins on its node. Points are world positions. Each OnStart is followed by OnEnd or OnAbort.
class DragController : public Component {
public:
  Signal<Vec2> OnStart, OnMove, OnEnd;
  Signal<> OnAbort;  // the game was paused or covered during the drag

protected:
  void Created() override;
  void Destroyed() override { action_.Disable(); }

private:
  void Start(const Pointer&);
  bool Finish(const Pointer&);  // returns false if another pointer is followed
  Vec2 WorldPoint(const Pointer&) const;

  PointerAction action_;
  std::optional<int> pointerId_;
};

}
