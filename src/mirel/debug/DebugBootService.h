#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Debug {

// Damages a stored file, so that the next start finds it broken. Fails if the file is missing or too short.
class DebugBootService : public BaseService {
public:
  using BaseService::BaseService;

  void BreakMigration() const;
  void BreakLocalGameConfig() const;

private:
  void BreakDataMapper(std::string_view storeName) const;
};

}
