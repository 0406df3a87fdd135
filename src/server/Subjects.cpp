/*
 * Ties the server's subjects together. RegisterSubjects hands the registry to one subject after
 * another, and Announce passes a player's deed on to the subjects that react to it, so that the
 * announcing subject needn't know them.
 */
#include "server/Subjects.h"

#include "server/account/Account.h"
#include "server/analytics/Analytics.h"
#include "server/badges/Badges.h"
#include "server/calendar/Calendar.h"
#include "server/coins/Coins.h"
#include "server/config/Config.h"
#include "server/feedback/Feedback.h"
#include "server/flame/Flame.h"
#include "server/games/consensus/Survey.h"
#include "server/levels/Levels.h"
#include "server/locale/Locale.h"
#include "server/missions/Missions.h"
#include "server/news/News.h"
#include "server/playtest/PlayTest.h"
#include "server/prizes/Prizes.h"
#include "server/promo/PromoCodes.h"
#include "server/puzzles/Puzzles.h"
#include "server/social/Feed.h"
#include "server/social/Social.h"

namespace Server {

void RegisterSubjects(Registry& registry) {
  RegisterAccount(registry);
  RegisterAnalytics(registry);
  RegisterBadges(registry);
  RegisterCalendar(registry);
  RegisterCoins(registry);
  RegisterConfig(registry);
  RegisterFeedback(registry);
  RegisterFlame(registry);
  RegisterLevels(registry);
  RegisterLocale(registry);
  RegisterMissions(registry);
  RegisterNews(registry);
  RegisterPlayTest(registry);
  RegisterPrizes(registry);
  RegisterPromoCodes(registry);
  RegisterPuzzles(registry);
  RegisterSocial(registry);
  Consensus::RegisterSurvey(registry);
}

// Calls the listeners in the order of the array, PostDeed before AdvanceMissions, and returns when
// both are done. If the first throws, the second isn't called. A new listener needs the same three
// parameters and a place in the array.
void Announce(const Call& call, const Player& player, const Deed& deed) {
  static constexpr std::array listeners{PostDeed, AdvanceMissions};
  for (auto listener : listeners) listener(call, player, deed);
}

}
