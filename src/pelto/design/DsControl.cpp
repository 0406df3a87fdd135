/*
 * Chooses a preset for a button or toggle and draws its face for the current state. Both ways of
 * choosing end in ChangeTo(int), which stores the index and, while the control is working, redraws
 * through the subclass's ShowCurrentState. ShowState then styles the first child, so that child
 * must exist before anything is drawn.
 */
#include "pelto/design/DsControl.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLogger.h"
#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

constexpr float Faded = 0.35f;

Color Shade(SelectionState state) {
  if (state == SelectionState::Pressed) return {0.94f, 0.93f, 0.91f};
  if (state == SelectionState::Highlighted) return {0.98f, 0.975f, 0.965f};
  return Color::White;
}

}

DsControl::DsControl(Selectable& self, std::string_view preset) : selectable_(self) { ChangeTo(preset); }

Node& DsControl::Face() const { return *selectable_.Owner().Children().front(); }

void DsControl::SetTransitionConfigList(DsTransitionConfigs presets) {
  ownPresets_ = std::move(presets);
  ChangeTo(0);
}

void DsControl::ChangeTo(std::string_view presetName) {
  auto& presets = TransitionConfigList();
  auto found = std::ranges::find(presets, presetName, &DsTransitionConfig::PresetName);
  if (found == presets.end()) return DsLogger::Unknown("button preset", presetName);
  ChangeTo(int(found - presets.begin()));
}

// The index isn't checked here. ShowState draws nothing for one outside the list.
void DsControl::ChangeTo(int index) {
  SetterLog::Note(&selectable_);
  selectedPresetIndex_ = index;
  if (selectable_.Working()) ShowCurrentState();
}

void DsControl::ShowState(SelectionState state, bool selected) {
  auto& presets = TransitionConfigList();
  if (selectedPresetIndex_ < 0 || selectedPresetIndex_ >= std::ssize(presets)) return;
  auto& face = Face();
  auto look = selected ? SelectionState::Selected : state;
  bool known = DsTransitionUtil::UpdateByPreset(face, presets[selectedPresetIndex_], look);
  // The Selected look replaces the Disabled one, so a face that is both has to be faded here, to
  // an alpha of 0.35.
  bool fades = state == SelectionState::Disabled && (selected || !known);
  if (auto* box = face.Find<DsImageSolid>()) {
    box->Sink(state == SelectionState::Pressed);
    // The qualified call tints the whole box. DsImageSolid's own SetColor would overwrite the fill
    // in its design.
    box->Visual::SetColor(Shade(state));
  }
  if (auto* group = face.Find<CanvasGroup>()) group->SetAlpha(fades ? Faded : 1);
}

}
