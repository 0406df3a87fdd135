/*
 * Builds the debug menu from one table, in which a row pairs a button's name and label with a
 * plain function that takes the menu panel. DebugTools() binds that function to the panel being
 * filled, so a click runs it with the menu it belongs to. The functions open a further dialog,
 * call a service found through the panel, start a puzzle through the home tab's picker, or reset
 * or crash the app.
 */
#include "mirel/debug/DebugBootService.h"
#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugService.h"
#include "mirel/debug/Panels.h"
#include "mirel/screens/home/picker/SelectModalityController.h"
#include "mirel/services/account/PlayerService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/ConsentService.h"
#include "mirel/services/session/ApplicationService.h"
#include "platform/device/Clipboard.h"
#include "platform/frame/Engine.h"

namespace Mirel::Debug {

namespace {

using Analytics::MirelAnalyticsService;
using Home::SelectModalityController;

// The dialog's factory is a template argument and not a captured value, so each instantiation is
// an ordinary function whose address fits `OnClick`.
template <auto Screen>
void Open(DebugPanel& menu) {
  menu.Open(Screen());
}

// The menu shows "Done", because the operation itself shows nothing.
template <class Service, auto Operation>
void Call(DebugPanel& menu) {
  // The result is dropped, so "Done" tells that the call returned, not that it succeeded.
  void(std::invoke(Operation, menu.Service<Service>()));
  menu.Confirm("Done");
}

// Starts a puzzle of the game whose sheet is open on the home tab.
template <auto Operation>
void Play(DebugPanel& menu) {
  auto* picker = Engine::Current().Tree.Root().FindBelow<SelectModalityController>();
  if (!picker || !picker->IsOpen()) return menu.Complain("Tap a game at home first.");
  // The callback may run after this function has returned, so it holds a Ref of its own and not
  // the local pointer.
  menu.CloseThen([picker = Ref(*picker)] { std::invoke(Operation, *picker); });
}

void CopyPlayerId(DebugPanel& menu) {
  Clipboard::Copy(menu.Service<Account::PlayerService>().Player().Id.ToString());
  menu.Confirm("Copied");
}

void ResetApp(DebugPanel& menu) { menu.Service<ApplicationService>().ResetApp(); }

// The server would give this folder its old account back.
Task<> EraseAndResetApp(Ref<ApplicationService> application, Ref<Account::PlayerService> players) {
  (void)co_await players->EraseData();
  // The await keeps the order: server first, folder second. The response isn't looked at, so the
  // folder is cleared after a failed response too.
  application->ClearAllData(/*reset=*/true);
}

void ClearDataAndResetApp(DebugPanel& menu) {
  // A click handler can't await, so the task is detached. It gets Refs to the two services and
  // doesn't depend on the menu.
  EraseAndResetApp(menu.Service<ApplicationService>(), menu.Service<Account::PlayerService>()).Detach();
}

void ForceNonFatalCrash(DebugPanel&) { throw std::runtime_error("[QA] Exception non-fatal gerada pelo debug"); }
// `Crash` is the function that DeveloperTools stored in the service: std::abort, unless the
// program chose another one.
void ForceFatalCrash(DebugPanel& menu) { menu.Service<DebugService>().Crash(); }

constexpr struct {
  const char *Name, *Label;
  void (*OnClick)(DebugPanel&);
} Buttons[] = {
    {"SwitchDebugVisibility", "Show or hide the tools", Call<DebugService, &DebugService::SwitchDebugEnabledState>},
    {"CopyPlayerId", "Copy player id", CopyPlayerId},
    {"ModalDebug", "Alerts and dialogs", Open<DebugModal>},
    {"ExpAndGold", "Coins and XP", Open<DebugXpAndGoldModal>},
    {"Missions", "Missions and badges", Open<DebugMissions>},
    {"Logins", "Sign-ins", Open<DebugLogins>},
    {"PlayHardMode", "Play the hard puzzle", Play<&SelectModalityController::DebugLoadHardPuzzle>},
    {"PlayUnlimitedMode", "Play an unlimited one", Play<&SelectModalityController::DebugLoadUnlimitedPuzzle>},
    {"AbTest", "A/B groups", Open<DebugAbTest>},
    {"FeaturesUnlockLevel", "Feature levels", Open<DebugFeatureLevels>},
    {"CreationDate", "Creation date", Open<DebugPlayerCreationDate>},
    {"MediationDebug", "Ad mediation", Open<DebugMediation>},
    {"Cmp", "Ad consent", Open<DebugCmp>},
    {"ResetConsentCooldown", "Reset consent cooldown",
     Call<Consent::ConsentService, &Consent::ConsentService::DebugResetCooldown>},
    {"AddEvents", "Add 50 events", Call<MirelAnalyticsService, &MirelAnalyticsService::DebugAddMultipleEventsToSend>},
    {"ForceSendEvents", "Send events now", Call<MirelAnalyticsService, &MirelAnalyticsService::ForceSendAnalytics>},
    {"BreakMigrationBoot", "Break the version store", Call<DebugBootService, &DebugBootService::BreakMigration>},
    {"BreakAfterConfigGetBoot", "Break the config store",
     Call<DebugBootService, &DebugBootService::BreakLocalGameConfig>},
    {"ResetApp", "Restart", ResetApp},
    {"ClearDataAndResetApp", "Clear data and restart", ClearDataAndResetApp},
    {"ForceNonFatalCrash", "Raise an exception", ForceNonFatalCrash},
    {"ForceFatalCrash", "Crash", ForceFatalCrash},
};

}

LegacyModalSceneData DebugTools() {
  return Panel("DebugTools", "Debug", [](DebugPanel& menu) {
    // Without std::ref, bind_front would try to store a copy of the panel in the handler.
    for (auto [name, label, onClick] : Buttons) menu.AddButton(name, label, std::bind_front(onClick, std::ref(menu)));
  });
}

}
