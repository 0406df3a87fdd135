/*
 * Stores the XP that a player gathers in seasonal missions and builds the models that describe
 * them. AddXp and the lists of current missions go through CurrentRuns, which first inserts the
 * mission of this month and then drops the runs that have ended. AddXp keeps the former XP beside
 * the new one in the same row, and LastGain compares the two, so it describes the latest AddXp.
 */
#include "server/missions/Seasons.h"

#include "server/coins/Wallet.h"
#include "server/store/Database.h"

namespace Server {

using Wire::SeasonalMissionState;

const char* const Seasons::Tables = R"(
  CREATE TABLE IF NOT EXISTS seasons (
    player TEXT REFERENCES players ON DELETE CASCADE,
    season TEXT,
    year INTEGER,
    ends TEXT,
    xp INTEGER,
    previous_xp INTEGER,
    PRIMARY KEY (player, season, year));)";

// An existing row stays as it is, so beginning a mission again resets neither its XP nor its end.
void Seasons::Begin(const Season& season, int year, DateTime ends) {
  database_.Run("INSERT OR IGNORE INTO seasons (player, season, year, ends, xp, previous_xp) VALUES (?, ?, ?, ?, 0, 0)",
                player_, season.Name, year, ends);
}

std::vector<Seasons::Run> Seasons::Runs() const {
  auto runs = database_.Rows<Run>(
      "SELECT season, year, ends, xp, previous_xp FROM seasons WHERE player = ? ORDER BY rowid", player_);
  const auto& catalog = MissionCatalog::Of(call_);
  // SeasonOf dereferences what FindSeason returns, so a run whose season is no longer in the
  // catalog must not get out of here.
  std::erase_if(runs, [&](const Run& run) { return !catalog.FindSeason(run.Season); });
  return runs;
}

std::vector<Seasons::Run> Seasons::CurrentRuns() {
  auto today = call_.Now.ToLocal();
  // The mission ends when the next month begins on the local clock: on any day in March that is 1
  // April.
  DateTime first(today.Year(), today.Month(), 1, TimeSpan::Zero, DateTimeKind::Local);
  for (const auto& season : MissionCatalog::Of(call_).Seasons)
    if (season.Month == today.Month()) Begin(season, today.Year(), first.AddMonths(1).ToUtc());

  auto runs = Runs();
  std::erase_if(runs, [&](const Run& run) { return run.Ends <= call_.Now; });
  return runs;
}

// The badge of a month has the year in its name, so that it can be won again every year.
Goal Seasons::GoalOf(const Run& run) const {
  auto goal = SeasonOf(run).Goal;
  if (run.Year > 0) goal.Badge.Identifier += fmt::format("-{}", run.Year);
  return goal;
}

Wire::PlayerMissionModel Seasons::Describe(const Run& run) const {
  auto goal = GoalOf(run);
  // Both ids are derived from the badge instead of being stored. The first one also depends on the
  // player.
  return {
      .Id = Guid::FromName(player_, goal.Badge.Identifier),
      .MissionId = Guid::FromName(Guid::One, "season/" + goal.Badge.Identifier),
      .Name = goal.Badge.Name,
      .Description = goal.Badge.Description,
      .CurrentXp = run.Xp,
      .XpGoal = goal.Amount,
      .EndDate = run.Ends,
      .State = run.Xp >= goal.Amount ? SeasonalMissionState::Completed : SeasonalMissionState::Ongoing,
      .Type = SeasonOf(run).Type,
      .Reward = goal.Reward(call_),
  };
}

std::vector<Wire::PlayerMissionModel> Seasons::Current() {
  std::vector<Wire::PlayerMissionModel> missions;
  for (const auto& run : CurrentRuns()) missions.push_back(Describe(run));
  return missions;
}

std::optional<Wire::PlayerMissionModel> Seasons::Ongoing() {
  for (auto missions = Current(); const auto& mission : std::views::reverse(missions))
    if (mission.State == SeasonalMissionState::Ongoing) return mission;
  return {};
}

std::optional<Wire::PlayerMissionModel> Seasons::Start(std::string_view name) {
  const auto* season = MissionCatalog::Of(call_).FindSeason(name);
  if (!season || season->Month != 0) return {};
  Begin(*season, /*year=*/0, call_.Now.AddDays(DaysAfterCode));
  // This doesn't use CurrentRuns, because a mission that was started before may have ended, and it
  // must still be found.
  auto runs = Runs();
  return Describe(*std::ranges::find(runs, name, &Run::Season));
}

void Seasons::AddXp(int xp) {
  Player player{database_, player_};
  for (const auto& run : CurrentRuns()) {
    auto goal = GoalOf(run);
    // With a goal of 100, 90 XP and 30 more become 100. The outer max keeps a run that is already
    // above its goal from losing XP.
    int reached = std::max(run.Xp, std::min(run.Xp + xp, goal.Amount));
    // SQL evaluates the right sides with the old row, so previous_xp gets the XP from before this
    // call. In a full mission both become equal, and LastGain leaves it out.
    database_.Run("UPDATE seasons SET previous_xp = xp, xp = ? WHERE player = ? AND season = ? AND year = ?", reached,
                  player_, run.Season, run.Year);
    // Only the call that lifts the run from below the goal to the goal gets past this line, so the
    // reward is given once.
    if (run.Xp >= goal.Amount || reached < goal.Amount) continue;

    Badges(player).Award(call_, goal.Badge);
    Wallet(player).AddReceivable(goal.Coins, Wire::ReceivableSourceId::Mission);
  }
}

std::vector<Wire::MissionAddXpResultModel> Seasons::LastGain() {
  std::vector<Wire::MissionAddXpResultModel> gains;
  for (const auto& run : CurrentRuns())
    if (run.Xp > run.PreviousXp)
      gains.push_back({.Mission = Describe(run),
                       .PreviousXp = run.PreviousXp,
                       .XpGained = run.Xp - run.PreviousXp,
                       .Completed = run.Xp >= SeasonOf(run).Goal.Amount});
  return gains;
}

}
