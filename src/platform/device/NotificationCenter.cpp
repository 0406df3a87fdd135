/*
 * Keeps scheduled notifications in a JSON file and shows each on the desktop when its time comes.
 * An alarm is set for the earliest one; when it goes off, what is due moves from the scheduled to
 * the shown notifications. A click travels back from the notifier's thread to the engine's queue
 * before it touches any state. Changes mark the state as unsaved, and a posted action then writes
 * it and sets the alarm anew.
 */
#include "platform/device/NotificationCenter.h"

#include <SDL.h>

#include <nlohmann/json.hpp>

#include "platform/device/StandIn.h"
#include "platform/draw/Screen.h"
#include "platform/files/InOrder.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/time/WallClock.h"

namespace Platform {

namespace {

InOrder Writes;

StandIn PermissionPrompt("notification-permission");

constexpr const char* FileName = "notifications.json";

// The window is restored only if it is minimised, because restoring also shrinks a maximised window.
void RaiseWindow() {
  // Without a screen there is no window to raise.
  auto& screen = Engine::Current().Screen;
  if (!screen) return;
  if (SDL_GetWindowFlags(screen->Window) & SDL_WINDOW_MINIMIZED) SDL_RestoreWindow(screen->Window);
  SDL_RaiseWindow(screen->Window);
}

}

// A time is kept as its number of ticks and is read back as UTC, the kind that is compared with
// the clock.
static void to_json(nlohmann::json& json, const DateTime& utc) { json = utc.Ticks(); }
static void from_json(const nlohmann::json& json, DateTime& utc) { utc = DateTime::FromTicks(json, DateTimeKind::Utc); }
// The field names are also the keys in the file. After a renaming, older files lack the key and
// Load reports an error.
NLOHMANN_DEFINE_TYPE_NON_INTRUSIVE(NotificationChannel, Id, Name, Description)
NLOHMANN_DEFINE_TYPE_NON_INTRUSIVE(LocalNotification, Id, Channel, Title, Text, FireTime, Data)

NotificationCenter& NotificationCenter::Current() { return Engine::Current().Only<NotificationCenter>(); }

// Writes at once what a posted action hasn't saved yet, since that action is dropped.
NotificationCenter::~NotificationCenter() { Save(); }

// Posted actions are dropped when the notification centre is destroyed, so they may capture `this`.
void NotificationCenter::Open(Files folder, DesktopNotifier::Sender sender) {
  folder_ = std::move(folder);
  // The notifier calls this on its own thread, so it only posts the click. `waits` is looked up
  // here so that the other thread needn't ask for the current engine.
  auto onClick = [this, &waits = Engine::Current().Waits](int id) { waits.Post([this, id] { Click(id); }); };
  desktop_.emplace(std::move(sender), onClick);
  Load();
  // This must follow Load and come before SetAlarm, or overdue notifications would be shown after
  // all.
  std::erase_if(scheduled_, [](const auto& entry) { return entry.second.FireTime <= WallClock::UtcNow(); });
  SetAlarm();
}

void NotificationCenter::SetPermission(NotificationPermission permission) {
  permission_ = permission;
  Changed();
}

Task<NotificationPermission> NotificationCenter::RequestPermission() {
  if (permission_ != NotificationPermission::NotRequested) co_return permission_;
  auto outcome = co_await PermissionPrompt.Answer();
  if (outcome == Outcome::Ok) SetPermission(NotificationPermission::Allowed);
  if (outcome == Outcome::Refuse) SetPermission(NotificationPermission::Denied);
  co_return permission_;
}

void NotificationCenter::SetChannels(std::vector<NotificationChannel> channels) {
  channels_ = std::move(channels);
  Changed();
}

void NotificationCenter::Schedule(LocalNotification notification) {
  // Cancel also takes an already shown one off the desktop. It is needed for scheduled ones too,
  // since emplace doesn't replace an existing entry.
  Cancel(notification.Id);
  scheduled_.emplace(notification.Id, notification);
  Changed();
}

void NotificationCenter::Cancel(int id) {
  if (shown_.erase(id)) desktop_->Withdraw(id);
  if (scheduled_.erase(id)) Changed();
}

void NotificationCenter::ShowWhatIsDue() {
  // The loop runs over a copy, because listeners of OnShown may schedule or cancel. An entry that
  // a listener has cancelled meanwhile is no longer there to erase and is skipped.
  for (const auto& [id, notification] : Notifications(scheduled_)) {
    if (notification.FireTime > WallClock::UtcNow() || !scheduled_.erase(id)) continue;
    Changed();
    Show(notification);
  }
  SetAlarm();
}

void NotificationCenter::Show(const LocalNotification& notification) {
  bool hasChannel = std::ranges::count(channels_, notification.Channel, &NotificationChannel::Id);
  // The notification has already left the schedule, so without permission or a known channel it is
  // dropped and not tried again.
  if (permission_ != NotificationPermission::Allowed || !hasChannel) return;
  shown_[notification.Id] = notification;
  desktop_->Show(notification.Id, notification.Title, notification.Text);
  OnShown.Emit(notification);
}

void NotificationCenter::Click(int id) {
  // The extracted entry stays alive for the listeners, even if they schedule the same id again. A
  // click on a notification that was cancelled meanwhile finds nothing and is ignored.
  auto clicked = shown_.extract(id);
  if (!clicked) return;
  desktop_->Withdraw(id);
  RaiseWindow();
  OnClicked.Emit(clicked.mapped());
}

// All changes of one frame are saved together.
void NotificationCenter::Changed() {
  // Only the first change posts an action. Further ones find the flag set until Save clears it.
  if (std::exchange(unsaved_, true)) return;
  Engine::Current().Waits.Post([this] {
    Save(When::InBackground);
    SetAlarm();
  });
}

void NotificationCenter::SetAlarm() {
  alarm_.reset();
  if (scheduled_.empty()) return;
  auto next = DateTime::MaxValue;
  for (const auto& [id, notification] : scheduled_) next = std::min(next, notification.FireTime);
  alarm_.emplace(next, [this] { ShowWhatIsDue(); });
}

void NotificationCenter::Load() {
  // Writes that are still under way come first, so that the file isn't read before they are done.
  Writes.Finish();
  auto text = folder_->ReadText(FileName);
  if (!text) return;
  try {
    auto kept = nlohmann::json::parse(*text);
    kept.at("Permission").get_to(permission_);
    kept.at("Channels").get_to(channels_);
    kept.at("Scheduled").get_to(scheduled_);
  } catch (const nlohmann::json::exception& error) {
    Log::Error("The notifications can't be read and start anew: {}", error.what());
  }
}

void NotificationCenter::Save(When when) {
  if (!std::exchange(unsaved_, false) || !folder_) return;
  nlohmann::json kept = {{"Permission", permission_}, {"Channels", channels_}, {"Scheduled", scheduled_}};
  // Invalid UTF-8 is replaced, because dump would otherwise throw, even in the destructor.
  auto text = kept.dump(2, ' ', /*ensure_ascii=*/false, nlohmann::json::error_handler_t::replace);
  // The write has its own copies of the folder and the text, so it doesn't depend on this object
  // while it runs in the background.
  auto write = Writes.Add([folder = *folder_, text] {
    if (auto saved = folder.WriteText(FileName, text); !saved)
      Log::Error("The notifications could not be kept: {}", saved.error().message());
  });
  if (when == When::Now) return write();
  InBackground(write).Detach();
}

}
