#include "mirel/services/analytics/MirelAnalyticsService.h"

#include "mirel/services/analytics/AnalyticsService.h"
#include "mirel/services/settings/SettingsService.h"
#include "platform/time/WallClock.h"

namespace Mirel::Analytics {

namespace {

std::string Text(bool value) { return value ? "True" : "False"; }

}

AnalyticsService& MirelAnalyticsService::Events() const { return GetService<AnalyticsService>(); }

void MirelAnalyticsService::SetUserIdAndInitAppsflyer() { Events().Enable(); }
void MirelAnalyticsService::ForceSendAnalytics() { Events().ForceSend(); }

void MirelAnalyticsService::player_created() { Events().Track("player_created"); }

void MirelAnalyticsService::loading_begin() { Events().Track("loading_begin", {{"device_model", Device().Model}}); }

void MirelAnalyticsService::loading_end(int timeElapsed, bool consentShown) {
  Events().Track("loading_end", {{"time_elapsed", std::to_string(timeElapsed)},
                                 {"consent_shown", Text(consentShown)},
                                 {"bootables_time_elapsed", ""},
                                 {"device_model", Device().Model}});
}

void MirelAnalyticsService::SessionBegin() {
  auto& settings = GetService<Settings::SettingsService>();
  Events().Track("session_begin", {{"time_start", WallClock::Now().ToString("O")},
                                   {"contrast_mode", Text(settings.HighContrastOn())},
                                   {"dark_mode", Text(settings.DarkModeOn())}});
}

void MirelAnalyticsService::XpEarnedDaily(int xpEarned, bool freshInstall, DateTime date) {
  Events().Track("xp_earned_daily", {{"xp_earned", std::to_string(xpEarned)},
                                     {"fresh_install", Text(freshInstall)},
                                     {"data", date.ToString("yyyy-MM-dd")}});
}

void MirelAnalyticsService::app_to_background() { Events().Track("app_to_background"); }
void MirelAnalyticsService::app_to_foreground() { Events().Track("app_to_foreground"); }

void MirelAnalyticsService::modal_gdpr_appeared_clicked() { Events().Track("modal_gdpr_appeared_clicked"); }
void MirelAnalyticsService::view_privacy_policy() { Events().Track("view_privacy_policy"); }
void MirelAnalyticsService::view_terms() { Events().Track("view_terms"); }

void MirelAnalyticsService::modal_network_error_appeared(const ServiceResponse<>& response, bool isUserInternetIssue,
                                                         bool onBoot) {
  Events().Track("modal_network_error_appeared", {{"support_code", response.SupportCode.Code()},
                                                  {"error_description", response.ErrorDescription},
                                                  {"user_internet_issue", Text(isUserInternetIssue)},
                                                  {"on_boot", Text(onBoot)}});
}

void MirelAnalyticsService::modal_fatal_error_appeared(const std::string& bootObjectName,
                                                       const std::string& exception) {
  Events().Track("modal_fatal_error_appeared", {{"boot_object_name", bootObjectName}, {"exception", exception}});
}

void MirelAnalyticsService::contact_us() { Events().Track("contact_us"); }

}
