/*
 * Stores how far each player has come in the missions that never end: the amount reached and the
 * number of goals claimed. Counting writes rows by mission name. Reading goes through `Load`,
 * which follows the catalog: a mission without a row stands at zero, and a row without a mission
 * is left out. Two flags remember what the next answers need: `changed` for `TakeChanged` and
 * `in_last_claim` for `LastClaim`.
 */
#include "server/missions/FixedMissions.h"

#include "server/store/Database.h"

namespace Server {

using Wire::MissionState;

namespace {

// With goals of 5 and 10 and an amount of 7, the state is ToCollect with nothing claimed,
// InProgress after one claim and Completed after two. Claiming doesn't lower the amount.
MissionState StateOf(const Mission& mission, int amount, int claimed) {
  if (claimed >= std::ssize(mission.Goals)) return MissionState::Completed;
  return amount >= mission.Goals[claimed].Amount ? MissionState::ToCollect : MissionState::InProgress;
}

// Once all goals are claimed the index is one past the end, and the last goal stands in. A mission
// must have at least one goal, which `ReadMissions` provides.
const Goal& GoalAt(const Mission& mission, int index) {
  return mission.Goals[std::min(index, int(mission.Goals.size()) - 1)];
}

}

// A new row counts as changed by default, so the inserts below needn't set the flag.
const char* const FixedMissions::Tables = R"(
  CREATE TABLE IF NOT EXISTS missions (
    player TEXT REFERENCES players ON DELETE CASCADE,
    mission TEXT,
    amount INTEGER,
    claimed INTEGER DEFAULT 0,
    changed INTEGER DEFAULT TRUE,
    in_last_claim INTEGER DEFAULT FALSE,
    PRIMARY KEY (player, mission));)";

void FixedMissions::CountOne(std::string_view mission) {
  database_.Run(R"(INSERT INTO missions (player, mission, amount) VALUES (?, ?, 1)
                   ON CONFLICT DO UPDATE SET amount = amount + 1, changed = TRUE)",
                player_, mission);
}

void FixedMissions::RaiseTo(std::string_view mission, int amount) {
  // The condition skips the whole update for a lower or equal amount. After a record of 7, a 5
  // changes nothing and doesn't mark the mission as changed.
  database_.Run(R"(INSERT INTO missions (player, mission, amount) VALUES (?, ?, ?)
                   ON CONFLICT DO UPDATE SET amount = excluded.amount, changed = TRUE WHERE excluded.amount > amount)",
                player_, mission, amount);
}

FixedMissions::Standing FixedMissions::Load() const {
  auto stored = database_.Rows<Progress>(
      "SELECT mission, amount, claimed, changed, in_last_claim FROM missions WHERE player = ?", player_);
  // The pairs refer to the catalog's own missions, not to copies. That is why `ToCollect` and
  // `LastClaim` can return pointers that outlive this list.
  Standing all;
  for (const auto& mission : Missions()) {
    auto found = std::ranges::find(stored, mission.Name, &Progress::Mission);
    all.emplace_back(mission, found == stored.end() ? Progress{mission.Name} : *found);
  }
  return all;
}

FixedMissions::Progress FixedMissions::Load(const Mission& mission) const {
  for (const auto& [other, progress] : Load())
    if (other.Name == mission.Name) return progress;
  return {};
}

Wire::PlayerFixedMissionModel FixedMissions::Describe(const Mission& mission) const {
  return Describe(mission, Load(mission));
}

Wire::PlayerFixedMissionModel FixedMissions::Describe(const Mission& mission, const Progress& progress) const {
  // The number of claimed goals is also the index of the next one. The value shown stops at that
  // goal: 12 of 10 is sent as 10.
  const auto& goal = GoalAt(mission, progress.Claimed);
  return {
      .Achievement = mission.Id(),
      .Value = std::min(progress.Amount, goal.Amount),
      .Hidden = mission.Secret,
      .CurrentGoal = {goal.Badge.Name, goal.Badge.Description, goal.Amount, goal.Reward(call_)},
      .State = StateOf(mission, progress.Amount, progress.Claimed),
  };
}

FixedMissions::Models FixedMissions::All() const {
  Models all;
  for (const auto& [mission, progress] : Load()) all.push_back(Describe(mission, progress));
  return all;
}

FixedMissions::Models FixedMissions::TakeChanged(bool isRepetition) {
  Models changed;
  for (const auto& [mission, progress] : Load())
    if (progress.Changed || isRepetition) changed.push_back(Describe(mission, progress));
  // The flags are cleared after the list is built, for a repetition too. A second call returns
  // nothing new unless it is marked as a repetition.
  database_.Run("UPDATE missions SET changed = FALSE WHERE player = ? AND changed", player_);
  return changed;
}

std::vector<const Mission*> FixedMissions::ToCollect() const {
  std::vector<const Mission*> ready;
  for (const auto& [mission, progress] : Load())
    if (StateOf(mission, progress.Amount, progress.Claimed) == MissionState::ToCollect) ready.push_back(&mission);
  return ready;
}

void FixedMissions::Claim(const std::vector<const Mission*>& missions) {
  // Clears the marks of the claim before, so that `LastClaim` returns this one alone. An empty
  // list would erase them without setting new ones.
  database_.Run("UPDATE missions SET in_last_claim = FALSE WHERE player = ?", player_);
  // Each mission moves on by one goal. If the amount also reaches the next goal, the mission is to
  // collect again.
  for (const auto* mission : missions)
    database_.Run(R"(UPDATE missions SET claimed = claimed + 1, changed = TRUE, in_last_claim = TRUE
                     WHERE player = ? AND mission = ?)",
                  player_, mission->Name);
}

std::vector<const Goal*> FixedMissions::LastClaim() const {
  std::vector<const Goal*> goals;
  // `Claim` has already raised the number, so the goal it paid for is one place back.
  for (const auto& [mission, progress] : Load())
    if (progress.InLastClaim) goals.push_back(&GoalAt(mission, progress.Claimed - 1));
  return goals;
}

const Goal* FixedMissions::LastClaimed(const Mission& mission) const {
  int claimed = Load(mission).Claimed;
  return claimed > 0 ? &GoalAt(mission, claimed - 1) : nullptr;
}

}
