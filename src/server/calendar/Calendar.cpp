/*
 * Builds the calendar of a month and awards the prizes for days on which enough puzzles were
 * completed. Both tasks read the statuses from `Plays`, where the key consists of game, mode and
 * day. `MonthOf` fetches the statuses of the whole month at once and describes each day from them,
 * while `AwardDayPrizes` counts the completed puzzles of a single day against both targets.
 */
#include "server/calendar/Calendar.h"

#include "server/Deeds.h"
#include "server/api/Registry.h"
#include "server/games/Games.h"
#include "server/prizes/Prizes.h"
#include "server/puzzles/Plays.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

struct Target {
  Wire::PrizeType Prize{};
  int Puzzles = 0;  // completed puzzles of one day, won or lost; regular and hard ones count separately
  int Coins = 0, Xp = 0;
};
constexpr Target Goal{.Prize = Wire::PrizeType::Meta, .Puzzles = 3, .Coins = 50, .Xp = 20};
constexpr Target Star{.Prize = Wire::PrizeType::Estrela, .Puzzles = 5, .Coins = 100, .Xp = 40};

struct MonthRequest {
  DateTimeOffset Date;  // any day of the month
};
BOOST_DESCRIBE_STRUCT(MonthRequest, (), (Date))

Wire::CalendarioDiaModel DescribeDay(DateTime date, std::span<const Wire::PuzzleType> offered,
                                     const Plays::Statuses& statuses) {
  // A puzzle that has no entry in the map hasn't been started.
  auto statusOf = [&](Wire::PuzzleType game, Mode mode) {
    auto found = statuses.find({game, mode, DayOf(date)});
    return found == statuses.end() ? Wire::PuzzleStatus::NotStarted : found->second;
  };

  Wire::CalendarioDiaModel day{.Date = date, .TargetPuzzles = Goal.Puzzles, .TargetPuzzlesEstrela = Star.Puzzles};
  for (const auto& game : Games()) {
    auto regular = statusOf(game.Type, Mode::Regular);
    auto hard = statusOf(game.Type, Mode::Hard);
    if (std::ranges::count(offered, game.Type))
      day.GameModes.push_back({.Type = game.Type, .Status = regular, .HardModeStatus = hard});
    // A game adds 0, 1 or 2 to the count. This stands outside the check above, so completed
    // puzzles still count if their game isn't offered.
    day.CurrentPuzzles += (regular == Wire::PuzzleStatus::Completed) + (hard == Wire::PuzzleStatus::Completed);
  }
  return day;
}

Wire::CalendarioModel GetMonth(const Call& call, const Player& player, const MonthRequest& request) {
  return MonthOf(call, player, request.Date.Date());
}

}

Wire::CalendarioModel MonthOf(const Call& call, const Player& player, DateTime date) {
  // The day within the month is dropped: 17 May becomes 1 May.
  DateTime first(date.Year(), date.Month(), 1, TimeSpan::Zero, DateTimeKind::Utc);
  int length = DateTime::DaysInMonth(date.Year(), date.Month());
  // Days are consecutive numbers and both ends are included: a month of 30 days that starts on day
  // n ends on day n + 29.
  auto statuses = Plays(player).DailyStatuses(DayOf(first), DayOf(first) + length - 1);

  auto offered = GamesOffered(call);
  Wire::CalendarioModel month;
  for (int i = 0; i < length; ++i) month.Days.push_back(DescribeDay(first.AddDays(i), offered, statuses));
  return month;
}

void AwardDayPrizes(const Call& call, const Player& player, Day day) {
  auto statuses = Plays(player).DailyStatuses(day, day);
  auto completed = std::ranges::count(statuses, Wire::PuzzleStatus::Completed, &Plays::Statuses::value_type::second);
  // With 4 completed puzzles only `Goal` is met, with 5 both are. `Goal` then comes up again, but
  // `isNew` keeps a prize that was given earlier from being announced a second time.
  for (const auto& target : {Goal, Star}) {
    if (completed < target.Puzzles) continue;
    bool isNew = Prizes(player).Award({.Type = target.Prize, .Occasion = day, .Coins = target.Coins, .Xp = target.Xp});
    if (isNew) Announce(call, player, Deeds::DayTargetMet{target.Prize});
  }
}

void RegisterCalendar(Registry& registry) { registry.Add(Wire::MirelApiEndpoint.DailyPuzzleGet, GetMonth); }

}
