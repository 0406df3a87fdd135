#pragma once
#include <deque>
#include <set>

#include "mirel/services/puzzle/BasePuzzle.h"
#include "mirel/services/tutorial/FlagType.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Wire {
struct PlayerBadgeModel;
struct RewardModel;
}
namespace Mirel::Ads {
struct GameplayBannerDomain;
}

namespace Mirel::Tutorial {

struct FacebookGroupModalInfo;

// What the player has been shown already. The server keeps the flags, so they follow the player to another device.
class GameFlagsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadFlags();

  bool CheckFlagCompleted(FlagType) const;
  bool CheckFlagNotCompleted(FlagType flag) const { return !CheckFlagCompleted(flag); }
  // It counts at once, and is sent until the server has it. Completing a flag again changes nothing.
  void CompleteFlag(FlagType);

  static FlagType GetFlagTypeByGameMode(PuzzleType, PuzzlePlayMode);  // an error where there is no tutorial
  bool TutorialCompleted(const BasePuzzle&) const;

  // True once for each number of played puzzles that the configuration names.
  bool CanShowGoToSocialModal();

  void GameCompleted();  // counts towards the invitation to the players' group
  bool CanShowFacebookGroupModal() const;
  void ShowFacebookGroupModal();
  Task<ServiceResponse<Wire::PlayerBadgeModel>> AcceptFacebookGroupModal();
  Task<ServiceResponse<Wire::RewardModel>> AcceptFeedbackSurveyModal();

  void AddPuzzleToBannerDomain(const BasePuzzle&);  // only daily puzzles count
  int GetCompletedDailyPuzzles(PuzzleType) const;

private:
  Task<> SendFlags();

  std::set<FlagType> completedInThisRun_;
  std::deque<FlagType> unsent_;
  Task<> sending_ = Ready();
  std::shared_ptr<FacebookGroupModalInfo> facebookGroup_;
  std::shared_ptr<Ads::GameplayBannerDomain> gameplayBanner_;
};

}
