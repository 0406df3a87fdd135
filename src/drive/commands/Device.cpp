// Commands for the stand-ins of a phone's plug-ins: they set the answers and check what the stand-ins were given.
#include <fmt/ranges.h>

#include "drive/Commands.h"
#include "drive/Play.h"
#include "pelto/plugins/Notification.h"
#include "platform/device/AdMediation.h"
#include "platform/device/Attribution.h"
#include "platform/device/Clipboard.h"
#include "platform/device/CrashReports.h"
#include "platform/device/NotificationCenter.h"
#include "platform/device/StandIn.h"
#include "platform/device/UsageReports.h"

namespace Drive {

namespace {

using Lines = std::vector<std::string>;

void PlanOutcome(Play&, const Operands& words) {
  auto* standIn = StandIn::Named(words[0]);
  if (!standIn) Fail("There is no stand-in \"{}\". There are: {}.", words[0], fmt::join(StandIn::Names(), ", "));
  auto outcome = ParseOutcome(words[1]);
  if (!outcome) Fail("A stand-in can't \"{}\".", words[1]);
  standIn->Planned = *outcome;
}

// The result points into the given notifications, so it must not outlive them. A notification
// whose data can't be read makes value() throw, which fails the step.
const LocalNotification* ReminderIn(const NotificationCenter::Notifications& notifications, const std::string& name) {
  for (const auto& [id, notification] : notifications)
    if (NotificationResponse::FromDataText(notification.Data).value().Identificador == name) return &notification;
  return nullptr;
}

// Reminders come up to 15 minutes early, so the time is rounded up to a quarter of an hour.
std::string StateOfReminder(const std::string& name) {
  constexpr auto Quarter = TimeSpan::FromMinutes(15).Ticks();
  auto& center = NotificationCenter::Current();
  auto* scheduled = ReminderIn(center.Scheduled(), name);
  // A reminder that was shown and is scheduled again counts as scheduled.
  if (!scheduled) return ReminderIn(center.Shown(), name) ? "shown" : "none";
  // Adding a quarter less one tick before the division rounds up: 14:46 becomes 15:00, while 15:00
  // stays 15:00.
  auto quarters = (scheduled->FireTime.ToLocal().Ticks() + Quarter - 1) / Quarter;
  return DateTime::FromTicks(quarters * Quarter).ToString("yyyy-MM-dd HH:mm");
}

// Everything after the name is compared as one text, so a time is expected in the form 2026-12-17
// 09:15. The message reads the state anew, and so shows how it stood when the wait ended.
void ExpectReminder(Play& play, const Operands& words) {
  auto expected = Joined(words, 1);
  if (!play.WaitFor([&] { return StateOfReminder(words[0]) == expected; }))
    Fail("The reminder {} is: {}.", words[0], StateOfReminder(words[0]));
}

// If the link is "shared", the link at the end of the copied text is followed.
void FollowLink(Play& play, const Operands& words) {
  auto copied = Clipboard::Text();
  // From a text of two lines, only the second is followed. Without a line break rfind gives npos,
  // and npos + 1 is 0, so the whole text is the link.
  Attribution::Current().Open(words[0] == "shared" ? copied.substr(copied.rfind('\n') + 1) : words[0]);
  play.Frames(1);
}

Lines NamesOf(const auto& events) {
  Lines names;
  for (const auto& event : events) names.push_back(event.Name);
  return names;
}

// Each key is joined with its value, so a script expects a pair such as level=3.
Lines CrashKeys() {
  Lines keys;
  for (const auto& [key, value] : CrashReports::Current()->Read().CustomKeys) keys.push_back(key + "=" + value);
  return keys;
}

// These are functions rather than lists, because ExpectTold reads anew at each try while it waits.
const std::map<std::string, Lines (*)()> Receivers = {
    {"analytics", [] { return NamesOf(UsageReports::Current().Events); }},
    {"attribution", [] { return NamesOf(Attribution::Current().Events); }},
    {"crashes", CrashKeys},
    {"ads", [] { return Lines{AdMediation::Current().HasUserConsent ? "consent" : "no-consent"}; }},
};

void ExpectTold(Play& play, const Operands& words) {
  if (!Receivers.contains(words[0])) Fail("There is no \"{}\" that could be told.", words[0]);
  auto read = Receivers.at(words[0]);
  // An entry must equal the word as a whole; a part of a name doesn't count.
  if (!play.WaitFor([&] { return std::ranges::count(read(), words[1]) > 0; }))
    Fail("It was told only: {}.", fmt::join(read(), ", "));
}

const RegisterCommands Registered{
    {"device NAME ok|fail|refuse|late|silent", PlanOutcome},
    {"reminder NAME none|shown|DAY [TIME]", ExpectReminder},
    {"link URL|shared", FollowLink},
    {"told analytics|attribution|crashes|ads WHAT", ExpectTold},
};

}

}
