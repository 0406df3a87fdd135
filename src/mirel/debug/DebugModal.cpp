/*
 * Offers a dialog of buttons that bring up the game's alerts and dialogs with made-up data.
 * AddAlerts ties each of its buttons to a test function, which gets the application and shows an
 * alert, in some tests while server calls run. AddDialogs mainly takes functions that return a
 * dialog's data, and opens the result from this panel. AsyncModalTest goes further and waits for
 * the result of the dialog it opens.
 */
#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/Panels.h"
#include "mirel/screens/consent/AllowToTrackModal.h"
#include "mirel/screens/home/PlayTestOfferSurveyModalController.h"
#include "mirel/services/prizes/PrizeService.h"
#include "mirel/widgets/account/AccountModals.h"
#include "mirel/widgets/alerts/ErrorAlert.h"
#include "mirel/widgets/alerts/FatalErrorAlert.h"
#include "mirel/widgets/dialogs/PlayTestModals.h"
#include "mirel/widgets/flame/FlameRecoverModal.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/review/RateUs.h"
#include "pelto/alert/AlertManager.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Debug {

namespace {

using App = Ref<IApplication>;
using ShowNotice = void (*)(IApplication&, Action onOk);

void Nothing() {}

// The step code and the message are the same for each test, and no call to that endpoint is made
// here.
void ShowError(App application, const char* description, Action retry) {
  Failure failure{StepCode(Wire::MirelApiEndpoint.PiggyBankClaim)};
  failure.Message = "Test error";
  failure.ErrorDescription = description;
  Alerts::ShowCancelableError(*application, failure, std::move(retry));
}

Task<> RequestPrizes(App application) { (void)co_await application->GetService<Coins::PrizeService>().RequestPrizes(); }

// The alert must work while calls to the server are running.
void StartRequests(App application) {
  // Nothing waits for the five calls, so the caller can show its alert while they are under way.
  for (int count = 0; count < 5; count++) RequestPrizes(application).Detach();
}

void ClientError(App application) {
  StartRequests(application);
  // Trying again runs the whole test again, with five more calls and a new alert.
  ShowError(application, "No Internet Connection", [=] { ClientError(application); });
}

Task<> ServerError(App application) {
  StartRequests(application);
  // The alert comes 0.2 seconds after the calls were started, where ClientError shows it at once.
  co_await Seconds(0.2);
  ShowError(application, "Request aborted", [=] { ServerError(application).Detach(); });
}

void FatalError(App application) {
  auto& alert = application->GetManager<AlertManager>().Create<Alerts::FatalErrorAlert>();
  auto close = [&alert] { alert.HideAndDestroy().Detach(); };
  alert.Setup("TestService.TestMethod", std::make_exception_ptr(std::logic_error("Test")), close);
}

void Notice(App application, ShowNotice show) {
  // The button's action needs the alert, but the alert only exists once show has run. So the
  // action shares an empty Ref, which is filled in after show returns. It must be filled before
  // the button can be pressed, hence no wait between the two. show returns nothing, so the new
  // alert is taken to be the last ErrorAlert below the manager's node.
  auto alert = std::make_shared<Ref<Alerts::ErrorAlert>>();
  show(*application, [alert] { (*alert)->HideAndDestroy().Detach(); });
  *alert = *application->GetManager<AlertManager>().Owner().FindAllBelow<Alerts::ErrorAlert>().back();
}

void NoticeAndError(App application, ShowNotice show) {
  Notice(application, show);
  // Trying again does nothing here, since the retry is Nothing.
  ShowError(application, "Error", Nothing);
}

// Acts like a call to the server that fails after two seconds, but sends nothing.
Task<ServiceResponse<>> FailSlowly() {
  co_await Seconds(2);
  co_return Failure(StepCode(Wire::MirelApiEndpoint.PlayerAbGroups));
}

Task<> FailingCall(App application, bool canCancel) {
  (void)co_await Loading::ShowLoading(application, &FailSlowly, canCancel);
}

struct AsyncModalResult : LegacyModalSceneDataResult {
  std::string Message;
};

void FillAsyncModal(DebugPanel& panel) {
  // Hides the button that Panel has just set up, as it would close the dialog with no message to
  // hand back.
  panel.Parts.CloseButton->SetActive(false);
  panel.AddText("Text",
                "Essa é uma modal async que usa o sistema novo.\n"
                "Coloque um testo no input e veja no log usando [AsyncModal].");
  auto& input = panel.AddField("Input", "Message");
  panel.AddMainButton("Ok", "Close and log").SetSingleClick([&] {
    AsyncModalResult result;
    result.Message = input.Text();
    panel.Scene->CloseScene(result);
  });
}

Task<> AsyncModalTest(Ref<DebugPanel> opener) {
  auto dialog = co_await opener->Scene->PushOverlay(Panel("DebugAsyncModal", "Teste de Async Modal", FillAsyncModal));
  // The cast gives null if the dialog ended without a result or with one of another type, and
  // nothing is logged then.
  auto result = std::dynamic_pointer_cast<AsyncModalResult>(co_await dialog->WaitForExit());
  if (result) Log::Info("[AsyncModal] {}", result->Message);
}

LegacyModalSceneData AccountSaved() {
  Account::AccountSummary summary{.PuzzlesSolved = 99999, .ChamaStreak = 99999, .Coins = 99999, .Level = 255};
  summary.LastAction = summary.DateCreated = WallClock::Now();
  return Account::AccountSaved(summary, /*isLocal=*/true, "Anna");
}

void AddAlerts(DebugPanel& panel) {
  // Copies the test and its arguments into the button's action, because add has long returned when
  // the button is pressed. The application is looked up at the press.
  auto add = [&](const char* name, const char* label, auto test, auto... arguments) {
    panel.AddButton(name, label, [=, &panel] { void(test(App(panel.Scene->GetApplication()), arguments...)); });
  };
  add("ClientError", "No internet", ClientError);
  add("ServerError", "Server error", [](App application) { ServerError(application).Detach(); });
  add("UnderMaintenance", "Maintenance", Notice, Alerts::ShowUnderMaintenance);
  add("ForceUpdate", "Forced update", Notice, Alerts::ShowForceUpdate);
  add("ConnectionAndUnderMaintenance", "Maintenance and error", NoticeAndError, Alerts::ShowUnderMaintenance);
  add("ConnectionAndForceUpdate", "Update and error", NoticeAndError, Alerts::ShowForceUpdate);
  add("CancelableNetworkError", "Failing call", FailingCall, /*canCancel=*/true);
  add("NotCancelableNetworkError", "Failing call, no way out", FailingCall, /*canCancel=*/false);
  add("FatalError", "Fatal error", FatalError);
  add("AllowToTrack", "Tracking",
      [](App application) { application->GetManager<Consent::AllowToTrackModalController>().Open().Detach(); });
}

void AddDialogs(DebugPanel& panel) {
  // Calls dialog at each press, so the data is made afresh, as with the times in AccountSaved.
  auto add = [&](const char* name, const char* label, std::function<LegacyModalSceneData()> dialog) {
    panel.AddButton(name, label, [=, &panel] { panel.Open(dialog()); });
  };
  add("RateUs", "Rating", [&] { return Dialogs::RateUs(*panel.Scene); });
  add("RecoverFlame", "Streak recovery", [&] { return Dialogs::FlameRecoverModal(*panel.Scene, Nothing, Nothing); });
  add("PlayTestOffer", "Play test: offer", [] { return Dialogs::PlayTestOfferModal(Nothing, Nothing); });
  add("PlayTestPuzzleComplete", "Play test: next",
      [] { return Dialogs::PlayTestPuzzleCompleteModal(Nothing, Nothing); });
  add("PlayTestSurvey", "Play test: survey", [] { return Home::PlayTestOfferSurveyModal(Nothing); });
  add("SaveAccountIncentive", "Save your progress", Account::SaveAccountIncentive);
  add("AccountSaved", "Progress saved", AccountSaved);
  add("SaveIncentiveData", "Edit when to ask to save", DebugSaveIncentiveEditDataModal);
  panel.AddButton("AsyncModal", "Awaited dialog", [&panel] { AsyncModalTest(panel).Detach(); });
}

}

LegacyModalSceneData DebugModal() {
  return Panel("DebugModal", "Alerts and dialogs", [](DebugPanel& panel) {
    AddAlerts(panel);
    AddDialogs(panel);
  });
}

}
