#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

// Signs in with a Facebook account.
class FacebookService : public BaseService {
public:
  using BaseService::BaseService;
};

}
