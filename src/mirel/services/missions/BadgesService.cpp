/*
 * Keeps the list of the player's badges. RequestBadges rebuilds it from the server, AddToBadges
 * appends to it between requests, and both then emit OnBadgesUpdated.
 */
#include "mirel/services/missions/BadgesService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/flags/CompletedFlags.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Missions {

Task<ServiceResponse<>> BadgesService::RequestBadges() {
  auto answer = co_await Api().Post<Wire::PlayerBadgeListModel>(Wire::MirelApiEndpoint.GetBadges);
  // Returning before the clear keeps the earlier list when a request fails.
  if (answer.Fail()) co_return answer;

  Badges.clear();
  for (const auto& owned : answer.Record->Badges) Badges.push_back(Badge::From(owned));
  requestedBadgesOnce_ = true;
  OnBadgesUpdated.Emit();
  co_return answer;
}

void BadgesService::AddToBadges(Badge badge) {
  // The check by id comes before the analytics call, so a badge that is passed in twice is
  // reported once.
  if (std::ranges::count(Badges, badge.Id, &Badge::Id)) return;
  if (badge.AquisitionDate == DateTime::MinValue) badge.AquisitionDate = WallClock::UtcNow();

  GetService<Analytics::MirelAnalyticsService>().badge_received(badge.Reported());
  Badges.push_back(std::move(badge));
  OnBadgesUpdated.Emit();
}

bool BadgesService::ShouldShowTutorial() const {
  return GetService<Tutorial::CompletedFlags>().CheckFlagNotCompleted(Tutorial::FlagType::BadgesTutorial);
}

}
