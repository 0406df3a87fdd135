#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseBootstrapper.h"
#include "pelto/design/DesignSystemManager.h"

namespace Mirel {

// The game's services, alerts and first screen.
class Bootstrapper : public BaseBootstrapper {
public:
  using Painter = std::function<void(ColorModes)>;
  Bootstrapper(RunPlaces places, Painter paint) : BaseBootstrapper(std::move(places)), Paint(std::move(paint)) {}

protected:
  BaseApplication& AddApplication(Node&) override;
  PluginManagers GetPluginManagers() override;
  void RegisterServices(const ServiceUtils&) override;
  void SetupConcreteManagers() override;
  BaseLoadingController& AddLoadingController(Node&) override;
  void RegisterAlertControllers(AlertManager&) override;
  void RegisterTooltipControllers(TooltipManager&) override;
  Shared<ISceneData> GetFirstSceneData() override;

private:
  template <class... Services>
  void AddServices(const ServiceUtils& utils) {
    (Application->AddService<Services>(utils), ...);
  }

  Painter Paint;
};

}
