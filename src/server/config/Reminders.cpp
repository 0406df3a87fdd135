/*
 * Turns a JSON page of texts in the player's language into a notification model with one channel
 * and a fixed set of reminders. The page is read once for each call, and `At` then picks the texts
 * of each reminder by its name. A reminder without texts still goes out with its time and its id,
 * but its titles and bodies are blank.
 */
#include "pelto/json/NodraConverter.h"
#include "platform/log/Log.h"
#include "server/config/Config.h"
#include "server/content/Pages.h"

namespace Server {

namespace {

using Reminder = Wire::NotificationConfigElementMirelConfig;

// The game chooses one of up to three texts for each reminder.
struct ReminderText {
  std::string Title, Body;
};
BOOST_DESCRIBE_STRUCT(ReminderText, (), (Title, Body))

struct ReminderTexts {
  std::string Channel, ChannelDescription;
  std::map<std::string, std::vector<ReminderText>> Reminders;
};
BOOST_DESCRIBE_STRUCT(ReminderTexts, (), (Channel, ChannelDescription, Reminders))

const Guid& TheChannel() {
  // Derived from a fixed name rather than drawn at random, so the channel and the reminder ids
  // built on it stay the same after a restart.
  static const auto channel = Guid::FromName(Guid::One, "reminders");
  return channel;
}

ReminderTexts TextsFor(const Call& call) {
  // A page that can't be read counts as an empty text and takes the same path as a malformed one.
  auto file = call.Pages.Text(call.Language, "reminders.json").value_or("");
  auto texts = NodraConverter().ToObject<ReminderTexts>(file);
  if (texts) return std::move(*texts);
  Log::Error("The reminders have no texts: {}", texts.error().ToString());
  // The map of reminders stays empty here, so `At` finds nothing and leaves the texts blank; the
  // call itself doesn't fail.
  return {.Channel = "Mirel"};
}

Reminder At(TimeSpan timeOfDay, std::string name, const ReminderTexts& texts) {
  std::vector<ReminderText> variants;
  if (auto found = texts.Reminders.find(name); found != texts.Reminders.end()) variants = found->second;
  // Makes the indexes 0 to 2 below valid. One text in the page gives a filled first slot and two
  // blank ones, and a fourth text is dropped.
  variants.resize(3);

  Reminder reminder;
  // Must stay above the next line, which moves `name` away.
  reminder.Id = Guid::FromName(TheChannel(), name);
  reminder.Identificador = std::move(name);
  reminder.Enabled = true;
  reminder.Channel = TheChannel();
  reminder.Trigger = Wire::NotificationTrigger::Manual;
  reminder.TimeToTrigger = timeOfDay;
  std::tie(reminder.Title1, reminder.Body1) = std::tie(variants[0].Title, variants[0].Body);
  std::tie(reminder.Title2, reminder.Body2) = std::tie(variants[1].Title, variants[1].Body);
  std::tie(reminder.Title3, reminder.Body3) = std::tie(variants[2].Title, variants[2].Body);
  reminder.Data = "{}";
  return reminder;
}

}

Wire::NotificationConfigModel Reminders(const Call& call) {
  const TimeSpan noon(12, 0, 0), evening(18, 0, 0), lastCall(20, 30, 0);
  auto texts = TextsFor(call);

  Wire::NotificationConfigModel all;
  all.Channels = {{TheChannel().ToString(), texts.Channel, texts.ChannelDescription}};
  all.AumentoChama = At(lastCall, "AumentoChama", texts);
  all.AumentoUnlimited = At(evening, "AumentoUnlimited", texts);
  all.ChurnHistoricoChamasD0 = At(lastCall, "ChurnHistoricoChamasD0", texts);
  all.ChurnUnlimitedD0 = At(evening, "ChurnUnlimitedD0", texts);
  all.ChurnHistoricoD1 = At(noon, "ChurnHistoricoD1", texts);
  all.ChurnHistoricoD3 = At(noon, "ChurnHistoricoD3", texts);
  all.ChurnHistoricoChamasD7 = At(evening, "ChurnHistoricoChamasD7", texts);
  all.ChurnUnlimitedD7 = At(evening, "ChurnUnlimitedD7", texts);
  all.ChurnAnonimoD0 = At(evening, "ChurnAnonimoD0", texts);
  all.ChurnAnonimoD2 = At(evening, "ChurnAnonimoD2", texts);
  all.ChurnAnonimoD6 = At(evening, "ChurnAnonimoD6", texts);
  all.PiggyBankFull = At(noon, "PiggyBankFull", texts);
  return all;
}

}
