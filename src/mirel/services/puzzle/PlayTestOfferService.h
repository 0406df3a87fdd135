#pragma once
#include "mirel/services/puzzle/PlayTestOffer.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Content.h"

namespace Mirel::Puzzle {

// The invitation to try a game that isn't out yet.
class PlayTestOfferService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void Init(const Wire::PlayTestOfferModel&);

private:
  std::shared_ptr<PlayTestOffer> Offer;
  Wire::PlayTestOfferModel Config;
};

}
