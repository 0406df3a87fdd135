/*
 * Reports progress towards goals and stars, the flame, levels, missions and collectibles. Most of
 * the work is choosing the words and keys that an event carries before it goes to Track. Reaching
 * certain totals sends a further event with attribution, and the first star also logs a purchase
 * with Facebook. Recovering the flame sends several events from one call.
 */
#include "mirel/services/analytics/EventWords.h"
#include "mirel/services/analytics/FirstStarValue.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/signin/FacebookService.h"
#include "mirel/services/values/MemberName.h"
#include "mirel/services/values/PlayerFacts.h"
#include "pelto/analytics/AnalyticsEvent.h"
#include "platform/object/Guarded.h"
#include "platform/text/Culture.h"
#include "wire/Flame.h"

namespace Mirel::Analytics {

using Wire::FlameState;

namespace {

// Totals of checks that send an event of their own. A total of 5 sends check_5, while 4 or 16
// sends nothing extra.
constexpr int GoalMilestones[] = {1, 2, 3, 5, 10, 15};
// Unlike the goals, a total of 2 is not a milestone here.
constexpr int StarMilestones[] = {1, 3, 5, 10, 15};

// Describes how the flame changed. The end states Unknown and Apagada are tested first, so they
// give "apagou" whatever the start was. The other cases compare the enum values, so the order in
// which FlameState declares its members decides between "aumentou" and "diminuiu".
std::string_view StreakStage(FlameState starting, FlameState finishing) {
  if (finishing == FlameState::Unknown || finishing == FlameState::Apagada) return "apagou";
  if (finishing > starting) return "aumentou";
  if (finishing < starting) return "diminuiu";
  return "manteve";
}

}

void MirelAnalyticsService::DailyGoal(DateTime day, int checks) {
  Track("dailygoal", {{"puzzle_date", ToEventDate(day)}});
  // The count is 1 for a milestone and 0 otherwise, so it serves as the condition. The event name
  // is made from the total, as in check_10 for 10.
  if (std::ranges::count(GoalMilestones, checks)) TrackWithAttribution(fmt::format("check_{}", checks), {});
}

void MirelAnalyticsService::DailyStar(DateTime day, int stars, int puzzlesForStar) {
  Track("dailystar", {{"puzzle_date", ToEventDate(day)}, {"value_dailystar", puzzlesForStar}});
  if (std::ranges::count(StarMilestones, stars)) TrackWithAttribution(fmt::format("star_{}", stars), {});
  // Comes on top of the star_1 event from the line above, which goes through Track's path and not
  // to FacebookService.
  if (stars == 1) facebook_purchasing_star_1("star_1", "USD");
}

void MirelAnalyticsService::PurpleStar(DateTime day) { Track("purplestar", {{"puzzle_date", ToEventDate(day)}}); }

void MirelAnalyticsService::facebook_purchasing_star_1(Text eventName, Text currency) {
  Guarded("The value of the first star is not reported", [&] {
    // The value depends on the type of device and the country. If the country is unknown, or
    // FirstStarValue has no value for the pair, no purchase is logged. The return leaves only the
    // lambda.
    const auto& country = GetService<Locale::LocaleService>().Locale().Country;
    if (!country) return;
    if (auto value = FirstStarValue(Device().TypeId, country->Code))
      GetService<Account::FacebookService>().LogPurchaseEvent(eventName, *value, currency);
  });
}

void MirelAnalyticsService::streak_home_click(int streak) { Track("streak_home_click", {{"streak_number", streak}}); }

// The level describes the finishing state alone. The starting state shows only in the stage, so a
// flame with equal states is sent with "manteve".
void MirelAnalyticsService::modal_streak_appeared(int streak, FlameState starting, FlameState finishing) {
  Track("modal_streak_appeared", {{"streak_number", streak},
                                  {"streak_level", ToEventName(finishing)},
                                  {"streak_stage", StreakStage(starting, finishing)}});
}

void MirelAnalyticsService::RecoverFlame(bool triedToReject, CostType cost, int coinsSpent, int daysOut) {
  // The suffix tells whether the player first tried to reject the offer. The same text is the
  // origin of the spent coins below, which links the two events.
  Text powerUp = triedToReject ? "recover_flame_2" : "recover_flame_1";
  // Uses the same six keys as powerup_used in PuzzleEvents.cpp. No puzzle is involved here, so the
  // ids are empty Guids and the mode and type are empty text.
  Track("powerup_used", {{"powerup_type", powerUp},
                         {"puzzle_id", Guid::Empty},
                         {"cifra_id", Guid::Empty},
                         {"game_mode", ""},
                         {"game_type", ""},
                         {"powerup_cost", ToEventName(cost)}});
  // Other cost types take no coins, so nothing is reported as spent for them.
  if (cost == CostType::Coins) TrackCoinsSpent(powerUp, coinsSpent);
  TrackFlameRecovery(/*recovered=*/true, daysOut);
}

void MirelAnalyticsService::RecoverFlameRejected() {
  TrackFlameRecovery(/*recovered=*/false, GetService<PlayerFacts>().DaysWithoutFlame());
}

void MirelAnalyticsService::TrackFlameRecovery(bool recovered, int daysOut) {
  Track("modal_recover_flame_done", {{"recover_flame", recovered}, {"flame_off", daysOut}});
}

void MirelAnalyticsService::player_level_up(int level) {
  // The keys match those of player_level_up_puzzle_complete, so the event has one shape with or
  // without a puzzle.
  TrackWithAttribution("player_level_up", {{"progress_level", level}, {"game_mode", ""}, {"game_type", ""}});
}

void MirelAnalyticsService::player_level_up_puzzle_complete(int level, const BasePuzzle& puzzle) {
  TrackWithAttribution(
      "player_level_up",
      {{"progress_level", level}, {"game_mode", GetGameMode(puzzle)}, {"game_type", ToGameTypeName(puzzle)}});
}

void MirelAnalyticsService::overlay_xp_received(int level, bool doubled) {
  Track("overlay_xp_received", {{"progress_level", level}, {"double_exp", doubled}});
}

void MirelAnalyticsService::XpEarnedDaily(int xp, bool freshInstall, DateTime day) {
  // The invariant culture keeps the date's form independent of the player's language. The key is
  // "data" here, not "puzzle_date" as in the daily events.
  Track(
      "xp_earned_daily",
      {{"xp_earned", xp}, {"fresh_install", freshInstall}, {"data", day.ToString("yyyy-MM-dd", Culture::Invariant())}});
}

void MirelAnalyticsService::tab_missions(TabPageIdentifier origin, TabPageIdentifier subtab) {
  Track("tab_missions", {{"origin_tab", MemberName(origin)}, {"subtab", MemberName(subtab)}});
}

void MirelAnalyticsService::tab_collectibles(TabPageIdentifier origin, TabPageIdentifier subtab) {
  Track("tab_collectibles", {{"origin_tab", MemberName(origin)}, {"subtab", MemberName(subtab)}});
}

void MirelAnalyticsService::card_missions_clicked() { Track("card_missions_clicked"); }
void MirelAnalyticsService::collectibles_card_clicked() { Track("collectibles_card_clicked"); }

void MirelAnalyticsService::MissionsTabCardClicked(Text cardId) {
  Track("missions_tab_card_clicked", {{"card_id", cardId}});
}

void MirelAnalyticsService::claim_all_received(int badgeCount, bool doubled) {
  Track("claim_all_received", {{"achievement_count", badgeCount}, {"double_prize", doubled}});
}

void MirelAnalyticsService::badge_received(const ReportedBadge& badge) {
  Track("badge_received",
        {{"badge_type", MemberName(badge.Type)}, {"badge_id", badge.Id}, {"badge_idenfitier", badge.InternalName}});
}

void MirelAnalyticsService::seasonal_mission_start(Guid missionId, const ReportedBadge& reward) {
  // The badge values describe the reward, while mission_id identifies the mission itself.
  Track("seasonal_mission_start", {{"mission_id", missionId},
                                   {"badge_type", MemberName(reward.Type)},
                                   {"badge_id", reward.Id},
                                   {"badge_idenfitier", reward.InternalName}});
}

void MirelAnalyticsService::collectible_received_badge(Text collectibleId, Missions::CollectableOrigin origin,
                                                       Missions::BadgeType type) {
  // The type is fixed to "badge" for this function, and the kind of badge goes into
  // collectible_mode.
  Track("collectible_received", {{"collectible_id", collectibleId},
                                 {"collectible_type", "badge"},
                                 {"collectible_origin", ToEventName(origin)},
                                 {"collectible_mode", MemberName(type)}});
}

}
