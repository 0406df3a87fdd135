/*
 * Applies the look that a preset defines for a state to a control's face. The box, inks and layout
 * are handled first and the stored component changes last, so those can override what the earlier
 * steps set.
 */
#include "pelto/design/DsTransition.h"

#include "pelto/design/DsControl.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLayoutChanger.h"
#include "platform/object/Node.h"

namespace Pelto {

namespace {

// Skips nested controls, which set their own ink.
void Tint(Node& node, const DsColorComponent& ink) {
  // The node's own components are tinted without a check for a control. Only children are checked,
  // so a face that is itself a control still gets the ink.
  for (auto& part : node.Components())
    if (auto* view = dynamic_cast<DsBase*>(part.get())) view->InheritInk(ink);
  for (auto& child : node.Children())
    if (!child->Find<DsControl>()) Tint(*child, ink);
}

}

bool DsTransitionUtil::UpdateByPreset(Node& face, const DsTransitionConfig& preset, SelectionState state) {
  // Needed before `front()` below, which requires at least one state.
  if (preset.States.empty()) return false;
  auto found = std::ranges::find(preset.States, state, &TransitionStateConfig::State);
  bool known = found != preset.States.end();
  auto& look = known ? *found : preset.States.front();

  if (auto* box = face.Find<DsImageSolid>(); box && !look.Solid.empty()) box->SetSolidPreset(look.Solid);
  if (!look.Ink.empty()) Tint(face, look.Ink);
  if (!look.Layout.empty())
    if (auto* changer = face.FindBelow<DsLayoutChanger>()) changer->ChangeTo(look.Layout);
  for (auto& change : look.TransitionDsComponentList) change.Apply();
  // False here means that the first state's look was applied instead, not that nothing happened.
  return known;
}

}
