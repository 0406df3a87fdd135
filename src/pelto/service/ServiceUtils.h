/*
 * Bundles the tools that services work with, and the surroundings from which they are built.
 * Copies of ServiceUtils share the same objects through shared pointers.
 */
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

struct ServiceSurroundings {
  std::shared_ptr<const PeltoSettings> Settings;
  std::filesystem::path Assets;
  std::filesystem::path PlayerFolder;
  Guid ResponseKey;
  // Only a reference is kept, here and in ServiceUtils, so the provider must outlive both.
  const IServiceProvider& Services;
  PluginManagers Plugins;
};

// The objects that all services use. They exist as long as at least one service.
struct ServiceUtils {
  explicit ServiceUtils(ServiceSurroundings);

  // The members hide types of the same name, hence the prefix Pelto::.
  std::shared_ptr<const Pelto::PeltoSettings> PeltoSettings;
  std::shared_ptr<const Pelto::DeviceInfo> DeviceInfo;
  std::shared_ptr<Pelto::HttpCaller> HttpCaller;
  std::shared_ptr<Pelto::ApiCaller> ApiCaller;
  std::shared_ptr<const Pelto::StreamingAssetsReader> StreamingAssetsReader;
  std::shared_ptr<const BackgroundFiles> PersistentDataIO;
  std::shared_ptr<Pelto::Database> Database;
  // Must stay above ShareNative, whose initializer uses it: members are initialized in the order
  // of declaration.
  std::shared_ptr<Pelto::EmailSender> EmailSender;
  std::shared_ptr<const Pelto::ShareNative> ShareNative;
  const IServiceProvider& ServiceProvider;
  Pelto::PluginManagers PluginManagers;
};

}
