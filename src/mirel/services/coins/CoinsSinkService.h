#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Coins {

// What coins can be spent on, and when an ad will do instead.
class CoinsSinkService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SetupSinkDictionary() {}
};

}
