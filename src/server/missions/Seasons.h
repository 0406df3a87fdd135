#pragma once
#include "server/missions/Catalog.h"
#include "wire/Progress.h"

namespace Server {

// A player's seasonal missions: the one of this month, and those that promo codes have started.
class Seasons : public PlayerStore {
public:
  static const char* const Tables;
  static constexpr int DaysAfterCode = 7;

  Seasons(const Call& call, const Player& player) : PlayerStore(player), call_(call) {}

  std::vector<Wire::PlayerMissionModel> Current();    // all missions that haven't ended, including completed ones
  std::optional<Wire::PlayerMissionModel> Ongoing();  // the mission that was begun last
  // Returns nothing if there is no such season. If the mission was started before, it doesn't change.
  std::optional<Wire::PlayerMissionModel> Start(std::string_view season);

  void AddXp(int xp);  // completing a mission gives its badge and puts a receivable into the wallet
  std::vector<Wire::MissionAddXpResultModel> LastGain();

private:
  struct Run {
    std::string Season;
    int Year = 0;  // 0 for a season that doesn't return every year
    DateTime Ends;
    int Xp = 0, PreviousXp = 0;
  };

  void Begin(const Season&, int year, DateTime ends);
  std::vector<Run> Runs() const;
  std::vector<Run> CurrentRuns();  // also begins the mission of this month
  const Season& SeasonOf(const Run& run) const { return *MissionCatalog::Of(call_).FindSeason(run.Season); }
  Goal GoalOf(const Run&) const;
  Wire::PlayerMissionModel Describe(const Run&) const;

  const Call& call_;
};

}
