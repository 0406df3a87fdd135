/*
 * Declares the game's version of BaseBootstrapper and holds what its overrides need from the
 * program: the folders, the logger and a function that applies a colour mode.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseBootstrapper.h"
#include "pelto/design/DesignSystemManager.h"
#include "pelto/log/Logger.h"

namespace Mirel {

class Bootstrapper : public BaseBootstrapper {
public:
  using Painter = std::function<void(ColorModes)>;
  Bootstrapper(const RunPlaces& places, Logger& logger, Painter paint)
      : BaseBootstrapper(places), places_(places), logger_(logger), paint_(std::move(paint)) {}

  // RegisterServices calls it at its end, so it has to be set before that.
  std::function<void(BaseApplication&, const ServiceUtils&)> DeveloperTools;  // empty in the release game

protected:
  BaseApplication& AddApplication(Node&) override;
  PluginManagers GetPluginManagers() override;
  void RegisterServices(const ServiceUtils&) override;
  void SetupConcreteManagers() override;
  BaseLoadingController& AddLoadingController(Node&) override;
  void RegisterAlertControllers(AlertManager&) override;
  Shared<ISceneData> GetFirstSceneData() override;

private:
  // Fits services that need nothing but utils. They are added from left to right, so the order of
  // the types is the order of registration.
  template <class... Services>
  void AddServices(const ServiceUtils& utils) {
    (Application->AddService<Services>(utils), ...);
  }

  void AddDevicePlugins(PluginManagers&);

  const RunPlaces places_;
  // A reference, so the logger must outlive this object.
  Logger& logger_;
  Painter paint_;
};

}
