/*
 * Holds two configurations with different lifetimes: the server's, which is replaced as a whole,
 * and the device's own, which is loaded from the database and changed one setting at a time. Each
 * has to be filled before its getter is called.
 */
#pragma once
#include "mirel/services/config/LocalGameConfig.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/config/Config.h"

namespace Mirel::Config {

// The configuration comes with each login and isn't stored on the device.
class ConfigService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  bool HasConfig() const { return config_.has_value(); }
  const Wire::ConfigModel& Config() const { return config_.value(); }  // throws before the login
  void SetConfig(Wire::ConfigModel config) { config_ = std::move(config); }
  Task<ServiceResponse<>> RequestConfig();

  void LoadLocalGameConfig();
  // Valid only after LoadLocalGameConfig, which fills the pointer.
  const Config::LocalGameConfig& LocalGameConfig() const { return *localGameConfig_; }
  void UpdateCrosswordAutoCheckLocalConfig(bool autoCheckOn);
  void UpdateCryptogramAutoFillLocalConfig(bool autoFillOn);

private:
  std::optional<Wire::ConfigModel> config_;
  std::shared_ptr<Config::LocalGameConfig> localGameConfig_;
};

}
