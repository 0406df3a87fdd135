/*
 * Runs the card that invites the player to the group: a click reads the page, claims the badge and
 * shows it, and once that has succeeded later clicks just open the page. Init must run before any
 * click, since it stores the screen that the other methods use. The signals tell listeners how far
 * joining has come.
 */
#include "mirel/widgets/missions/GroupCardController.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/CollectBadgeModal.h"
#include "mirel/widgets/pages/Pages.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Missions {

void GroupCardController::Init(IGenericSceneManager& screen) {
  screen_ = &screen;
  Button->SetClick([this] { OnClicked(); });
  if (screen.GetService<Tutorial::GameFlagsService>().CheckFlagCompleted(Tutorial::FlagType::FacebookModalV2))
    ShowJoined();
}

void GroupCardController::ShowJoined() {
  joined_ = true;
  Reward->SetActive(false);
}

void GroupCardController::OnClicked() {
  if (joined_) return Pages::Show(screen_->GetApplication(), GroupPage());
  // joining_ starts as a finished task, so the first click passes; clicks during a running Join
  // are ignored.
  if (joining_.Done()) joining_ = Join();
}

// The loading overlay stays until the answer, so that the badge can't appear in front of another dialog.
Task<> GroupCardController::Join() {
  if (!co_await Pages::Read(screen_->GetApplication(), GroupPage()) || Gone()) co_return;
  Joining.Emit();
  auto& flags = screen_->GetService<Tutorial::GameFlagsService>();
  auto join = [&] { return flags.AcceptFacebookGroupModal(); };
  auto badge = co_await Loading::ShowLoading(screen_->GetApplication(), join, /*canCancel=*/true);
  // After a failure joined_ stays false, so the next click starts over, although Joining was
  // already emitted.
  if (badge.Fail() || Gone()) co_return;

  ShowJoined();
  Joined.Emit();
  screen_->LegacyPushOverlay(BadgeCollectMission(Badge::From(badge.Data), [this] { BadgeCollected.Emit(); }));
}

const std::string& GroupCardController::GroupPage() const {
  return screen_->GetService<Config::ConfigService>().Config().Global.ModalGrupoFacebook.UrlDoGrupo;
}

}
