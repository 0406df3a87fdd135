/*
 * Combines the dark and high contrast switches into one mode and hands it to a painter function.
 * LoadCurrentColorMode has to run before SetColorMode, which does nothing while colours aren't
 * enabled.
 */
#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/design/DesignSystemManager.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Settings {

// The server's configuration may forbid some of the colours.
class ColorModeService : public BaseService, public IBootable {
public:
  using Painter = std::function<void(ColorModes)>;
  ColorModeService(const ServiceUtils& utils, Painter paint) : BaseService(utils), paint_(std::move(paint)) {}

  void LoadCurrentColorMode();
  void SetColorMode(bool darkMode, bool highContrast);

  bool Enabled() const { return enabled_; }
  bool GetDeviceDefaultDarkMode() const;

private:
  // Called without a check, so it must not be empty.
  Painter paint_;
  // Stays false until the configuration was read.
  bool enabled_ = false;
};

}
