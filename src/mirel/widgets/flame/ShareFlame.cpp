/*
 * Shares the player's streak while a loading cover hides the screen.
 */
#include "mirel/widgets/flame/ShareFlame.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/share/ShareService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Flame {

Task<> ShareFlame(IGenericSceneManager* screen, int streak, Analytics::ShareOrigin origin) {
  auto& shares = screen->GetService<Share::ShareService>();
  auto& analytics = screen->GetService<Analytics::MirelAnalyticsService>();
  // One day has a text of its own without a number to fill in; a streak of 7 puts 7 into the
  // general text.
  auto message = streak == 1 ? Words(TextKey::share_flame_one_day) : Filled(TextKey::share_flame, streak);

  auto loading = co_await Loading::Cover(screen->GetApplication());
  // The click is recorded by the callback, so it counts only if the share service calls it.
  co_await shares.ShareProfileFlame(message, [&analytics, origin] { analytics.share_button_click(origin); });
  loading->Hide();
}

}
