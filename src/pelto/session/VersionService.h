/*
 * Gives services access to the stored version record.
 */
#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "pelto/session/AppVersion.h"

namespace Pelto {

class VersionService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SetCurrentSessionVersion();
  void UpdateLastBootedVersion();

  /* Must not be called before SetCurrentSessionVersion, because version_ is null until then. */
  const AppVersion& Version() const { return *version_; }

private:
  std::shared_ptr<AppVersion> version_;
};

}
