#pragma once
#include "mirel/services/levels/Experience.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel {
struct BasePuzzle;
}

namespace Mirel::Levels {

class PlayerLevelService : public BaseService {
public:
  using BaseService::BaseService;

  // Empty before the login.
  const std::optional<Wire::PlayerLevelModel>& CurrentPlayerLevel() const { return currentPlayerLevel_; }
  const std::optional<Wire::PlayerLevelModel>& PreviousPlayerLevel() const { return previousPlayerLevel_; }
  PlayerLevelUpAnimationData GetLevelUpAnimationData() const;
  bool ShouldShowLevelUpModal() const;  // true if the coins for a new level wait in the wallet

  // After these two functions there is no change of level to show.
  void SetLevel(const Wire::PlayerLevelModel&);
  Task<ServiceResponse<Wire::PlayerLevelModel>> RequestPlayerLevel();

  void UpdatePlayerLevel(const Wire::XpComputeResultModel&);
  Task<ServiceResponse<Wire::XpComputeResultModel>> GetAdditionalXp(int xpGained);
  // The experience of today's puzzles also counts for the weekly leaderboard.
  Task<ServiceResponse<Wire::XpComputeResultModel>> GetAdditionalXpFromPuzzle(int xpGained,
                                                                              std::shared_ptr<const BasePuzzle>);

  Signal<const Wire::GiveMeXpResultModel&> OnAdditionalXp;  // MissionsService then updates the missions and the level

private:
  void ReportDailyXp(int totalXp);

  std::optional<Wire::PlayerLevelModel> currentPlayerLevel_, previousPlayerLevel_;
  int latestBonusXp_ = 0;
};

}
