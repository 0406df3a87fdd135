/*
 * Follows one pointer at a time from a press on the owner until its release or abort, and reports
 * its path in world coordinates.
 */
#include "mirel/play/board/DragController.h"

#include "platform/input/HitTest.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Play {

void DragController::Created() {
  action_.Started = [this](const Pointer& pointer) { Start(pointer); };
  action_.Moved = [this](const Pointer& pointer) {
    if (pointer.Id == pointerId_) OnMove.Emit(WorldPoint(pointer));
  };
  action_.Released = [this](const Pointer& pointer) {
    // Finish clears the id before the signal goes out, so an OnEnd handler already finds the
    // controller ready for a new press.
    if (Finish(pointer)) OnEnd.Emit(WorldPoint(pointer));
  };
  action_.Aborted = [this](const Pointer& pointer) {
    if (Finish(pointer)) OnAbort.Emit();
  };
  action_.Enable(Owner());
}

void DragController::Start(const Pointer& pointer) {
  if (pointerId_ || !Contains(Owner(), pointer.Position)) return;
  pointerId_ = pointer.Id;
  OnStart.Emit(WorldPoint(pointer));
}

bool DragController::Finish(const Pointer& pointer) {
  if (pointer.Id != pointerId_) return false;
  pointerId_.reset();
  return true;
}

Vec2 DragController::WorldPoint(const Pointer& pointer) const { return Place().ToWorld() * PointIn(Owner(), pointer); }

}
