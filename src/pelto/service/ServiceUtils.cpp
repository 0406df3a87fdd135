/*
 * Creates the tools that services share, from the surroundings the app provides. Player files,
 * device facts and the database lie in a private folder below PlayerFolder, and shipped assets in
 * a folder of the same name below Assets.
 */
#include "pelto/service/ServiceUtils.h"

#include "platform/frame/Engine.h"

namespace Pelto {

namespace {

std::shared_ptr<const DeviceInfo> ThisDevice(const Files& own) {
  return std::make_shared<DeviceInfo>(DeviceFacts::Read(own), Engine::Current().ScreenSize, ScreenDensity());
}

}

ServiceUtils::ServiceUtils(ServiceSurroundings given)
    : PeltoSettings(std::move(given.Settings)),
      HttpCaller(std::make_shared<Pelto::HttpCaller>()),
      EmailSender(std::make_shared<Pelto::EmailSender>()),
      ShareNative(std::make_shared<Pelto::ShareNative>(EmailSender)),
      ServiceProvider(given.Services),
      PluginManagers(std::move(given.Plugins)) {
  // PrivateName comes from the settings, so they must be stored before any path is built.
  Files own(given.PlayerFolder / PeltoSettings->PrivateName, Access::OwnerOnly);
  DeviceInfo = ThisDevice(own);
  PersistentDataIO = std::make_shared<BackgroundFiles>(own);
  StreamingAssetsReader = std::make_shared<Pelto::StreamingAssetsReader>(given.Assets / PeltoSettings->PrivateName);
  Database = std::make_shared<Pelto::Database>(own.Root() / "dm");
  // Comes last, because it needs DeviceInfo, which is set above.
  ApiCaller =
      std::make_shared<Pelto::ApiCaller>(HttpCaller, *PeltoSettings, DeviceInfo->TypeId, Crypto(given.ResponseKey));
}

}
