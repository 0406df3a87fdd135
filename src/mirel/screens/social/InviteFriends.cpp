#include "mirel/screens/social/InviteFriends.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/share/ShareService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Social {

Task<> InviteFriends(IGenericSceneManager* screen) {
  Ref application = screen->GetApplication();
  auto& profiles = screen->GetService<ProfileService>();
  auto& shares = screen->GetService<Share::ShareService>();
  auto& analytics = screen->GetService<Analytics::MirelAnalyticsService>();

  auto fetch = [&] { return profiles.GetMyProfile(); };
  if (!profiles.MyProfile()) (void)co_await Loading::ShowLoading(application, fetch, /*canCancel=*/true);
  if (!profiles.MyProfile()) co_return;

  auto name = profiles.MyProfile()->Username;
  auto message =
      Filled(TextKey::share_invite_friends_title, name) + "\n" + Filled(TextKey::share_invite_friends_text, name);
  auto loading = co_await Loading::Cover(application);
  co_await shares.ShareInviteFriends(
      message, [&analytics] { analytics.share_button_click(Analytics::ShareOrigin::InviteFriends); });
  loading->Hide();
}

}
