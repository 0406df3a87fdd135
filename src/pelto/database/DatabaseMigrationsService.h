#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// Brings the player's documents to the layout of this version, before anybody reads them.
class DatabaseMigrationsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  ServiceResponse<> Migrate();
};

}
