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

// The flags, and what is shown to a player only after so many puzzles.
class GameFlagsService : public CompletedFlags, public IBootable {
public:
  using CompletedFlags::CompletedFlags;

  void LoadFlags();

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
  std::shared_ptr<FacebookGroupModalInfo> facebookGroup_;
  std::shared_ptr<Ads::GameplayBannerDomain> gameplayBanner_;
};

}
