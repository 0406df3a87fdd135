/*
 * Applies all changes of one preset, chosen by name or by index. A name is looked up in
 * PresetsList and passed on as its position plus one, because 0 stands for "None". Index 0 is
 * remembered, but undoes nothing that an earlier preset changed.
 */
#include "pelto/design/DsLayoutHelper.h"

#include "pelto/design/DsLogger.h"
#include "platform/object/Node.h"

namespace Pelto {

void DsLayoutHelper::ChangeTo(std::string_view presetName) {
  auto found = std::ranges::find(PresetsList, presetName, &LayoutHelperPreset::PresetName);
  if (found != PresetsList.end()) return ChangeTo(int(found - PresetsList.begin()) + 1);
  DsLogger::Unknown("layout preset", fmt::format("{}: {}", Owner().Path(), presetName));
}

void DsLayoutHelper::ChangeTo(int index) {
  // With two presets, 2 is the last valid index, and 3 leaves the selection as it is.
  if (index < 0 || index > std::ssize(PresetsList)) return;
  selectedPresetIndex_ = index;
  if (index == 0) return;
  for (auto& change : PresetsList[std::size_t(index) - 1].Changes) change.Apply();
}

std::vector<std::string> DsLayoutHelper::GetPresetsList() const {
  std::vector<std::string> names{"None"};
  for (auto& preset : PresetsList) names.push_back(preset.PresetName);
  return names;
}

bool DsLayoutHelper::HasPreset(std::string_view presetName) const {
  return std::ranges::count(PresetsList, presetName, &LayoutHelperPreset::PresetName) > 0;
}

}
