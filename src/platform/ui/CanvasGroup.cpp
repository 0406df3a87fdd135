#include "platform/ui/CanvasGroup.h"

#include "platform/object/Stage.h"
#include "platform/scene/Drawing.h"

namespace Platform {

void CanvasGroup::SetAlpha(float alpha) {
  if (Value == alpha) return;
  Value = alpha;
  Stage::Redraw();
}

void CanvasGroup::Open(Drawing& drawing) { drawing.Fade(std::clamp(Value, 0.0f, 1.0f)); }

float CanvasGroup::Above(const Node& node) {
  float alpha = 1;
  for (auto* at = &node; at; at = at->Parent()) {
    auto* fade = at->Find<CanvasGroup>();
    if (!fade || !fade->Working()) continue;
    alpha *= std::clamp(fade->Value, 0.0f, 1.0f);
    if (fade->IgnoreParentGroups) break;
  }
  return alpha;
}

bool CanvasGroup::CanInteract(const Node& node) {
  for (auto* at = &node; at; at = at->Parent()) {
    auto* fade = at->Find<CanvasGroup>();
    if (!fade || !fade->Working()) continue;
    if (!fade->Interactable) return false;
    if (fade->IgnoreParentGroups) break;
  }
  return true;
}

}
