/*
 * Declares the functions through which the game reports what players do, along with small structs
 * that bundle the values of larger events. An event function turns its arguments into an event
 * name and a list of parameters. It passes them to Track or, if AppsFlyer should get the event
 * too, to TrackWithAttribution, and both end in Deliver. The functions are spread over several
 * source files by topic but share these private helpers.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/values/EventValues.h"
#include "mirel/services/values/OriginScreen.h"
#include "mirel/services/values/TabPageIdentifier.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/time/DateTime.h"
#include "wire/puzzle/PuzzleType.h"

namespace Pelto {
// Only declared here, which is enough to name the Parameters type. A file that fills such a list
// needs the full definition.
struct AnalyticsParameter;
}
namespace Wire {
// An enum class declared without an underlying type uses int. The full definitions of these enums
// must therefore keep int too, or they clash with the declarations here.
enum class FeedMessageActionType;
enum class FlameState;
enum class NewsTag;
enum class PrizeType;
enum class ReceivableSourceId;
}
namespace Mirel {
struct BasePuzzle;
}
namespace Mirel::Account {
enum class SocialLoginStatus;
enum class SocialLoginType;
}
namespace Mirel::Coins {
enum class CoinsSinkType;
}
namespace Mirel::Missions {
enum class BadgeType;
enum class CollectableOrigin;
}

namespace Mirel::Analytics {

// How a game ended, as told by the caller of puzzle_complete. Victory and GaveUp are not sent
// separately but merged into one number, in which Victory takes precedence.
struct PuzzleOutcome {
  TimeSpan TimeSpent;
  // Sent as the lang of puzzle_complete, whereas gameplay_open takes the language from the puzzle
  // itself.
  std::string Language;
  int PowerUpsUsed = 0;
  bool Victory = false;
  int PuzzlesCompleted = 0;  // all completed puzzles of this game
  int SudokuMistakes = 0;
  int PermutoBonusClicked = 0;
  bool GaveUp = false;
};

// Describes the crossword when the player switches between across and down.
struct CrosswordBoard {
  Guid CifraId;
  int Width = 0, Height = 0;
  int Difficulty = 0;
  Guid GridId;
};

// Serves badge_received for the badge itself and seasonal_mission_start for the mission's reward,
// so both events describe a badge with the same three values.
struct ReportedBadge {
  Missions::BadgeType Type{};
  Guid Id;
  std::string InternalName;
};

// Tells which account was kept after a successful login. A failed login has no such choice, so
// social_login_fail sends fixed values under the same keys.
struct ChosenAccount {
  bool ConflictHappened = false;
  // Reported by name even when ConflictHappened is false. If the caller leaves it unset, it is the
  // enum's zero value.
  ConflictAccountResult Choice{};
  Guid Id, ServerAccountId;
};

// Each event has a function with the event's name. Each section below names the file with its functions.
class MirelAnalyticsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
  using Text = std::string_view;

  // The boot calls this once the player is known. It delivers the events that were reported before.
  void SetUserIdAndInitAppsflyer();
  void ForceSendAnalytics();
  void DebugAddMultipleEventsToSend();  // does nothing in production

  // ---- SessionEvents.cpp: start, consent, errors, signing in

  void player_created();
  void player_recovered();
  void loading_begin();
  void loading_end(int seconds, bool consentShown, Text bootablesTime = "");
  // Needs today's entry in the calendar's current month. Without it the event is dropped and an
  // error is logged.
  void SessionBegin();
  void app_to_foreground();
  void app_to_background();

  void modal_gdpr_appeared_clicked();
  void cmp_response(Text purposeConsents, Text purposeLegitimateInterests);
  void modal_pre_idfa_appeared();
  void modal_idfa_accepted();
  void modal_idfa_declined();

  // The flag isUserInternetIssue is the caller's own verdict. It is sent next to the connection
  // state that the response carries, and the two may differ.
  void modal_network_error_appeared(const ServiceResponse<>&, bool isUserInternetIssue, bool onBoot);
  void modal_fatal_error_appeared(Text bootObjectName, Text exception);

  void modal_social_login_incentive_appeared();
  void modal_social_login_incentive_declined();
  void social_login_connect_clicked(SocialConnectOrigin, Account::SocialLoginType);
  // Success and failure are both sent as social_login_result and are told apart by the status
  // parameter.
  void social_login_success(Account::SocialLoginType, SocialConnectOrigin, const ChosenAccount&);
  void social_login_fail(Account::SocialLoginType, SocialConnectOrigin, Account::SocialLoginStatus);
  void social_login_logout(Account::SocialLoginType);

  // ---- PuzzleEvents.cpp: playing

  void gameplay_open(const BasePuzzle&, Guid boardId = {});  // only crosswords have a board id
  // Also sends previous_puzzle if the puzzle's date lies before today.
  void puzzle_complete(const BasePuzzle&, const PuzzleOutcome&);
  void back_button_click(const BasePuzzle&, TimeSpan elapsed);
  void modal_give_up_accepted(const BasePuzzle&);
  void see_puzzle_click(const BasePuzzle&);
  void show_solution(const BasePuzzle&);
  void word_direction_button_click(const BasePuzzle&, const CrosswordBoard&);

  // Without a cifraId the empty Guid is sent, so the parameter is present either way.
  void powerup_used(PowerUpAnalyticType, const BasePuzzle&, CostType, Guid cifraId = {});
  void powerup_unable(PowerUpAnalyticType, const BasePuzzle&);
  void modal_more_chance_appeared(MoreMistakesModalButton, const BasePuzzle&, std::optional<CostType>);
  // Also sends modal_more_chance_appeared with the Decline button. A caller that reports this
  // itself would count the refusal twice.
  void modal_more_chance_declined(const BasePuzzle&);

  void gameplay_help(const BasePuzzle&, OriginScreen);
  void gameplay_help_closed(const BasePuzzle&, OriginScreen, Text step);  // "2/5"
  void onboarding_video_clicked(const BasePuzzle&, int puzzlesPlayed);

  void ReportContent(Wire::PuzzleType, Guid puzzleId, Text language, GameModeCategory, Text message);
  void consensus_survey_tooltip_appeared(Text language, Text country);
  void consensus_survey_tooltip_clicked(Text language, Text country);
  void consensus_survey_modal_answered(Text language, Text country);
  void modal_playtest_appeared(Text origin, Text originScreen, Wire::PuzzleType);
  void modal_playtest_clicked(Text origin, Text originScreen, Wire::PuzzleType);
  void modal_feedback_appeared(Text origin, Text originScreen, Text subject);
  void modal_feedback_answered(Text origin, Text originScreen, Text subject, Text playerAction);

  // ---- ProgressEvents.cpp: goals, flame, levels, missions

  // `checks` and `stars` are the player's totals. Some totals are milestones and also send an event of their own.
  void DailyGoal(DateTime day, int checks);
  void DailyStar(DateTime day, int stars, int puzzlesForStar);
  void PurpleStar(DateTime day);
  // Logs a purchase with Facebook instead of calling Track. DailyStar calls it when the total is
  // 1, so callers of DailyStar need not do so.
  void facebook_purchasing_star_1(Text eventName, Text currency);

  void streak_home_click(int streak);
  void modal_streak_appeared(int streak, Wire::FlameState starting, Wire::FlameState finishing);
  // Sends powerup_used, then the spent coins, then modal_recover_flame_done. The value of
  // coinsSpent is ignored unless the cost type is Coins.
  void RecoverFlame(bool triedToReject, CostType, int coinsSpent, int daysOut);
  // Takes no number of days, because it asks PlayerFacts for it.
  void RecoverFlameRejected();

  // Sends the same event as player_level_up_puzzle_complete, but with an empty game mode and type.
  // Call one of the two for a new level, or it is counted twice.
  void player_level_up(int level);
  void player_level_up_puzzle_complete(int level, const BasePuzzle&);
  void overlay_xp_received(int level, bool doubled);
  void XpEarnedDaily(int xp, bool freshInstall, DateTime day);

  void tab_missions(TabPageIdentifier origin, TabPageIdentifier subtab);
  void tab_collectibles(TabPageIdentifier origin, TabPageIdentifier subtab);
  void card_missions_clicked();
  void collectibles_card_clicked();
  void MissionsTabCardClicked(Text cardId);
  void claim_all_received(int badgeCount, bool doubled);
  void badge_received(const ReportedBadge&);
  void seasonal_mission_start(Guid missionId, const ReportedBadge& reward);
  void collectible_received_badge(Text collectibleId, Missions::CollectableOrigin, Missions::BadgeType);

  // ---- CoinEvents.cpp: coins, and what ads earn

  void currency_received(Text origin, int amount);
  void currency_received(Wire::ReceivableSourceId, int amount);
  void currency_received(Wire::PrizeType, int coinAmount, bool doubled);
  void currency_spent(Coins::CoinsSinkType, int amount, const BasePuzzle* = nullptr);
  void redeem_promo_code(Text code, Text result, Text codeType);
  void ConversionSchemaRevenue(int index);
  void ConversionSchemaOptimization(int index);

  // ---- SocialEvents.cpp: other players

  void tab_social_open(TabPageIdentifier origin, TabPageIdentifier subtab);
  void post_liked(DateTime, bool verified, Guid ownerId, Wire::FeedMessageActionType, int piggyBankCoins);
  void follow_friend(FollowOrigin, Guid followedId);
  void unfollow_friend(Guid followedId);
  void suggested_friend(Text names);  // separated by commas
  void modal_edit_profile_confirmed(bool nicknameEdited, bool avatarEdited);
  void modal_social_onboarding_clicked();
  void share_button_click(ShareOrigin);
  void modal_facebook_group_appeared(bool accepted, Text origin);  // "home" or "puzzle_complete"

  // ---- MenuEvents.cpp: home, settings, news

  void tab_home(TabPageIdentifier origin);
  void shop_open(TabPageIdentifier origin);
  void shop_try_again_click();
  void card_home_click(Wire::PuzzleType, DateTime day);
  void card_back_home();
  void daily_puzzle_click(Wire::PuzzleType, DateTime day);
  void calendar_open();
  void calendar_day_click(DateTime day, int puzzlesForStar);
  void onboarding_started(OnboardingType, Text originScreen);
  void onboarding_completed(OnboardingType, Text originScreen);

  void settings_open(OriginScreen, const BasePuzzle* = nullptr);
  void settings_sound_effects_on();
  void settings_sound_effects_off();
  void settings_dark_mode(bool on);
  void settings_high_contrast(bool on);
  void rotating_header_settings(bool on);
  void settings_push_notification();
  void settings_open_country();
  void settings_change_country(Text name);
  void settings_open_languague();
  void settings_change_language(Text name);
  void settings_faq_click();
  void settings_erase_data();
  void settings_confirm_erase_data();
  void settings_cancel_erase_data();
  void contact_us();
  void view_privacy_policy(DocumentsWebViewOrigin);
  void view_terms(DocumentsWebViewOrigin);

  void whatsnew_button_clicked();
  void whatsnew_card_clicked(Text cardName, Wire::NewsTag, Text identifier);
  void modal_rate_us_appeared(Text answer);  // "Yes", "No" or "Close"
  void inapp_review_sent(int level);
  void modal_progress_appeared();

private:
  using Parameters = std::initializer_list<AnalyticsParameter>;

  void Track(Text event);
  // The list refers to values that live until the end of the calling statement, so it must not be
  // stored for later use.
  void Track(Text event, Parameters);
  // Used for events such as the milestones and the level-ups.
  void TrackWithAttribution(Text event, Parameters);
  void Deliver(Text event, Parameters, bool toAttribution);

  void TrackCoinsSpent(Text origin, int amount);
  // Shared by the accepted and the rejected recovery, so that both send the same keys and differ
  // in the recover_flame value.
  void TrackFlameRecovery(bool recovered, int daysOut);
};

}
