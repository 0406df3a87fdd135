#pragma once
#include "mirel/services/ads/GameplayBannerDomain.h"
#include "mirel/services/tutorial/FacebookGroupModalInfo.h"
#include "mirel/services/tutorial/GoToSocialData.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Tutorial {

enum class FlagType { FlameTutorial = 11 };

// What the player has been shown already.
class GameFlagsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadFlags();
  bool CheckFlagNotCompleted(FlagType) const { return true; }

private:
  std::shared_ptr<FacebookGroupModalInfo> FacebookGroup;
  std::shared_ptr<GoToSocialData> GoToSocial;
  std::shared_ptr<Ads::GameplayBannerDomain> GameplayBanner;
};

}
