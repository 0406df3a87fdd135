#pragma once
#include "pelto/design/DsTransition.h"
#include "platform/layout/Layout.h"

namespace Pelto {

using DsTransitionConfigs = std::vector<DsTransitionConfig>;

// The looks that buttons and toggles can have anywhere.
const DsTransitionConfigs& ButtonPresets();

// What buttons and toggles share. There is one node below them, the face. Pressed, it sinks onto its lip, with all that
// stands on it.
class DsControl : public LayoutItem, public LayoutController {
public:
  Node& Face() const;

  void ChangeTo(std::string_view presetName);
  void ChangeTo(int index);
  int SelectedPresetIndex() const { return Preset; }
  const DsTransitionConfigs& TransitionConfigList() const { return Own.empty() ? ButtonPresets() : Own; }
  void SetTransitionConfigList(DsTransitionConfigs);  // its own, in place of those; the first one is chosen

  // As large as its face wants to be.
  Extent Wanted(Axis axis) const override { return Layout::Wanted(Face(), axis); }
  void Arrange(Axis) override {}

protected:
  DsControl(Selectable& self, std::string_view preset);

  // A chosen one looks so whatever else happens to it.
  void Dress(SelectionState, bool chosen);
  virtual void Redress() = 0;

private:
  Selectable& Self;
  DsTransitionConfigs Own;
  int Preset = 0;
};

}
