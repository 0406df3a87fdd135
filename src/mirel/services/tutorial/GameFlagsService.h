#pragma once
#include "mirel/services/flags/CompletedFlags.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/boot/IBootable.h"

namespace Wire {
struct PlayerBadgeModel;
struct RewardModel;
}
namespace Mirel::Ads {
struct GameplayBannerDomain;
}

namespace Mirel::Tutorial {

struct FacebookGroupModalInfo;

// Decides what a player sees only once, or only after some puzzles.
class GameFlagsService : public CompletedFlags, public IBootable {
public:
  using CompletedFlags::CompletedFlags;

  void LoadFlags();

  static FlagType GetFlagTypeByGameMode(PuzzleType, PuzzlePlayMode);  // throws if there is no tutorial
  bool TutorialCompleted(const BasePuzzle&) const;

  // Returns true once for each number of played puzzles that the configuration lists.
  bool CanShowGoToSocialModal();

  void GameCompleted();  // counts the games until the invitation to the players' group
  bool CanShowFacebookGroupModal() const;
  void ShowFacebookGroupModal();
  Task<ServiceResponse<Wire::PlayerBadgeModel>> AcceptFacebookGroupModal();
  Task<ServiceResponse<Wire::RewardModel>> AcceptFeedbackSurveyModal();

  void AddPuzzleToBannerDomain(const BasePuzzle&);  // ignores puzzles that aren't daily
  int GetCompletedDailyPuzzles(PuzzleType) const;

private:
  std::shared_ptr<FacebookGroupModalInfo> facebookGroup_;
  std::shared_ptr<Ads::GameplayBannerDomain> gameplayBanner_;
};

}
