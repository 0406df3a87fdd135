#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// Changes the stored documents to the layout of this version, before anything reads them.
class DatabaseMigrationsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  ServiceResponse<> Migrate();
};

}
