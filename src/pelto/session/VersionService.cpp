#include "pelto/session/VersionService.h"

#include "pelto/database/Single.h"

namespace Pelto {

void VersionService::SetCurrentSessionVersion() {
  Current = First<AppVersion>(Documents());
  if (!Current) Current = std::make_shared<AppVersion>();
  Current->SetCurrentApplicationVersion(Settings().Version);
}

void VersionService::UpdateLastBootedVersion() {
  Current->UpdateLastBootedVersion();
  Save(Documents(), Current);
}

}
