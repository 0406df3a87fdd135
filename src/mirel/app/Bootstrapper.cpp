/*
 * Supplies the game's own parts for the steps that BaseBootstrapper leaves open: the application
 * component, the plugin managers, the managers that live in the scene, the loading controller, the
 * alerts and the first scene. Plugin managers are gathered in a PluginManagers value, while scene
 * managers become children of the node that owns the application. SetupConcreteManagers and
 * GetFirstSceneData read Application, so they can't run before it is there.
 */
#include "mirel/app/Bootstrapper.h"

#include "mirel/app/Application.h"
#include "mirel/screens/account/SignInSheet.h"
#include "mirel/screens/consent/AdConsentForm.h"
#include "mirel/screens/consent/AllowToTrackModal.h"
#include "mirel/screens/launch/LaunchScene.h"
#include "mirel/services/share/ShareService.h"
#include "mirel/widgets/ads/HouseAds.h"
#include "mirel/widgets/alerts/ErrorAlert.h"
#include "mirel/widgets/alerts/FatalErrorAlert.h"
#include "mirel/widgets/alerts/SavingAlert.h"
#include "mirel/widgets/loading/MirelLoadingController.h"
#include "mirel/widgets/share/CopiedToast.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/plugins/AppleGameCenterManager.h"
#include "pelto/plugins/AppleSignInManager.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/plugins/CrashlyticsManager.h"
#include "pelto/plugins/DeviceKeychain.h"
#include "pelto/plugins/FireMessagingManager.h"
#include "pelto/plugins/FirebaseManager.h"
#include "pelto/plugins/NotificationManager.h"
#include "pelto/plugins/PlayGamesManager.h"
#include "pelto/plugins/ReviewManager.h"
#include "platform/device/SignInNetwork.h"

namespace Mirel {

namespace {

// Makes one default-constructed manager per type. The comma fold adds them in the order of the
// type arguments.
template <class... Managers>
PluginManagers OneOfEach() {
  PluginManagers all;
  (all.Add(std::make_shared<Managers>()), ...);
  return all;
}

}

BaseApplication& Bootstrapper::AddApplication(Node& home) { return home.Add<Mirel::Application>(); }

PluginManagers Bootstrapper::GetPluginManagers() {
  // Sign-in files go into the folder of this player, so two players of one data folder keep theirs
  // apart. If a folder was set before, emplace replaces it.
  SignInDevice::Current().Folder.emplace(places_.PlayerFolder / "sign-in", Access::OwnerOnly);
  auto managers = OneOfEach<PlayGamesManager, AppleSignInManager, AppleGameCenterManager, ReviewManager>();
  managers.Add(std::make_shared<KeychainManager>(OpenDeviceKeychain()));
  AddDevicePlugins(managers);
  return managers;
}

void Bootstrapper::AddDevicePlugins(PluginManagers& managers) {
  auto settings = AppSettings->Get<Pelto::PeltoSettings>();
  auto firebase = std::make_shared<FirebaseManager>();
  // Crash reports and messages both hang on this one FirebaseManager, so it is made first and
  // shared with them.
  auto crashes = CrashlyticsManager::Following(*firebase);
  crashes->ListenTo(logger_);
  managers.Add(firebase);
  managers.Add(crashes);
  managers.Add(std::make_shared<FireMessagingManager>(firebase));

  Files folder(places_.PlayerFolder / settings->PrivateName, Access::OwnerOnly);
  DesktopNotifier::Sender sender{.Name = settings->ProductName, .IconFile = places_.Assets / "design/mirel.svg"};
  managers.Add(std::make_shared<NotificationManager>(folder, sender));
  managers.Add(std::make_shared<AppsFlyerManager>(settings->StoreUrl));
}

void Bootstrapper::SetupConcreteManagers() {
  auto& home = Application->Owner();
  // The audio manager and the tracking modal are registered with the application as well as added
  // to the scene. The parts that follow are just put under the same node.
  Application->RegisterManager(home.AddChild("AudioManager").Add<Sound::AudioManager>(*Application));
  Application->RegisterManager(Consent::AllowToTrackModalTemplate.Under(home).Init(*Application));
  home.AddChild("HouseAds").Add<Ads::HouseAds>(*Application);
  // GetService needs ShareService to be registered by now, so RegisterServices has to come before
  // this method.
  home.AddChild("CopiedToast").Add<Share::CopiedToast>(Application->GetService<Share::ShareService>());
  Consent::AdConsentForm::PresentUnder(home, *Application);
  home.AddChild("SignInSheets").Add<Account::SignInSheets>(*Application);
  Alerts::TellWhenSavingFails(*Application);
}

BaseLoadingController& Bootstrapper::AddLoadingController(Node& home) { return Loading::LoadingTemplate.Under(home); }

void Bootstrapper::RegisterAlertControllers(AlertManager& alerts) {
  alerts.RegisterAlertControllerTemplate(Alerts::ErrorAlertTemplate);
  alerts.RegisterAlertControllerTemplate(Alerts::FatalErrorAlertTemplate);
}

Shared<ISceneData> Bootstrapper::GetFirstSceneData() { return Launch::LaunchSceneData(Application->Boot); }

}
