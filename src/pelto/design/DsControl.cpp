#include "pelto/design/DsControl.h"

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

DsControl::DsControl(Selectable& self, std::string_view preset, const DsTransitionConfigs& presets)
    : Self(self), Presets(presets) {
  ChangeTo(preset);
}

Node& DsControl::Face() const { return *Self.Owner().Children().front(); }

void DsControl::ChangeTo(std::string_view presetName) {
  auto found = std::ranges::find(Presets, presetName, &DsTransitionConfig::PresetName);
  if (found == Presets.end()) return DsLogger::Unknown("button preset", presetName);
  ChangeTo(int(found - Presets.begin()));
}

void DsControl::ChangeTo(int index) {
  Preset = index;
  if (Self.Working()) Redress();
}

void DsControl::Dress(SelectionState state, bool chosen) {
  auto& face = Face();
  if (Preset >= 0 && Preset < std::ssize(Presets))
    DsTransitionUtil::UpdateByPreset(face, Presets[Preset], chosen ? SelectionState::Selected : state);

  if (auto* box = face.Find<DsImageSolid>()) {
    box->Sink(state == SelectionState::Pressed);
    box->SetColor(Shade(state));
  }
  if (auto* group = face.Find<CanvasGroup>()) group->SetAlpha(state == SelectionState::Disabled ? DisabledAlpha : 1);
}

}
