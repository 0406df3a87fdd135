/*
 * Keeps a group's alpha and input lock and works out their effect on nodes below. Open applies
 * only the group's own alpha, while Above and CanInteract walk up from a node and combine all
 * working groups on the way. A changed lock makes the controls below update their state.
 */
#include "platform/ui/CanvasGroup.h"

#include "platform/object/SetterLog.h"
#include "platform/object/Stage.h"
#include "platform/scene/Drawing.h"
#include "platform/ui/Selectable.h"

namespace Platform {

void CanvasGroup::SetAlpha(float alpha) {
  SetterLog::Note(this);
  if (alpha_ == alpha) return;
  alpha_ = alpha;
  Stage::Redraw();
}

void CanvasGroup::SetInteractable(bool interactable) {
  SetterLog::Note(this);
  if (std::exchange(interactable_, interactable) != interactable) UpdateControls();
}

void CanvasGroup::Enabled() {
  // An unlocked group doesn't affect the controls, so only a locked one must update them when it
  // comes or goes.
  if (!interactable_) UpdateControls();
}

void CanvasGroup::Disabled() {
  if (!interactable_) UpdateControls();
}

void CanvasGroup::UpdateControls() {
  if (!Owner().IsActive()) return;
  for (auto* control : Owner().FindAllBelow<Selectable>())
    if (control->Working()) control->UpdateState();
}

void CanvasGroup::Open(Drawing& drawing) { drawing.Fade(std::clamp(alpha_, 0.0f, 1.0f)); }

float CanvasGroup::Above(const Node& node) {
  float alpha = 1;
  for (auto* at = &node; at; at = at->Parent()) {
    auto* group = at->Find<CanvasGroup>();
    if (!group || !group->Working()) continue;
    alpha *= std::clamp(group->alpha_, 0.0f, 1.0f);
    // The group's own alpha still counts; only those above it are left out.
    if (group->IgnoreParentGroups) break;
  }
  return alpha;
}

bool CanvasGroup::CanInteract(const Node& node) {
  for (auto* at = &node; at; at = at->Parent()) {
    auto* group = at->Find<CanvasGroup>();
    if (!group || !group->Working()) continue;
    if (!group->interactable_) return false;
    if (group->IgnoreParentGroups) break;
  }
  return true;
}

}
