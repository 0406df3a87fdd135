#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Debug {

// Damages one store, so that the next start meets a broken file. A store that is missing or too short is an error.
class DebugBootService : public BaseService {
public:
  using BaseService::BaseService;

  void BreakMigration() const;
  void BreakLocalGameConfig() const;

private:
  void BreakDataMapper(std::string_view storeName) const;
};

}
