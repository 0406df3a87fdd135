#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Pelto {
class ConsentManagerPlatform;
}

namespace Mirel::Debug {

class DebugService : public BaseService {
public:
  using BaseService::BaseService;

  bool Enabled() const { return enabled_; }
  void SwitchDebugEnabledState();

  // Shares the lines as a file. Its name consists of `kind`, the game's version, the system and the time.
  void ShareLines(std::string_view kind, std::vector<std::string> lines);
  std::string CommitHash() const;  // empty if the build has no commit
  std::shared_ptr<ConsentManagerPlatform> NewConsentPlatform() const;

  Signal<bool /*enabled*/> OnDebugStateChanged;
  std::function<void()> Crash;

private:
  bool enabled_ = true;
};

enum class DisableMode {
  Hide,  // the node still takes presses
  Disable,
};

void FollowDebugVisibility(Node&, DebugService&, DisableMode);

}
