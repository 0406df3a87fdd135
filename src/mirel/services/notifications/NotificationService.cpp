/*
 * Plans the local notifications and handles the permission for them. LoadNotifications starts from
 * an empty schedule and adds the server's notifications and those for new players, while
 * OnPuzzleComplete renews the reminders that depend on play. A reminder goes through
 * SchedulePushPersonalizado, which computes the wait, has BuilderOf choose a text and a channel,
 * and hands the result to the schedule. The schedule is looked up by identifier, so planning a
 * reminder again replaces its earlier entry.
 */
#include "mirel/services/notifications/NotificationService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/config/Reminders.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/notifications/BackendNotificationService.h"
#include "mirel/services/notifications/NotificationBodyBuilderService.h"
#include "mirel/services/notifications/NotificationRequestAuthorization.h"
#include "mirel/services/schedule/Schedule.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/database/SaveLater.h"
#include "pelto/json/NodraConverter.h"
#include "pelto/plugins/FireMessagingManager.h"
#include "pelto/plugins/NotificationManager.h"
#include "pelto/util/Lists.h"
#include "platform/text/Text.h"

namespace Mirel::Notifications {

namespace {

// The widest random shift, which spreads the reminders over the quarter of an hour before their
// set time.
constexpr auto PushTimeVariationDefault = TimeSpan::FromMinutes(15);

constexpr TimeSpan Days(int count) { return TimeSpan::FromDays(count); }

// The time is counted on the local clock, so that the reminder comes at the same hour after a change to summer time.
TimeSpan WaitUntil(TimeSpan timeOfDay, TimeSpan minimumDelay) {
  auto now = WallClock::Now();
  auto target = now.Date() + timeOfDay;
  // The hour has already passed today, so the reminder moves to tomorrow.
  if (target < now) target = target.AddDays(1);
  // The shift goes backwards, so it is applied only if the target is at least 15 minutes away.
  // Otherwise it could end up in the past.
  if (target - now >= PushTimeVariationDefault)
    target = target - PushTimeVariationDefault * std::uniform_real_distribution<double>(0, 1)(Rng());
  // Adds the whole delay instead of cutting the wait to it, which keeps the hour for delays of
  // whole days. At 10:00, with a time of 18:00, no shift and a delay of one day, 8 hours are too
  // few, so the reminder comes tomorrow at 18:00, after 32 hours.
  if (target - now < minimumDelay) target = target + minimumDelay;
  // Both ends are converted to UTC before the subtraction, so the result is the time that really
  // passes even if the clocks change in between.
  return target.ToUtc() - now.ToUtc();
}

// Text that can't be parsed counts as having no data, and the notification is still planned.
Json DataOf(const std::string& text) { return NodraConverter::Parse(text).value_or(Json()); }

std::vector<NotificationChannel> ChannelsOf(const Wire::NotificationConfigModel& config) {
  std::vector<NotificationChannel> channels;
  for (const auto& [id, name, description] : config.Channels)
    if (IsBlank(id) || IsBlank(name))
      Log::Error("The channel '{}' lacks its id or its name.", id);
    else
      channels.push_back({id, name, description});
  return channels;
}

std::vector<NotificationBuilder> ServerNotificationsOf(const Wire::NotificationConfigModel& config) {
  std::vector<NotificationBuilder> builders;
  for (const auto* list : {&config.Timebombs, &config.FixedTime})
    for (const auto& model : *list) {
      // A notification whose channel isn't in the configuration is logged and left out, without
      // stopping the others.
      if (!std::ranges::count(config.Channels, model.Channel, &Wire::NotificationChannelModel::Id)) {
        Log::Error("The notification '{}' has no channel.", model.Identificador);
        continue;
      }
      builders.push_back({.Identificador = model.Identificador,
                          .Enabled = model.Enabled,
                          .Channel = model.Channel,
                          .Data = DataOf(model.Data),
                          .Trigger = NotificationTrigger(model.Trigger),
                          .Title = model.Title,
                          .Body = model.Body,
                          .Timespan = model.TimeSpan,
                          .Ocorrencias = model.Ocorrencias});
    }
  return builders;
}

}

Task<> NotificationService::TryAuthorize() {
  auto& manager = *GetPluginManager<NotificationManager>();
  auto& players = GetService<Account::PlayerService>();
  manager.Initialize();
  bool denied = manager.GetAuthorizationStatus() == RequestAuthorizationStatus::Denied;
  // Cleared before the wait, so that no old id remains if the permission is denied or while the
  // answer is pending. The Firebase token below is fetched in either case.
  players.PushId = "";
  if (!denied) players.PushId = co_await manager.RequestAuthorization();
  players.FirebasePushId = co_await GetPluginManager<FireMessagingManager>()->GetToken();
}

void NotificationService::LoadNotifications() {
  // This also removes the reminders that OnPuzzleComplete has planned. They come back after the
  // next completed puzzle, not here.
  CancelAllNotifications();
  auto& all = Reminders();
  GetPluginManager<NotificationManager>()->RegisterChannelsAndClearOldChannels(ChannelsOf(all));
  GetService<BackendNotificationService>().RescheduleBackendNotifications(ServerNotificationsOf(all));

  // Reminders for players who haven't played a game yet. The delays of 1, 3 and 7 days are
  // minimums, to which WaitUntil adds the time until the set hour.
  if (GetService<Puzzle::GameStatisticsService>().CurrentStatistics.TotalGamesPlayed < 1) {
    SchedulePushPersonalizado(all.ChurnAnonimoD0, Days(1));
    SchedulePushPersonalizado(all.ChurnAnonimoD2, Days(3));
    SchedulePushPersonalizado(all.ChurnAnonimoD6, Days(7));
  }
  TryScheduleFullPiggyBank();
}

void NotificationService::Shutdown() { GetPluginManager<NotificationManager>()->TakeDown(); }

std::string NotificationService::GetAuthorizationStatus() const {
  switch (GetPluginManager<NotificationManager>()->GetAuthorizationStatus()) {
    case RequestAuthorizationStatus::Authorized: return "Authorized";
    case RequestAuthorizationStatus::Denied: return "Denied";
    case RequestAuthorizationStatus::NotRequested: return "NotRequested";
    default: return "Other";
  }
}

bool NotificationService::RemindersOn() const {
  return GetPluginManager<NotificationManager>()->GetAuthorizationStatus() == RequestAuthorizationStatus::Authorized;
}

void NotificationService::SetRemindersOn(bool on) { GetPluginManager<NotificationManager>()->SetAuthorized(on); }

bool NotificationService::CanShowRequest() const {
  return GetPluginManager<NotificationManager>()->CheckRequestAuthorizationIsPending();
}

bool NotificationService::CanShowTutorial() const {
  auto status = GetPluginManager<NotificationManager>()->GetAuthorizationStatus();
  // NotRequested is not a refusal, since the system's own request can still be shown then. After
  // UpdateNotificationRequestAuthorization this function returns false for good, unless the record
  // is lost.
  bool refused = status == RequestAuthorizationStatus::Denied || status == RequestAuthorizationStatus::Other;
  return refused && !GetNotificationRequestAuthorization()->HasRequestedAuthorization;
}

std::shared_ptr<NotificationRequestAuthorization> NotificationService::GetNotificationRequestAuthorization() const {
  return FirstOrNewLater<NotificationRequestAuthorization>(Utils.Database);
}

void NotificationService::UpdateNotificationRequestAuthorization() {
  auto request = GetNotificationRequestAuthorization();
  request->HasRequestedAuthorization = true;
  SaveLater(Utils.Database, request);
}

// A reminder about the flame replaces one about unlimited puzzles on the same day.
void NotificationService::OnPuzzleComplete(const BasePuzzle& puzzle) {
  // Until the first win nothing changes, and the reminders for new players stay planned.
  if (!GetService<Puzzle::GameStatisticsService>().CurrentStatistics.HasWins()) return;
  auto& all = Reminders();
  for (auto* forNewPlayers : {&all.ChurnAnonimoD0, &all.ChurnAnonimoD2, &all.ChurnAnonimoD6})
    CancelNotification(forNewPlayers->Identificador);

  // There are three cases. A daily puzzle with a burning flame plans the flame's reminders in
  // place of the unlimited ones. A daily puzzle without one plans just AumentoUnlimited, and any
  // other puzzle plans all three unlimited reminders, unless their counterparts about the flame
  // are already planned.
  if (puzzle.IsDailyRegularOrHard() && HasBurningFlame()) {
    ScheduleInPlaceOf(all.AumentoChama, all.AumentoUnlimited);
    ScheduleInPlaceOf(all.ChurnHistoricoChamasD0, all.ChurnUnlimitedD0, Days(1));
    ScheduleInPlaceOf(all.ChurnHistoricoChamasD7, all.ChurnUnlimitedD7, Days(8));
  } else {
    ScheduleUnless(all.AumentoUnlimited, all.AumentoChama);
  }
  if (!puzzle.IsDailyRegularOrHard()) {
    ScheduleUnless(all.ChurnUnlimitedD0, all.ChurnHistoricoChamasD0, Days(1));
    ScheduleUnless(all.ChurnUnlimitedD7, all.ChurnHistoricoChamasD7, Days(8));
  }
  // Planned again after each puzzle, which starts the wait anew. They therefore appear only if the
  // player completes no further puzzle in the meantime.
  SchedulePushPersonalizado(all.ChurnHistoricoD1, Days(2));
  SchedulePushPersonalizado(all.ChurnHistoricoD3, Days(4));
}

void NotificationService::TryScheduleFullPiggyBank() {
  if (GetService<Coins::PiggyBankService>().IsFull()) SchedulePushPersonalizado(Reminders().PiggyBankFull);
}

void NotificationService::ScheduleInPlaceOf(const Reminder& reminder, const Reminder& other, TimeSpan minimumDelay) {
  // The other reminder is cancelled only if this one may be scheduled. A reminder that is switched
  // off thus doesn't take the other one with it.
  if (Config::CanScheduleNotification(reminder)) CancelNotification(other.Identificador);
  SchedulePushPersonalizado(reminder, minimumDelay);
}

void NotificationService::ScheduleUnless(const Reminder& reminder, const Reminder& other, TimeSpan minimumDelay) {
  // Looks at the schedule itself, so a flame reminder planned after an earlier puzzle still holds
  // back the unlimited one.
  if (!Schedule(Utils).Has(Schedule::Named(other.Identificador))) SchedulePushPersonalizado(reminder, minimumDelay);
}

void NotificationService::SchedulePushPersonalizado(const Reminder& reminder, TimeSpan minimumDelay) {
  if (!Config::CanScheduleNotification(reminder)) return;
  // The old entry goes before the new one is built. If no text or channel fits, nothing remains
  // planned under this identifier.
  CancelNotification(reminder.Identificador);
  if (auto builder = BuilderOf(reminder, WaitUntil(reminder.TimeToTrigger, minimumDelay)))
    ScheduleNotification(std::move(*builder));
  else
    Log::Error("The reminder '{}' lacks its one channel, or a text that fits this player.", reminder.Identificador);
}

// The text is chosen at random among those whose placeholders can be replaced.
std::optional<NotificationBuilder> NotificationService::BuilderOf(const Reminder& reminder, TimeSpan wait) const {
  // The placeholders are filled before the random choice, so a text that doesn't suit the player
  // can't be drawn.
  std::vector<Config::NotificationMessage> messages;
  for (auto& [title, body] : Config::NotificationMessages(reminder))
    if (auto filled = GetService<NotificationBodyBuilderService>().BuildNotificationBody(body))
      messages.push_back({title, *filled});

  auto channel = reminder.Channel.ToString();
  // The channel must be listed exactly once: an unknown or a duplicate id gives no notification.
  // The test for an empty list also protects the random choice below.
  if (messages.empty() || std::ranges::count(Reminders().Channels, channel, &Wire::NotificationChannelModel::Id) != 1)
    return {};

  auto& message = RandomElement(messages);
  // The trigger Manual keeps this reminder out of reach of RescheduleBackendNotifications, which
  // cancels just those of the server.
  return NotificationBuilder{.Identificador = reminder.Identificador,
                             .Enabled = true,
                             .Channel = channel,
                             .Data = DataOf(reminder.Data),
                             .Trigger = NotificationTrigger::Manual,
                             .Title = message.Title,
                             .Body = message.Body,
                             .Timespan = wait,
                             .Ocorrencias = 1};
}

void NotificationService::ScheduleNotification(NotificationBuilder builder) { Schedule(Utils).Add(std::move(builder)); }

void NotificationService::CancelNotification(const std::string& identificador) {
  Schedule(Utils).Cancel(Schedule::Named(identificador));
}

void NotificationService::CancelAllNotifications() {
  Schedule(Utils).Cancel([](const auto&) { return true; });
}

const Wire::NotificationConfigModel& NotificationService::Reminders() const {
  return GetService<Config::ConfigService>().Config().Notification;
}

bool NotificationService::HasBurningFlame() const {
  auto& flames = GetService<Flame::FlameService>();
  auto flame = flames.GetFlameState();
  // The flame may be absent, so it is tested before IsAcesa is called on it.
  return flames.IsEnabled() && flame && flame->IsAcesa();
}

}
