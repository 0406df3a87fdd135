#pragma once
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "pelto/analytics/AnalyticsService.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel {

// Gives a world its analytics, and keeps the events that are reported there.
class Reported {
public:
  using Texts = std::vector<std::string>;

  explicit Reported(ServiceWorld& world) : Service(world.Add<Analytics::MirelAnalyticsService>()) {
    world.Add<AnalyticsService>(AnalyticsService::Sinks{sink_}).Enable();
  }

  // The events since the last call, with their values and without the session: "tab_home Shop".
  Texts Take() {
    Texts lines;
    for (const auto& event : std::exchange(sink_->Events, {})) {
      auto& line = lines.emplace_back(event.Name);
      for (const auto& [name, value] : event.Parameters)
        if (name != "session_id") line += " " + value.Value.value_or("(none)");
    }
    return lines;
  }
  const std::vector<AnalyticsEvent>& All() const { return sink_->Events; }

  Analytics::MirelAnalyticsService& Service;

private:
  struct Sink : IAnalyticsSink {
    void TrackEvent(const AnalyticsEvent& event) override { Events.push_back(event); }
    void TakeDown() override {}
    std::vector<AnalyticsEvent> Events;
  };
  std::shared_ptr<Sink> sink_ = std::make_shared<Sink>();
};

}
