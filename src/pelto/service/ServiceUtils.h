#pragma once
#include "pelto/api/ApiCaller.h"
#include "pelto/app/Providers.h"
#include "pelto/database/Database.h"
#include "pelto/device/DeviceInfo.h"
#include "pelto/device/EmailSender.h"
#include "pelto/files/StreamingAssetsReader.h"
#include "pelto/service/PluginManagers.h"
#include "pelto/settings/Sections.h"

namespace Pelto {

// What a run of the game is given.
struct ServiceSurroundings {
  std::shared_ptr<const PeltoSettings> Settings;
  std::filesystem::path Assets, Data;  // of all programs of ours; the game's own folders lie in them
  Guid ResponseKey;
  const IServiceProvider& Services;
  PluginManagers Plugins;
};

// What all services are built on. They share it, and it is there as long as one of them.
struct ServiceUtils {
  explicit ServiceUtils(ServiceSurroundings);

  std::shared_ptr<const Pelto::PeltoSettings> PeltoSettings;
  std::shared_ptr<const Pelto::DeviceInfo> DeviceInfo;
  std::shared_ptr<Pelto::HttpCaller> HttpCaller;
  std::shared_ptr<Pelto::ApiCaller> ApiCaller;
  std::shared_ptr<const Pelto::StreamingAssetsReader> StreamingAssetsReader;
  std::shared_ptr<const BackgroundFiles> PersistentDataIO;
  std::shared_ptr<Pelto::Database> Database;
  std::shared_ptr<Pelto::EmailSender> EmailSender;
  std::shared_ptr<const Pelto::ShareNative> ShareNative;
  const IServiceProvider& ServiceProvider;
  Pelto::PluginManagers PluginManagers;
};

}
