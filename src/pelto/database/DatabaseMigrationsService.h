/*
 * Declares the service that brings the stored documents to the present layout.
 */
#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

class DatabaseMigrationsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  ServiceResponse<> Migrate();
};

}
