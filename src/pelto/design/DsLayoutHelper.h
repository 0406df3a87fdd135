#pragma once
#include "pelto/design/DsTransition.h"
#include "platform/object/Component.h"

namespace Pelto {

struct LayoutHelperPreset {
  std::string PresetName;
  std::vector<TransitionDsComponent> Changes;
};

// Switches several changers, buttons and other components together, by one preset name:
//   tile.Add<DsLayoutHelper>().PresetsList = {{"Right", {{letter, "Light"}, {ground, "Green"}}},
//                                             {"Wrong", {{letter, "Light"}, {ground, "Red"}}}};
class DsLayoutHelper : public Component {
public:
  std::vector<LayoutHelperPreset> PresetsList;

  void ChangeTo(std::string_view presetName);
  void ChangeTo(int index);  // counted from 1; 0 is "None" and changes nothing

  int SelectedPresetIndex() const { return selectedPresetIndex_; }
  std::vector<std::string> GetPresetsList() const;  // "None" first
  bool HasPreset(std::string_view presetName) const;

private:
  int selectedPresetIndex_ = 0;
};

}
