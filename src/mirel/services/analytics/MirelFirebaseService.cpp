/*
 * Starts Firebase and keeps the custom keys of the crash reports up to date. Initialize sets
 * language, country and scene, then subscribes to scene changes, and Shutdown ends that
 * subscription.
 */
#include "mirel/services/analytics/MirelFirebaseService.h"

#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/values/PlayerFacts.h"
#include "pelto/plugins/CrashlyticsManager.h"
#include "pelto/plugins/FirebaseManager.h"
#include "platform/frame/Engine.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Analytics {

Task<ServiceResponse<>> MirelFirebaseService::Initialize() {
  co_await GetPluginManager<FirebaseManager>()->Initialize();

  auto& locale = GetService<Locale::LocaleService>().Locale();
  // The country may be unknown. Its key is then set to empty text, so it is still written.
  GetPluginManager<CrashlyticsManager>()->SetAllCustomKeys(
      {{"Language", locale.Language.Code}, {"Country", locale.Country ? locale.Country->Code : ""}});

  auto& scenes = Engine::Current().Scenes;
  // The subscription reports only later changes, so a scene that is already active is recorded
  // first. There may be none yet.
  if (auto* scene = scenes.Active()) SetCurrentSceneKey(scene->Name);
  scenes.OnActiveChanged.Subscribe(*this, [](Node& scene) { SetCurrentSceneKey(scene.Name); });
  co_return ServiceResponse<>(true, StepCode(Wire::MirelSupportCode::FirebaseInit));
}

void MirelFirebaseService::SetUserId() {
  GetPluginManager<FirebaseManager>()->SetUserId(GetService<PlayerFacts>().Player().Id.ToString());
}

void MirelFirebaseService::SetCurrentSceneKey(std::string scene) {
  CrashReports::Current()->SetCustomKey("CurrentScene", std::move(scene));
}

void MirelFirebaseService::Shutdown() { Engine::Current().Scenes.OnActiveChanged.Unsubscribe(*this); }

}
