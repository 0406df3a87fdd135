/*
 * Writes a plain text report for support, section by section, into one string. GetPlayerData
 * creates a Report, lets Write call the sections in a fixed order and then converts the line
 * breaks once for the whole text. Facts that may be missing, such as the player, the level or the
 * locale, are checked first, so a report can also be made before everything is loaded.
 */
#include "mirel/services/share/PlayerData.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"
#include "platform/text/Text.h"

namespace Mirel::Share {

namespace {

// The origin's number is the index here, so the order has to be that of ContactUsOrigin: Settings
// is 1 and gives "Settings". A new origin needs a name at the same place, or the lookup reads past
// the end.
constexpr const char* Origins[] = {"Unknown",        "Settings",         "FatalError", "ServerError",
                                   "AdBlockerModal", "UnderMaintenance", "ForceUpdate"};

// Collects the lines in Text, to which the Write methods append. The order of the calls is
// therefore the order in the report.
class Report {
public:
  explicit Report(const ServiceUtils& utils) : utils_(utils) {}

  void Write(const PlayerDataRequest&);
  void WriteBuild();
  void WritePlayer();
  void WriteDevice();
  void WriteNetworks();
  void WriteFailure(const ServiceResponse<>&, const ApiCallerStatistics*);

  std::string Text;

private:
  template <class... Args>
  void Line(fmt::format_string<Args...> text, Args&&... args) {
    // The line ends with a bare LF here. GetPlayerData later turns it into CR LF.
    Text += fmt::format(text, std::forward<Args>(args)...) + "\n";
  }
  // The translated words are passed as an argument and not as the format, so braces in them are
  // printed as they are.
  void Line(TextKey key) { Line("{}", Words(key)); }
  template <class Service>
  Service& Get() const {
    return utils_.ServiceProvider.GetService<Service>();
  }

