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
  static constexpr auto Tables = R"(
    CREATE TABLE IF NOT EXISTS events (
      player TEXT REFERENCES players ON DELETE CASCADE,
      name TEXT,
      date TEXT,
      parameters TEXT);)";

  void Add(const Wire::AnalyticsEvent& event) {
    database_.Run("INSERT INTO events (player, name, date, parameters) VALUES (?, ?, ?, ?)", player_, event.Name,
                  event.Date, event.Parameters);
  }
};

struct EventBatch {
  std::vector<Wire::AnalyticsEvent> Eventos;
};
BOOST_DESCRIBE_STRUCT(EventBatch, (), (Eventos))

void TrackEvents(const Player& player, const EventBatch& batch) {
  for (const auto& event : batch.Eventos) Events(player).Add(event);
}

}

void RegisterAnalytics(Registry& registry) {
  registry.AddTables(Events::Tables);
  registry.Add(Wire::DovraApiEndpoint.TrackEvent, TrackEvents);
}

}
