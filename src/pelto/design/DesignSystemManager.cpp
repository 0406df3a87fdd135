/*
 * Reads the presets of all themes from a folder at construction and then looks them up by family
 * and name. The template argument picks the family and the override picks the theme, and every
 * lookup goes through GetPresetsList. The references and pointers to presets point into the
 * manager, so they are valid only as long as it lives.
 */
#include "pelto/design/DesignSystemManager.h"

#include "pelto/design/DsLogger.h"
#include "pelto/design/PresetFiles.h"
#include "platform/ui/Icons.h"

namespace Pelto {

namespace {

const DesignSystemManager* CurrentManager = nullptr;

// Images keep this general word, since an unknown image preset isn't logged.
template <class Parameters>
constexpr std::string_view FamilyOf = "preset";
template <>
constexpr std::string_view FamilyOf<ColorComponentParameters> = "colour";
template <>
constexpr std::string_view FamilyOf<SolidComponentParameters> = "solid";
template <>
constexpr std::string_view FamilyOf<TextComponentParameters> = "text style";

}

DesignSystemManager::DesignSystemManager(const std::filesystem::path& folder) : themes_(ReadPresets(folder)) {
  Icons::LookIn(folder / "icons");
  // Set last, so a constructor that throws while reading leaves the former manager in place.
  CurrentManager = this;
}

DesignSystemManager::~DesignSystemManager() {
  // If a newer manager has already taken over, it must stay the current one.
  if (CurrentManager == this) CurrentManager = nullptr;
}

const DesignSystemManager* DesignSystemManager::Current() { return CurrentManager; }

template <class Parameters>
const DsConfig<Parameters>& DesignSystemManager::GetPresetsList() const {
  // The modes start at -1, so adding 1 gives the index: DefaultMode is 0 and DarkHighContrast is
  // 3.
  return std::get<DsConfig<Parameters>>(themes_[std::size_t(int(override_) + 1)]);
}

template <class Parameters>
const Parameters* DesignSystemManager::GetPresetComponentByName(std::string_view name) const {
  auto& list = GetPresetsList<Parameters>();
  // If a name occurs twice in a theme, the first entry wins.
  auto found = std::ranges::find(list, name, &DsComponentConfig<Parameters>::Id);
  return found == list.end() ? nullptr : &found->ComponentParameters;
}

template <class Parameters>
const Parameters& DesignSystemManager::GetPresetComponentById(std::string_view id) const {
  if (auto* preset = GetPresetComponentByName<Parameters>(id)) return *preset;
  // An icon without a preset is no mistake, because most icons need none.
  if constexpr (!std::same_as<Parameters, ImageComponentParameters>) DsLogger::Unknown(FamilyOf<Parameters>, id);

  // Static because the function returns a reference. It serves a family that has no presets at all
  // in this theme.
  static const Parameters plain;
  auto& list = GetPresetsList<Parameters>();
  return list.empty() ? plain : list.front().ComponentParameters;
}

// The template bodies are visible only in this file, so each family must be instantiated here for
// other files to link. A new family also needs its place in DsConfigManager.
#define FAMILY(Parameters)                                                                               \
  template const DsConfig<Parameters>& DesignSystemManager::GetPresetsList() const;                      \
  template const Parameters* DesignSystemManager::GetPresetComponentByName(std::string_view name) const; \
  template const Parameters& DesignSystemManager::GetPresetComponentById(std::string_view id) const;

FAMILY(ColorComponentParameters)
FAMILY(ImageComponentParameters)
FAMILY(SolidComponentParameters)
FAMILY(TextComponentParameters)

}
