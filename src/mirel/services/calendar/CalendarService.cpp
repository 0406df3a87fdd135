#include "mirel/services/calendar/CalendarService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Calendar {

void CalendarService::SetCurrentMonth(Wire::CalendarioModel month) {
  for (auto& day : month.Days) {
    auto games = std::exchange(day.GameModes, {});
    for (auto shown : GetService<Config::ConfigService>().Config().Puzzle.PuzzleDisplayOrder.Order)
      if (auto game = std::ranges::find(games, shown, &Wire::GameMode::Type); game != games.end())
        day.GameModes.push_back(*game);
  }
  Month = std::move(month);
}

}
