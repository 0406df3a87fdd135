/*
 * Runs the start of the game and shows its progress. When the screen has appeared, it runs three
 * boot phases in order, with the consent questions between the second and the third. The boot
 * reports back through the listener methods, which move the progress bar, offer a retry after an
 * error or show the fatal alert. When the boot has finished, the session starts and the tab scene
 * replaces this one.
 */
#include "mirel/screens/launch/LaunchScene.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/ConsentService.h"
#include "mirel/services/session/ApplicationService.h"
#include "mirel/services/session/SessionService.h"
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "mirel/widgets/alerts/FatalErrorAlert.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/routes/ConsentSceneData.h"
#include "mirel/widgets/routes/TabSceneData.h"
#include "pelto/alert/AlertManager.h"
#include "pelto/scene/SceneManager.h"
#include "platform/log/Log.h"
#include "platform/motion/Animate.h"

namespace Mirel::Launch {

Task<> LaunchScene::DidAppear() {
  Parts.Fade->Enter().Detach();
  Parts.Version->SetText(GetService<ApplicationService>().GetVersionAndBuildNumber());
  // The boot is started but not awaited, so the appearance of the screen is complete while the
  // phases still run.
  Run(StartBoot());
  return Ready();
}

// An exception between two steps of the boot also ends in the alert for fatal errors.
Task<> LaunchScene::StartBoot() {
  try {
    co_await RunPhases();
  } catch (...) {
    // Once the screen is gone, there is no place for an alert, so the exception goes on to whoever
    // runs this task.
    if (Gone()) throw;
    Log::Exception(std::current_exception(), "The start failed between its steps");
    ShowFatalError("LaunchScene.StartBoot", std::current_exception());
  }
}

Task<> LaunchScene::RunPhases() {
  auto& boot = SceneData().Boot;
  GetService<Analytics::MirelAnalyticsService>().loading_begin();
  Parts.ProgressBar->SetProgress(0);
  Log::Info("Starting launch boot");
  co_await boot.Start(BootState::Launch, *this);
  // The logo waits for the launch phase, because its line can be written only when the language is
  // known.
  Parts.Logo->Init();
  Log::Info("Starting pre consent boot");
  co_await boot.Start(BootState::PreConsent, *this);
  co_await ShowConsentIfNecessary();
  Log::Info("Starting pos consent boot");
  co_await boot.Start(BootState::PosConsent, *this);
}

Task<> LaunchScene::ShowConsentIfNecessary() {
  if (!GetService<Consent::ConsentService>().ShouldShow()) co_return;
  // The screen fades out completely before the overlay is pushed, and the boot stays paused until
  // the player has left the overlay.
  co_await Parts.All->Exit();
  auto consent = co_await GetManager<SceneManager>().PushOverlay(ConsentSceneData(), /*withVisibleOverlay=*/false);
  co_await consent->WaitForExit();
  // This fade is not awaited, so the next phase starts while the screen comes back.
  Parts.All->Enter().Detach();
}

void LaunchScene::DebugUpdateBootableInfo(const BootObject& step) {
  SetTextOrHide(*Parts.DebugBootableName, "Booting " + step.NameAndMethod());
}

Task<> LaunchScene::OnBootableCompleted(const BootObject& step, BootState, bool success, int bootProgress) {
  if (success) {
    Log::Info("Bootable Completed: {}, Progress {}%", step.NameAndMethod(), bootProgress);
    ShowPlayerId();
  }
  // The bar also moves after a step without success. The log entry and the player's id are for
  // successful steps.
  Parts.ProgressBar->SetProgress(bootProgress);
  return Ready();
}

void LaunchScene::ShowPlayerId() {
  auto& players = GetService<Account::PlayerService>();
  // The order of the two tests matters. If the flag were set first, a call before the player
  // exists would use it up, and the id would never appear.
  if (!players.HasPlayer() || std::exchange(playerIdShown_, true)) return;
  Parts.PlayerId->SetText(players.Player().Id.ToString());
}

void LaunchScene::OnBootFinished(const std::vector<const BootObject*>&, TimeSpan elapsed) {
  auto& analytics = GetService<Analytics::MirelAnalyticsService>();
  // The seconds are cut, not rounded: 7.9 is reported as 7. The event must precede the forced
  // sending below to be part of it.
  analytics.loading_end(int(elapsed.TotalSeconds()), GetService<Consent::ConsentService>().ShouldShow());
  Parts.ProgressBar->SetProgress(100);
  GetService<SessionService>().Start();
  analytics.ForceSendAnalytics();
  GetManager<SceneManager>().Replace(TabSceneData());
}

// This fade is faster than others, because the player has already waited for the start.
Task<> LaunchScene::WillDisappear() { co_await Animate(*Parts.All).Alpha(0, 0.15f); }

// The boot waits for the returned task, which stays open until the alert runs the action. So the
// retry starts when the player asks for it.
Task<> LaunchScene::OnBootError(const ServiceResponse<>& response, BootState) {
  Completion<> retry;
  Alerts::ShowNotCancelableError(*Application, response, [retry]() mutable { retry.Complete(); }, /*onBoot=*/true);
  return retry.Wait();
}

void LaunchScene::OnBootFatalError(const BootObject& step, std::exception_ptr error) {
  ShowFatalError(step.NameAndMethod(), error);
}

void LaunchScene::ShowFatalError(const std::string& where, std::exception_ptr error) {
  GetManager<AlertManager>().Create<Alerts::FatalErrorAlert>().Setup(where, error);
}

}
