#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

// Whom the player follows, and who follows him.
class FriendsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
};

}
