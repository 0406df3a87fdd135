/*
 * Declares the store of design presets: for each colour mode there is a tuple with one list for
 * each family of parameters. Views reach the store through Current and ask for a preset by its
 * parameter type and name. The override decides which theme answers, so the same name can give
 * other values after SetOverride.
 */
#pragma once
#include <array>
#include <filesystem>
#include <string>
#include <string_view>
#include <tuple>
#include <vector>

#include "pelto/design/ComponentParameters.h"

namespace Pelto {

// The values serve as indexes into the themes after adding 1, so they must stay consecutive from
// -1.
enum class ColorModes { DefaultMode = -1, DarkMode = 0, HighContrast = 1, DarkHighContrast = 2 };
// Its size sets the number of themes, so a new mode must be added here too.
inline constexpr std::array AllColorModes{ColorModes::DefaultMode, ColorModes::DarkMode, ColorModes::HighContrast,
                                          ColorModes::DarkHighContrast};

template <class Parameters>
struct DsComponentConfig {
  std::string Id;
  Parameters ComponentParameters;
};

template <class Parameters>
using DsConfig = std::vector<DsComponentConfig<Parameters>>;

using DsConfigManager = std::tuple<DsConfig<ColorComponentParameters>, DsConfig<ImageComponentParameters>,
                                   DsConfig<SolidComponentParameters>, DsConfig<TextComponentParameters>>;

using DsThemes = std::array<DsConfigManager, AllColorModes.size()>;

// Only one exists at a time.
class DesignSystemManager {
public:
  explicit DesignSystemManager(const std::filesystem::path& folder);
  ~DesignSystemManager();
  // Current and DsComponentBase hold the manager's address, which a copy wouldn't share.
  DesignSystemManager(const DesignSystemManager&) = delete;
  DesignSystemManager& operator=(const DesignSystemManager&) = delete;

  // Null while no manager exists.
  static const DesignSystemManager* Current();

  // Sets the theme for views built from now on. Existing views keep their colours.
  void SetOverride(ColorModes mode) { override_ = mode; }
  ColorModes Override() const { return override_; }

  // An unknown preset is logged, and the family's first preset is used instead.
  template <class Parameters>
  const Parameters& GetPresetComponentById(std::string_view id) const;
  // Returns null for an unknown name and logs nothing, so it suits a mere check.
  template <class Parameters>
  const Parameters* GetPresetComponentByName(std::string_view name) const;
  template <class Parameters>
  const DsConfig<Parameters>& GetPresetsList() const;

private:
  ColorModes override_ = ColorModes::DefaultMode;
  DsThemes themes_;
};

}
