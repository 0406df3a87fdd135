/*
 * Turns puzzles and enum values into the texts that analytics events carry. Words for games and
 * for most power-ups come from the tables of game facts and coin sinks, the others are written out
 * here. The overloads differ in how they treat a value without a word: some throw, which stops the
 * event, and others give an empty text that is sent as it is.
 */
#include "mirel/services/analytics/EventWords.h"

#include "mirel/services/values/CoinsSinkConfig.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/services/values/MemberName.h"
#include "platform/text/Culture.h"
#include "wire/Flame.h"
#include "wire/Social.h"

namespace Mirel::Analytics {

namespace {

// Marked as never returning, so that functions may end with it and need no return value. The
// out_of_range thrown for power-ups derives from logic_error, so one handler can catch both.
[[noreturn]] void Refuse(auto value) { throw std::logic_error(MemberName(value) + " é inválido"); }

}

std::string GetPuzzleTypeName(PuzzleType type) {
  auto* game = FindFacts(type);
  return std::string(game ? game->EventName : "");
}

// The play test is checked first, so a hard puzzle in a play test would be "sudoku_playtest" and
// not "sudoku_hard".
std::string GetGameMode(const BasePuzzle& puzzle) {
  auto name = GetPuzzleTypeName(puzzle.Type());
  if (puzzle.IsPlayTest()) return name + "_playtest";
  if (puzzle.IsDailyHard()) return name + "_hard";
  return name;
}

// The order differs from GetGameMode: a puzzle both hard and in a play test would be "hard_mode"
// here. "unlimited" is what remains when no check applies.
std::string ToGameTypeName(const BasePuzzle& puzzle) {
  if (puzzle.IsDailyRegular()) return "daily";
  if (puzzle.IsDailyHard()) return "hard_mode";
  if (puzzle.IsPlayTest()) return "playtest";
  return "unlimited";
}

// The "O" format with the invariant culture gives the same text whatever the player's language is.
std::string ToEventDate(DateTime date) { return date.ToString("O", Culture::Invariant()); }

std::string_view ToEventName(PowerUpAnalyticType type) {
  // These two have their words here and skip the search among the coin sinks.
  if (type == PowerUpAnalyticType::AutoCheck) return "autocheck";
  if (type == PowerUpAnalyticType::SeeWrong) return "see_wrong";

  auto sinks = Coins::AllCoinsSinks();
  auto sink = std::ranges::find(sinks, type, &Coins::CoinsSinkConfig::PowerUp);
  // A sink with a blank word counts as having none, so the call throws instead of reporting an
  // empty name.
  if (sink != sinks.end() && !sink->EventName.empty()) return sink->EventName;
  throw std::out_of_range("invalid powerup_used powerUpType param: " + MemberName(type));
}

std::string_view ToEventName(OnboardingType type) {
  // Some words differ from the enumerator, as with Daily, which is "initial_onboarding". A new
  // type is refused until it gets a case here.
  switch (type) {
    using enum OnboardingType;
    case SocialFeed: return "social_feed";
    case SocialProfile: return "social_profile";
    case SocialFriends: return "social_friends";
    case OnboardingVideoClicked: return "onboarding_video_clicked";
    case Favorites: return "favorites";
    case GoalCustomization: return "goal_customization";
    case Daily: return "initial_onboarding";
    case Calendar: return "calendar";
    case Goals1: return "goals_1";
    case HardModeHome1: return "hardmode_home_1";
    case HardModeHome2: return "hardmode_home_2";
    case HardModePuzzleComplete: return "hardmode_puzzleComplete";
    case Goals2: return "goals_2";
    case Streak: return "streak";
    default: Refuse(type);
  }
}

std::string_view ToEventName(CostType cost) {
  // There is no default, so a compiler can warn about an enumerator without a case. Refuse is
  // reached only by a number outside those listed.
  switch (cost) {
    case CostType::Rwd: return "rwd";
    case CostType::Coins: return "coins";
    case CostType::Free: return "free";
    case CostType::PlayTest: return "playtest";
  }
  Refuse(cost);
}

std::string_view ToEventName(MoreMistakesModalButton button) {
  switch (button) {
    using enum MoreMistakesModalButton;
    case Confirm: return "continuar";
    case Decline: return "giveUp";
    case CloseModal: return "fechou";
  }
  Refuse(button);
}

std::string_view ToEventName(FollowOrigin origin) {
  switch (origin) {
    using enum FollowOrigin;
    case Feed: return "feed";
    case Pesquisa: return "search";
    case Sugestao: return "sugestion";
    case FollowersModal: return "followers_modal";
    case AppInvite: return "app_invite";
  }
  Refuse(origin);
}

std::string_view ToEventName(Wire::FeedMessageActionType type) {
  // Only these five kinds of message have a word; a caller must not pass another one, or it gets
  // an exception.
  switch (type) {
    using enum Wire::FeedMessageActionType;
    case LevelUp: return "level_up";
    case ConquistaBadge: return "badge";
    case MetaDiaria: return "daily_goal";
    case EstrelaDiaria: return "daily_star";
    case MarcoChama: return "flame";
    default: Refuse(type);
  }
}

std::string_view ToEventName(Wire::FlameState state) {
  switch (state) {
    using enum Wire::FlameState;
    // An unknown flame is reported like one that is out. The empty text at the end is left for
    // numbers outside the enum.
    case Unknown:
    case Apagada: return "apagada";
    case Fraca: return "fraca";
    case Media: return "media";
    case Forte: return "forte";
  }
  return "";
}

// PiggyBank has no case and gives an empty text; currency_received leaves that source out before
// it asks for a word.
std::string_view ToEventName(Wire::ReceivableSourceId source) {
  switch (source) {
    using enum Wire::ReceivableSourceId;
    case PromoCode: return "promoCode";
    case LevelUp: return "levelUp";
    case Mission: return "achievement";
    case OldPlayerLevelUp: return "oldPlayerLevelUp";
    case FriendInvite: return "playerInvite";
    default: return "";
  }
}

std::string_view ToEventName(Missions::CollectableOrigin origin) {
  // The same word as for the source Mission above, so reports can't tell the two apart by it.
  return origin == Missions::CollectableOrigin::FixedMission ? "achievement" : "";
}

}
