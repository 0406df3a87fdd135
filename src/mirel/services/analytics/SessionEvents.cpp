/*
 * Reports the course of a session: loading, consent, going to the background and back, errors and
 * signing in. Values are gathered from the device, the player, the calendar and the failed
 * response at the moment of the call, then passed to Track. The start of a session is the one
 * event here that can be dropped before it gets that far.
 */
#include "mirel/services/analytics/EventWords.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/signin/SocialLoginType.h"
#include "mirel/services/values/MemberName.h"
#include "mirel/services/values/PlayerFacts.h"
#include "pelto/analytics/AnalyticsEvent.h"
#include "platform/log/Log.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Analytics {

using Account::SocialLoginStatus, Account::SocialLoginType;
using Wire::MirelSupportCode;

// Returns a name such as "GetConsent". The framework's own calls have numbers from 8000 on.
static std::string NameOfStep(int code) {
  // The two ranges belong to different enums, so the number decides which one names the step: 8000
  // is looked up in DovraSupportCode, 7999 in MirelSupportCode.
  if (code >= 8000) return MemberName<DovraSupportCode, 8000>(DovraSupportCode(code));
  return MemberName<MirelSupportCode, 1000, 160>(MirelSupportCode(code));
}

void MirelAnalyticsService::player_created() { Track("player_created"); }
void MirelAnalyticsService::player_recovered() { Track("player_recovered"); }

void MirelAnalyticsService::loading_begin() {
  // The device is sent with both loading_begin and loading_end, so a load that never finishes can
  // still be assigned to a model.
  Track("loading_begin", {{"device_model", Device().Model}, {"device_manufacturer_model", Device().ManufacturerModel}});
}

void MirelAnalyticsService::loading_end(int seconds, bool consentShown, Text bootablesTime) {
  // An empty bootablesTime, the default, is sent as it is, so the key is present even if the
  // caller measured nothing.
  Track("loading_end", {{"time_elapsed", seconds},
                        {"consent_shown", consentShown},
                        {"bootables_time_elapsed", bootablesTime},
                        {"device_model", Device().Model},
                        {"device_manufacturer_model", Device().ManufacturerModel}});
}

void MirelAnalyticsService::SessionBegin() {
  // The time is read once and used for both the calendar lookup and time_start. Two readings
  // around midnight could give different days.
  auto now = WallClock::Now();
  // The lookup covers the current month only, and the result is null if that month has no entry
  // for today.
  const auto* today = GetService<Calendar::CalendarService>().CurrentMonth().Find(now.Date());
  // Today's entry supplies value_dailystar below, so without it the event is given up as a whole
  // rather than sent with a gap.
  if (!today) return Log::Error("The event session_begin is lost: today is not in the calendar.");

  auto& player = GetService<PlayerFacts>();
  // The target of the day uses the key value_dailystar, which DailyStar also sends when the star
  // is earned.
  Track("session_begin", {{"time_start", ToEventDate(now)},
                          {"contrast_mode", player.HighContrastOn()},
                          {"dark_mode", player.DarkModeOn()},
                          {"value_dailystar", today->TargetPuzzlesEstrela}});
}

void MirelAnalyticsService::app_to_foreground() { Track("app_to_foreground"); }
void MirelAnalyticsService::app_to_background() { Track("app_to_background"); }

void MirelAnalyticsService::modal_gdpr_appeared_clicked() { Track("modal_gdpr_appeared_clicked"); }

void MirelAnalyticsService::cmp_response(Text purposeConsents, Text purposeLegitimateInterests) {
  // Both consent texts are passed on unchanged, without being parsed here.
  Track("cmp_response",
        {{"cmp_purpose_consents", purposeConsents}, {"cmp_purpose_legitimate_interests", purposeLegitimateInterests}});
}

void MirelAnalyticsService::modal_pre_idfa_appeared() { Track("modal_pre_idfa_appeared"); }
void MirelAnalyticsService::modal_idfa_accepted() { Track("modal_idfa_accepted"); }
void MirelAnalyticsService::modal_idfa_declined() { Track("modal_idfa_declined"); }

void MirelAnalyticsService::modal_network_error_appeared(const ServiceResponse<>& response, bool isUserInternetIssue,
                                                         bool onBoot) {
  const auto& code = response.SupportCode;
  // A request may fail before any HTTP answer arrives. The status then stays an empty optional,
  // and otherwise it becomes text, such as "503" for 503.
  auto status = code.HttpStatus.transform([](int number) { return std::to_string(number); });
  // The response supplies the connection state, the status and the reason for an abort, while the
  // caller supplies user_internet_issue and on_boot. The number of concurrent requests is read
  // now, when the modal is reported, and may differ from the number at the time of the failure.
  // The tavrin_aborted flag is true for any abort reason other than None.
  Track("modal_network_error_appeared", {{"probably_has_internet", code.HasInternet},
                                         {"description", response.ErrorDescription},
                                         {"status_code", status},
                                         {"name", NameOfStep(code.EndPointCode)},
                                         {"user_internet_issue", isUserInternetIssue},
                                         {"on_boot", onBoot},
                                         {"concurrent_requests", Api().Statistics().ConcurrentCalls},
                                         {"abort_reason", MemberName(code.AbortReason)},
                                         {"tavrin_aborted", code.AbortReason != RequestAbortReason::None}});
}

void MirelAnalyticsService::modal_fatal_error_appeared(Text bootObjectName, Text exception) {
  // Uses the key "name" for the boot object, while the network error uses it for the failed step.
  Track("modal_fatal_error_appeared", {{"name", bootObjectName}, {"exception", exception}});
}

void MirelAnalyticsService::modal_social_login_incentive_appeared() { Track("modal_social_login_incentive_appeared"); }
void MirelAnalyticsService::modal_social_login_incentive_declined() { Track("modal_social_login_incentive_declined"); }

void MirelAnalyticsService::social_login_connect_clicked(SocialConnectOrigin origin, SocialLoginType type) {
  Track("social_login_connect_clicked", {{"origin", MemberName(origin)}, {"social_login_type", MemberName(type)}});
}

void MirelAnalyticsService::social_login_success(SocialLoginType type, SocialConnectOrigin origin,
                                                 const ChosenAccount& account) {
  // The status is the fixed word "Success". The account values are sent whether or not there was a
  // conflict, so conflict_happened is needed to interpret them.
  Track("social_login_result", {{"social_login_type", MemberName(type)},
                                {"origin", MemberName(origin)},
                                {"status", "Success"},
                                {"conflict_happened", account.ConflictHappened},
                                {"chosen_account", MemberName(account.Choice)},
                                {"chosen_account_id", account.Id},
                                {"server_account_id", account.ServerAccountId}});
}

void MirelAnalyticsService::social_login_fail(SocialLoginType type, SocialConnectOrigin origin,
                                              SocialLoginStatus status) {
  // Sends the same seven keys as a success, so both results have one shape. No account was chosen,
  // so the conflict is false and the account values are empty text. The status is the name of the
  // SocialLoginStatus member.
  Track("social_login_result", {{"social_login_type", MemberName(type)},
                                {"origin", MemberName(origin)},
                                {"status", MemberName(status)},
                                {"conflict_happened", false},
                                {"chosen_account", ""},
                                {"chosen_account_id", ""},
                                {"server_account_id", ""}});
}

void MirelAnalyticsService::social_login_logout(SocialLoginType type) {
  Track("social_login_logout", {{"social_login_type", MemberName(type)}});
}

}
