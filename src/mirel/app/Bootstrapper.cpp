#include "mirel/app/Bootstrapper.h"

#include "mirel/app/Application.h"
#include "mirel/screens/consent/AllowToTrackModal.h"
#include "mirel/screens/launch/LaunchScene.h"
#include "mirel/widgets/ads/HouseAds.h"
#include "mirel/widgets/alerts/ErrorAlert.h"
#include "mirel/widgets/alerts/FatalErrorAlert.h"
#include "mirel/widgets/dialogs/TextTooltip.h"
#include "mirel/widgets/loading/MirelLoadingController.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/database/KeychainManager.h"
#include "pelto/plugins/AbsentPlugins.h"
#include "pelto/plugins/AppsFlyerManager.h"

namespace Mirel {

namespace {

template <class... Managers>
PluginManagers One() {  // of each
  PluginManagers all;
  (all.Add(std::make_shared<Managers>()), ...);
  return all;
}

}

BaseApplication& Bootstrapper::AddApplication(Node& home) { return home.Add<Mirel::Application>(); }

PluginManagers Bootstrapper::GetPluginManagers() {
  auto managers = One<FirebaseManager, CrashlyticsManager, FireMessagingManager, NotificationManager, PlayGamesManager,
                      AppleSignInManager, KeychainManager, ReviewManager>();
  managers.Add(std::make_shared<AppsFlyerManager>(AppSettings->Get<Pelto::PeltoSettings>()->StoreUrl));
  return managers;
}

void Bootstrapper::SetupConcreteManagers() {
  auto& home = Application->Owner();
  Application->RegisterManager(home.AddChild("AudioManager").Add<Sound::AudioManager>(*Application));
  Application->RegisterManager(Consent::AllowToTrackModalTemplate.Under(home).Init(*Application));
  home.AddChild("HouseAds").Add<Ads::HouseAds>(*Application);
}

BaseLoadingController& Bootstrapper::AddLoadingController(Node& home) { return Loading::LoadingTemplate.Under(home); }

void Bootstrapper::RegisterAlertControllers(AlertManager& alerts) {
  alerts.RegisterAlertControllerTemplate(Alerts::ErrorAlertTemplate);
  alerts.RegisterAlertControllerTemplate(Alerts::FatalErrorAlertTemplate);
}

void Bootstrapper::RegisterTooltipControllers(TooltipManager& tooltips) {
  tooltips.RegisterTooltipControllerTemplate(Dialogs::TextTooltipTemplate);
}

Shared<ISceneData> Bootstrapper::GetFirstSceneData() { return Launch::LaunchSceneData(Application->Boot); }

}
