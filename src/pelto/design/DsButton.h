#pragma once
#include "pelto/design/DsTransition.h"
#include "platform/layout/Layout.h"
#include "platform/ui/Button.h"

namespace Pelto {

using DsTransitionConfigs = std::vector<DsTransitionConfig>;

// The looks that buttons can have anywhere.
const DsTransitionConfigs& ButtonPresets();

// A button with one node below it, its face. Pressed, the face sinks onto its lip, with all that stands on it.
class DsButton : public Button, public LayoutItem, public LayoutController {
public:
  // The presets must outlive the button.
  explicit DsButton(std::string_view preset, const DsTransitionConfigs& presets = ButtonPresets());

  Node& Face() const;

  void ChangeTo(std::string_view presetName);
  void ChangeTo(int index);
  int SelectedPresetIndex() const { return Preset; }
  const DsTransitionConfigs& TransitionConfigList() const { return Presets; }

  // One of several that is the chosen one: a tab, a day. It shows so whatever else happens to it.
  bool IsSelected() const override { return Chosen; }
  void SetSelected(bool);

  // As large as its face wants to be.
  Extent Wanted(Axis axis) const override { return Layout::Wanted(Face(), axis); }
  void Arrange(Axis) override {}

protected:
  void DoStateTransition(SelectionState, bool instant) override;
  void UpdateByPreset(SelectionState);

private:
  const DsTransitionConfigs& Presets;
  int Preset = 0;
  bool Chosen = false;
};

}
