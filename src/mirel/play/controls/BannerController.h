#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/ads/BaseBannerController.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Play {

// The banner above a puzzle. A player's first daily puzzles of each game come without one.
class BannerController : public Ads::BaseBannerController {
public:
  void Init(IGenericSceneManager&, const BasePuzzle&);
  void RegisterDailyPuzzlePlayed();

private:
  IGenericSceneManager* screen_ = nullptr;
  const BasePuzzle* puzzle_ = nullptr;
};

}
