/*
 * Builds one run of the game in a fixed order: the application, its settings, the services, the
 * managers and then the first scene. Each stage uses the ones before it, so they can't be swapped.
 * RegisterServices and SetupConcreteManagers are called at the points where further services and
 * managers fit into this order. If any stage throws a standard exception, TryToStart logs it and
 * shows the reason on a page instead of the game.
 */
#include "pelto/app/BaseBootstrapper.h"

#include "pelto/cache/FileCacheService.h"
#include "pelto/cache/ImageFetcherService.h"
#include "pelto/database/DatabaseMigrationsService.h"
#include "pelto/design/DsComponents.h"
#include "pelto/loading/LoadingManager.h"
#include "pelto/scene/SceneManager.h"
#include "pelto/settings/ResponseKey.h"
#include "pelto/text/TextKeys.h"
#include "pelto/tooltip/TooltipManager.h"
#include "platform/files/ProgramFolders.h"
#include "platform/frame/Engine.h"
#include "platform/log/Log.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

namespace {

// The scene that lies under all screens for as long as the application runs.
class DontDestroyOnLoadScene : public BaseScene {};

constexpr int CanvasRootOrder = 1000;

}

void BaseBootstrapper::Started() { Run(TryToStart()); }

Task<> BaseBootstrapper::TryToStart() {
  try {
    // Awaited inside the try block, so that errors raised after a wait, such as in the first
    // scene, are caught as well.
    co_await Start();
  } catch (const std::exception& error) {
    Log::Error("The game can't start: {}", error.what());
    TellWhy(error.what());
  }
}

// Only looks and texts that ship with the game are used, because everything else may be missing.
void BaseBootstrapper::TellWhy(const std::string& reason) {
  Owner().BuildBelow([&] {
    auto page = Builder(Owner()).Sheet();
    page.Add<Column>(Column::Options{
        .Spacing = 22, .Padding = Margins::Of(44, 44), .ChildAlignment = Align::Center, .ExpandWidth = true});
    page.Text("heading", TextKey::fatal_error_title);
    page.Text("body", reason);
  });
}

Task<> BaseBootstrapper::Start() {
  Stopwatch watch;
  watch.Start();
  // Must come first, because the settings are stored in the application and the services are
  // registered there.
  Application = AddApplication(Engine::Current().Scenes.Persistent().AddChild("TavApplication"));
  SetupAppSettings();
  SetupAllServices();
  // Services can be found only after SetupAllServices has closed the registration, so managers
  // that look them up have to come later.
  SetupManagers();
  co_await Application->StartApp(GetFirstSceneData());
  // StartApp was awaited, so the time includes the start of the first scene.
  Log::Info("Seconds to setup bootstrapper: \"{}\".", watch.Elapsed().TotalSeconds());
}

void BaseBootstrapper::SetupAppSettings() {
  auto text = Files(places_.Assets / "pelto").ReadText("appsettings.json");
  if (!text) throw std::runtime_error("The settings can't be read: " + text.error().message());
  AppSettings = std::make_unique<Pelto::AppSettings>(*text);
  // This file is optional and is applied over appsettings.json, so it has to be read after it.
  if (auto build = ReadWholeFile(ProgramFolders::Program() / "build.json")) AppSettings->Replace(*build);
  // A copy, so the overrides below don't change what AppSettings holds.
  peltoSettings_ = std::make_shared<Pelto::PeltoSettings>(*AppSettings->Get<Pelto::PeltoSettings>());
  // Applied last, so a server given in places_ wins over both files, and an empty one leaves their
  // value in place.
  if (!places_.ServerUrl.empty()) peltoSettings_->BaseUrl = places_.ServerUrl;
  if (!places_.Environment.empty()) peltoSettings_->Environment = places_.Environment;
  Application->PeltoSettings = peltoSettings_;

  auto build = AppSettings->Get<BuildInfoSettings>();
  Log::Info("BuildInfo Hash: {} Date: {}:o", build->GitHash, build->BuildDate.ToString("G"));
}

ServiceUtils BaseBootstrapper::MakeServiceUtils() {
  // Depends on BaseUrl, so the settings must be final by now.
  auto key = LoadResponseKey(places_.KeyFile, peltoSettings_->BaseUrl);
  return ServiceUtils({peltoSettings_, places_.Assets, places_.PlayerFolder, key, *Application, GetPluginManagers()});
}

void BaseBootstrapper::SetupAllServices() {
  auto utils = MakeServiceUtils();
  Application->AddService<DatabaseMigrationsService>(utils);
  Application->AddService<FileCacheService>(utils);
  Application->AddService<ImageFetcherService>(utils);
  RegisterServices(utils);
  // From here on services can be found, and adding another one throws.
  Application->ServicesRegistrationFinished();
}

void BaseBootstrapper::SetupManagers() {
  auto& home = Application->Owner();
  auto& camera = home.AddChild("MainCamera").Add<Camera>();
  camera.Ground = DsColorComponent("paper").GetColor();
  auto& ddol = home.AddChild("Ddol");
  auto& scene = ddol.AddChild("DdolScene").Add<DontDestroyOnLoadScene>();
  ddol.AddChild("CanvasRoot").Add<Canvas>(CanvasRootOrder);

  // The camera and the canvas exist by now, but the managers below aren't registered yet, so
  // looking one of them up in here would throw.
  SetupConcreteManagers();
  // Created before the loading, alert and scene managers, because all three are given it.
  auto& back = Application->RegisterManager(home.AddChild("BackManager").Add<BackManager>());
  auto& loading = home.AddChild("LoadingManager");
  Application->RegisterManager(loading.Add<LoadingManager>().Init(back, AddLoadingController(loading)));

  auto& alerts = home.AddChild("MainAlertManager").Add<AlertManager>().Init(*Application, back);
  Application->RegisterManager(alerts);
  RegisterAlertControllers(alerts);

  RegisterTooltipControllers(Application->RegisterManager(home.AddChild("TooltipManager").Add<TooltipManager>()));
  // Comes last, because it needs the back manager, the alerts, the camera and the persistent
  // scene.
  auto& scenes = home.AddChild("SceneManager").Add<SceneManager>();
  Application->RegisterManager(scenes.Init({Application.Get(), back, alerts, camera}, scene));
}

}
