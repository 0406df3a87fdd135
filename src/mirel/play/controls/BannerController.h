#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/ads/BaseBannerController.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Play {

// The first daily puzzles that a player plays of each game have no banner.
class BannerController : public Ads::BaseBannerController {
public:
  void Init(IGenericSceneManager&, const BasePuzzle&);
  void RegisterDailyPuzzlePlayed();

private:
  IGenericSceneManager* screen_ = nullptr;
  const BasePuzzle* puzzle_ = nullptr;
};

}
