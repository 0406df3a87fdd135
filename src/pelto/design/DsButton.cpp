#include "pelto/design/DsButton.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLogger.h"
#include "platform/object/Node.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

constexpr float DisabledAlpha = 0.35f;

Color Shade(SelectionState state) {
  float light = state == SelectionState::Pressed ? 0.92f : state == SelectionState::Highlighted ? 0.97f : 1;
  return {light, light, light};
}

}

DsButton::DsButton(std::string_view preset, const DsTransitionConfigs& presets) : Presets(presets) { ChangeTo(preset); }

Node& DsButton::Face() const { return *Owner().Children().front(); }

void DsButton::ChangeTo(std::string_view presetName) {
  auto found = std::ranges::find(Presets, presetName, &DsTransitionConfig::PresetName);
  if (found == Presets.end()) return DsLogger::Unknown("button preset", presetName);
  ChangeTo(int(found - Presets.begin()));
}

void DsButton::ChangeTo(int index) {
  Preset = index;
  if (Working()) DoStateTransition(State(), false);
}

void DsButton::SetSelected(bool selected) {
  if (Chosen == selected) return;
  Chosen = selected;
  if (Working()) UpdateState(true);
}

void DsButton::DoStateTransition(SelectionState state, bool) {
  UpdateByPreset(Chosen ? SelectionState::Selected : state);
  if (auto* box = Face().Find<DsImageSolid>()) {
    box->Sink(state == SelectionState::Pressed);
    box->SetColor(Shade(state));
  }
  if (auto* group = Face().Find<CanvasGroup>()) group->SetAlpha(state == SelectionState::Disabled ? DisabledAlpha : 1);
}

void DsButton::UpdateByPreset(SelectionState state) {
  if (Preset >= 0 && Preset < std::ssize(Presets)) DsTransitionUtil::UpdateByPreset(Face(), Presets[Preset], state);
}

}
