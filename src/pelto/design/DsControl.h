#pragma once
#include "pelto/design/DsTransition.h"
#include "platform/layout/Layout.h"

namespace Pelto {

using DsTransitionConfigs = std::vector<DsTransitionConfig>;

const DsTransitionConfigs& ButtonPresets();

// The styling of buttons and toggles. Their first child is the face, which sinks onto its lip while pressed.
class DsControl : public LayoutItem, public LayoutController {
public:
  Node& Face() const;

  void ChangeTo(std::string_view presetName);
  void ChangeTo(int index);
  int SelectedPresetIndex() const { return selectedPresetIndex_; }
  const DsTransitionConfigs& TransitionConfigList() const {
    return ownPresets_.empty() ? ButtonPresets() : ownPresets_;
  }
  void SetTransitionConfigList(DsTransitionConfigs);  // replaces ButtonPresets, and selects the first

  Extent Wanted(Axis axis) const override { return Layout::Wanted(Face(), axis); }
  void Arrange(Axis) override {}

protected:
  DsControl(Selectable& self, std::string_view preset);

  // Styles the face for the state. If `selected` is true, it has the Selected look in every state.
  void ShowState(SelectionState, bool selected);
  virtual void ShowCurrentState() = 0;

private:
  Selectable& selectable_;
  DsTransitionConfigs ownPresets_;
  int selectedPresetIndex_ = 0;
};

}
