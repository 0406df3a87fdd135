#pragma once
#include "pelto/service/ServiceResponse.h"
#include "pelto/service/ServiceUtils.h"

namespace Pelto {

// A run has one service of each class. A constructor must not call GetService, because the others may not exist yet.
class BaseService : public Object, public IService {
public:
  explicit BaseService(const ServiceUtils& utils) : Utils(utils) {}

protected:
  template <class Service>
  Service& GetService() const {
    return Utils.ServiceProvider.GetService<Service>();
  }
  template <class Manager>
  Manager* GetPluginManager() const {
    return Utils.PluginManagers.Get<Manager>();
  }

  ApiCaller& Api() const { return *Utils.ApiCaller; }
  const HttpCaller& Http() const { return *Utils.HttpCaller; }
  const PeltoSettings& Settings() const { return *Utils.PeltoSettings; }
  const DeviceInfo& Device() const { return *Utils.DeviceInfo; }
  const StreamingAssetsReader& Shipped() const { return *Utils.StreamingAssetsReader; }
  const BackgroundFiles& Disk() const { return *Utils.PersistentDataIO; }
  Database& Documents() const { return *Utils.Database; }

  const ServiceUtils Utils;
};

}
