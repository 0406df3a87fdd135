/*
 * Shows the invitation to the group and, if the player accepts, opens the page, claims the badge
 * and shows it. TryToShowFacebookGroup checks the config and the player's flags before it pushes
 * the dialog on the opener. Declining and a successful join both report to analytics with the
 * origin and then close; joining goes on to push the badge dialog on the same opener.
 */
#include "mirel/widgets/missions/FacebookGroupModal.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/CollectBadgeModal.h"
#include "mirel/widgets/pages/Pages.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Missions {

using Analytics::MirelAnalyticsService, Tutorial::GameFlagsService;

static const auto& GroupConfig(IGenericSceneManager& screen) {
  return screen.GetService<Config::ConfigService>().Config().Global.ModalGrupoFacebook;
}

void FacebookGroupModalController::Init(IGenericSceneManager& opener, std::string origin) {
  // The dialog keeps a plain pointer, so the opener must outlive it and still exist when the badge
  // dialog is pushed.
  opener_ = &opener;
  origin_ = std::move(origin);
  JoinButton->SetSingleClick([this] { Run(Join()); });
  CloseButton->SetSingleClick([this] { Decline(); });
}

void FacebookGroupModalController::Decline() {
  Scene->GetService<MirelAnalyticsService>().modal_facebook_group_appeared(/*accepted=*/false, origin_);
  Scene->GetService<GameFlagsService>().ShowFacebookGroupModal();
  Close();
}

Task<> FacebookGroupModalController::Join() {
  // A false result from the page leaves the dialog open, with nothing claimed or reported.
  if (!co_await Pages::Read(Scene->GetApplication(), GroupConfig(*opener_).UrlDoGrupo) || Gone()) co_return;
  auto& flags = Scene->GetService<GameFlagsService>();
  auto join = [&flags] { return flags.AcceptFacebookGroupModal(); };
  auto won = co_await Loading::ShowLoading(Scene->GetApplication(), join, /*canCancel=*/true);
  // After a cancelled claim the dialog closes with no analytics event and without completing the
  // survey flag.
  if (won.Fail()) co_return Close();

  flags.CompleteFlag(Tutorial::FlagType::FeedbackSurvey);
  Scene->GetService<MirelAnalyticsService>().modal_facebook_group_appeared(/*accepted=*/true, origin_);
  // The lambda runs after this dialog has closed, so it holds the opener and the badge itself and
  // doesn't touch `this`.
  CloseThen([opener = opener_, badge = Badge::From(won.Data)] {
    opener->LegacyPushOverlay(BadgeCollectMission(badge, /*continueAction=*/{}));
  });
}

const Template<FacebookGroupModalController> FacebookGroupTemplate = [](Builder& ui) -> auto& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<FacebookGroupModalController>();
  panel.Row({.Stretch = false}).Icon("badge-friends", 120);
  panel.Text("heading", TextKey::card_facebook_info_title);
  Dialogs::DialogMessage(panel, TextKey::modal_facebook_body);
  ButtonFace join{.Text = TextKey::no_ads_facebook_button, .Icon = "person-add", .Grow = 1};
  dialog.JoinButton = Clickable("Join", Dialogs::DialogButtons(panel).Button("Primary", join), {Key::Enter});
  dialog.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

bool TryToShowFacebookGroup(IGenericSceneManager& screen, std::string origin) {
  if (!GroupConfig(screen).Enabled || !screen.GetService<GameFlagsService>().CanShowFacebookGroupModal()) return false;

  // origin is copied, as the set-up may run after this function has returned; screen is only
  // referenced.
  auto setUp = [&screen, origin](FacebookGroupModalController& dialog) { dialog.Init(screen, origin); };
  screen.LegacyPushOverlay(LegacyModalSceneData("JoinCommunityFacebookModal", FacebookGroupTemplate, setUp));
  return true;
}

}
