/*
 * Describes the social tab in its two variants and works out when it is offered, locked or marked.
 * The tab entries hold functions instead of results, so the answers come from the services and
 * configuration at the time of the call. The layout type chooses the variant, and no layout offers
 * both.
 */
#include "mirel/screens/social/SocialTab.h"

#include "mirel/screens/social/SocialTabPageController.h"
#include "mirel/services/ads/Placements.h"
#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Social {

namespace {

using Tabs::TabMark;
using Wire::SocialLayoutType;

const Wire::ConfigModel& ConfigOf(IGenericSceneManager& screen) {
  return screen.GetService<Config::ConfigService>().Config();
}

bool HasUnlockLevel(IGenericSceneManager& screen) {
  int level = screen.GetService<Levels::PlayerLevelService>().CurrentPlayerLevel()->Level;
  return level >= ConfigOf(screen).Global.ModalSocial.LevelToShow;
}

// A player who has a profile keeps access whatever the level. If LevelToShow is 10, a player at
// level 9 without a profile is locked out, and one with a profile isn't.
bool IsLocked(IGenericSceneManager& screen) {
  return !screen.GetService<ProfileService>().MyProfile() && !HasUnlockLevel(screen);
}

TabMark MarkOf(IGenericSceneManager& screen) {
  auto& profiles = screen.GetService<ProfileService>();
  bool invites = ConfigOf(screen).Global.ModalSocial.Enabled && HasUnlockLevel(screen);
  // The invitation to create a profile takes precedence over news, so a full piggy bank doesn't
  // show until the profile exists.
  if (invites && !profiles.HasCreatedProfile()) return TabMark::Dot;
  bool hasNews = screen.GetService<Coins::PiggyBankService>().IsFull() || profiles.HasNewFollowers();
  return hasNews ? TabMark::News : TabMark::None;
}

// Any layout apart from these two counts as one with friends, including a type added later.
bool OffersFriends(IGenericSceneManager& screen) {
  auto layout = ConfigOf(screen).Social.LayoutType;
  return layout != SocialLayoutType::WithoutSocial && layout != SocialLayoutType::ProfileOnly;
}

bool OffersProfileOnly(IGenericSceneManager& screen) {
  return ConfigOf(screen).Social.LayoutType == SocialLayoutType::ProfileOnly;
}

}

Tabs::Tab SocialTab() {
  return {.Select = Tabs::TabSelect::Social,
          .Name = "SocialTab",
          .Icon = "people",
          .Title = TextKey::tab_friends,
          .Page = SocialTabPageTemplate,
          .Banner = Ads::MirelBannerType::Social,
          .Mark = MarkOf,
          .IsLocked = IsLocked,
          .LockedPage = SocialLockedTabPageTemplate,
          .IsOffered = OffersFriends};
}

// Copies the full tab and changes the icon, title and condition. The page, lock and marks stay
// shared, so a change to them in SocialTab applies here too.
Tabs::Tab ProfileOnlyTab() {
  auto tab = SocialTab();
  tab.Icon = "person";
  tab.Title = TextKey::tab_profile;
  tab.IsOffered = OffersProfileOnly;
  return tab;
}

}
