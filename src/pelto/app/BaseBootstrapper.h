#pragma once
#include <filesystem>

#include "pelto/alert/AlertManager.h"
#include "pelto/app/BaseApplication.h"
#include "pelto/loading/BaseLoadingController.h"
#include "pelto/service/ServiceUtils.h"
#include "pelto/settings/AppSettings.h"
#include "pelto/tooltip/TooltipManager.h"

namespace Pelto {

struct RunPlaces {
  std::filesystem::path Assets, PlayerFolder, KeyFile;
  std::string ServerUrl, Environment;  // replace the values in the settings
};

// Builds a run of the game, from the settings to the first screen, and a new one whenever the application starts over.
// Its scene must have a camera. If a run can't be built, the bootstrapper shows the reason.
class BaseBootstrapper : public Component {
public:
  explicit BaseBootstrapper(RunPlaces places) : places_(std::move(places)) {}

protected:
  void Started() override;

  // These functions are called in this order.
  virtual BaseApplication& AddApplication(Node&) = 0;
  virtual PluginManagers GetPluginManagers() = 0;
  virtual void RegisterServices(const ServiceUtils&) = 0;
  virtual void SetupConcreteManagers() {}
  virtual BaseLoadingController& AddLoadingController(Node&) = 0;
  virtual void RegisterAlertControllers(AlertManager&) = 0;
  virtual void RegisterTooltipControllers(TooltipManager&) {}
  virtual Shared<ISceneData> GetFirstSceneData() = 0;

  Ref<BaseApplication> Application;
  std::unique_ptr<Pelto::AppSettings> AppSettings;

private:
  Task<> TryToStart();
  Task<> Start();
  void TellWhy(const std::string& reason);
  void SetupAppSettings();
  ServiceUtils MakeServiceUtils();
  void SetupAllServices();
  void SetupManagers();

  const RunPlaces places_;
  std::shared_ptr<Pelto::PeltoSettings> peltoSettings_;
};

}
