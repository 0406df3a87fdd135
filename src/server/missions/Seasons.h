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

  std::vector<Wire::PlayerMissionModel> Current();    // all that have not ended, completed ones too
  std::optional<Wire::PlayerMissionModel> Ongoing();  // the one that began last
  // Nothing if there is no such season. One that was started before stays as it is.
  std::optional<Wire::PlayerMissionModel> Start(std::string_view season);

  void AddXp(int xp);  // a goal that is reached gives its badge, and puts a receivable into the wallet
  std::vector<Wire::MissionAddXpResultModel> LastGain();

private:
  struct Run {
    std::string Season;
    int Year = 0;  // 0 for one that doesn't return
    DateTime Ends;
    int Xp = 0, PreviousXp = 0;
  };

  void Begin(const Season&, int year, DateTime ends);
  std::vector<Run> Runs() const;
  std::vector<Run> CurrentRuns();  // begins this month's
  const Season& SeasonOf(const Run& run) const { return *MissionCatalog::Of(call_).FindSeason(run.Season); }
  Goal GoalOf(const Run&) const;
  Wire::PlayerMissionModel Describe(const Run&) const;

  const Call& call_;
};

}