  // Just a reference, so the utils must outlive the report.
  const ServiceUtils& utils_;
};

void Report::Write(const PlayerDataRequest& request) {
  if (request.InsertEmailTexts) {
    Line(TextKey::email_input_hint);
    // This adds two line breaks after a finished line, which leaves two empty lines for the
    // player's own words.
    Line("\n");
    Line(TextKey::email_do_not_delete_below);
  }
  Line("");
  WriteBuild();
  WritePlayer();
  WriteDevice();
  WriteNetworks();
  // The statistics are written as part of a failure. Without a response they are left out, even if
  // the request has them.
  if (request.Response) WriteFailure(*request.Response, request.ApiCallerStatistics);
  Line("");
  // Blank additional data would leave a heading with nothing below it, so the line is skipped.
  if (!IsBlank(request.AdditionalData)) Line("Additional Data:\n{}", request.AdditionalData);
  Line("Origin:\n{}", Origins[int(request.Origin)]);
  if (!request.Exception.empty()) Line("Exception: {}", request.Exception);
  if (request.InsertEmailTexts) {
    Line("");
    Line(TextKey::email_do_not_delete_above);
  }
}

void Report::WriteBuild() {
  const auto& build = *utils_.PeltoSettings;
  Line("UTC Time: {}", WallClock::UtcNow().ToString("O"));
  Line("Game: {}", build.ProductName);
  Line("Version: {}", build.Version);
  Line("Build Number: {}", build.BuildNumber);
  Line("Environment: {}", build.Environment);
}

void Report::WritePlayer() {
  const auto& players = Get<Account::PlayerService>();
  // Without a player the line stays, with an empty id, while the date of creation below is left
  // out.
  Line("PlayerID: {}", players.HasPlayer() ? players.Player().Id.ToString() : "");
  if (const auto& level = Get<Levels::PlayerLevelService>().CurrentPlayerLevel()) Line("Level: {}", level->Level);
  if (players.HasPlayer()) Line("Data Created: {}", players.Player().DateCreated.ToString(""));

  auto flame = Get<Flame::FlameService>().GetFlameState();
  // The streaks come last in this section, so returning here skips nothing else. A line that
  // doesn't depend on them belongs above.
  if (!flame) return;
  Line("Current Streak: {}", flame->Streak);
  Line("Best Streak: {}", flame->BestStreak);
}

void Report::WriteDevice() {
  const auto& device = *utils_.DeviceInfo;
  const auto& locales = Get<Locale::LocaleService>();
  // The locale may not be loaded yet, for example when the game fails early, so it is asked for
  // only after this check.
  const auto* locale = locales.HasLocale() ? &locales.Locale() : nullptr;
  Line("Device Language: {}", device.Language);
  if (locale) Line("Language: {}", locale->Language.Name);
  Line("Device Country: {}", device.Country);
  // The locale may also have no country. The line is then written with an empty value, whereas the
  // language line above is left out without a locale.
  Line("Country: {}", locale && locale->Country ? locale->Country->Name : "");
  Line("Device Type: {}", device.Type);
  Line("Device Model: {}", device.Model);
  Line("Device Manufacturer Model: {}", device.ManufacturerModel);
  Line("OS Version: {}", device.OsVersion);
}

void Report::WriteNetworks() {
  auto text = [](bool value) { return value ? "True" : "False"; };
  const auto& networks = Get<Account::SocialService>();
  // Before the networks are initialized their state isn't asked for, so a report without these
  // lines doesn't mean that the player is signed out.
  if (networks.Initialized()) {
    using enum Account::SocialLoginType;
    Line("Facebook Sign In: {}", text(networks.Connected(Facebook)));
    // A network that isn't supported gets no line, which keeps it apart from one that is merely
    // not connected.
    if (networks.Supported(PlayGames)) Line("Google Play Sign In: {}", text(networks.Connected(PlayGames)));
    if (networks.Supported(AppleSignIn)) Line("Apple Sign In: {}", text(networks.Connected(AppleSignIn)));
  }
  // The status is compared as text, so any value other than exactly "Authorized" is reported as
  // False.
  bool push = Get<Notifications::NotificationService>().GetAuthorizationStatus() == "Authorized";
  Line("Push Enabled: {}", text(push));
}

void Report::WriteFailure(const ServiceResponse<>& response, const ApiCallerStatistics* calls) {
  Line("Error Code: {}", response.SupportCode.Code());
  Line("Error Description: {}", response.ErrorDescription);
  // The pointer is optional. Without it the failure ends with the error's code and description.
  if (!calls) return;
  Line("Total Calls: {}", calls->TotalCalls);
  Line("Successful Calls: {}", calls->SuccessfulCalls);
  Line("Failed Calls: {}", calls->FailedCalls);
  Line("Concurrent Calls: {}", calls->ConcurrentCalls);
  Line("Average Duration: {} ms", calls->AverageDuration());
  Line("Total Duration: {} ms", calls->TotalDuration);
  Line("Min Duration: {} ms", calls->MinDuration);
  Line("Max Duration: {} ms", calls->MaxDuration);
}

}

std::string GetPlayerData(const ServiceUtils& utils, const PlayerDataRequest& request) {
  Report report(utils);
  report.Write(request);
  // Converting at the end also covers line breaks inside texts from elsewhere, such as an
  // exception of several lines.
  return FixTextLineBreaks(report.Text);
}

// Treats CR LF, a lone CR and a lone LF as one line break each: "a\r\nb\nc\r" becomes
// "a\r\nb\r\nc\r\n". Text that already has CR LF comes out the same, so a second call changes
// nothing.
std::string FixTextLineBreaks(std::string_view text) {
  std::string fixed;
  for (std::size_t i = 0; i < text.size(); ++i) {
    // This is decided before the next line can move i on to the LF.
    bool ends = text[i] == '\r' || text[i] == '\n';
    // Skips the LF of a pair, which would otherwise count as a second break. At the last character
    // i + 1 equals the size, and substr then gives an empty view and doesn't throw.
    if (text[i] == '\r' && text.substr(i + 1).starts_with('\n')) ++i;
    fixed += ends ? "\r\n" : text.substr(i, 1);
  }
  return fixed;
}

}
