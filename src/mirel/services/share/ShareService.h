#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Share {

// What the player shows to friends.
class ShareService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
};

}
