/*
 * Stores the events that the game sends for a player and drops old ones. Each batch is added row
 * by row and followed by a cleanup, so the table is trimmed without a separate job.
 */
#include "server/analytics/Analytics.h"

#include "server/api/Registry.h"
#include "server/store/Database.h"
#include "wire/api/AnalyticsEvent.h"
#include "wire/api/DovraApiEndpoint.h"

namespace Server {

namespace {

class Events : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static constexpr int DaysKept = 90;
  static constexpr auto Tables = R"(
    CREATE TABLE IF NOT EXISTS events (
      player TEXT REFERENCES players ON DELETE CASCADE,
      name TEXT,
      date TEXT,
      parameters TEXT);)";
  // Lets the cleanup after each batch find old rows without reading the whole table.
  static constexpr auto Index = "CREATE INDEX events_by_date ON events (date)";

  void Add(const Wire::AnalyticsEvent& event) {
    database_.Run("INSERT INTO events (player, name, date, parameters) VALUES (?, ?, ?, ?)", player_, event.Name,
                  event.Date, event.Parameters);
  }

  static void ForgetOld(Database& database, DateTime now) {
    // Dates are compared as text with the server's date. On 31 March of a common year the limit is
    // 31 December, and earlier events go.
    database.Run("DELETE FROM events WHERE date < ?", now.AddDays(-DaysKept));
  }
};

struct EventBatch {
  std::vector<Wire::AnalyticsEvent> Eventos;
};
BOOST_DESCRIBE_STRUCT(EventBatch, (), (Eventos))

void TrackEvents(const Call& call, const Player& player, const EventBatch& batch) {
  for (const auto& event : batch.Eventos) Events(player).Add(event);
  // Covers the events of all players, and comes last so that outdated events in this batch go too.
  Events::ForgetOld(call.Database, call.Now);
}

}

void RegisterAnalytics(Registry& registry) {
  registry.AddTables(Events::Tables);
  registry.ChangeTables(3, Events::Index);
  registry.Add(Wire::DovraApiEndpoint.TrackEvent, TrackEvents);
}

}
