/*
 * Loads or creates the version record, and saves it once a boot is recorded.
 */
#include "pelto/session/VersionService.h"

#include "pelto/database/Single.h"

namespace Pelto {

void VersionService::SetCurrentSessionVersion() {
  version_ = First<AppVersion>(Documents());
  if (!version_) version_ = std::make_shared<AppVersion>();
  version_->SetCurrentApplicationVersion(Settings().Version);
}

// Needs SetCurrentSessionVersion first, which fills version_.
void VersionService::UpdateLastBootedVersion() {
  version_->UpdateLastBootedVersion();
  Save(Documents(), version_);
}

}
