#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Pelto {
class ConsentManagerPlatform;
}

namespace Mirel::Debug {

// The switch that shows or hides the developer's tools, and what they share.
class DebugService : public BaseService {
public:
  using BaseService::BaseService;

  bool Enabled() const { return enabled_; }
  void SwitchDebugEnabledState();

  // As a file whose name is `kind`, the game's version, the system and the time.
  void ShareLines(std::string_view kind, std::vector<std::string> lines);
  std::string CommitHash() const;  // empty if the program has no stamp
  std::shared_ptr<ConsentManagerPlatform> NewConsentPlatform() const;

  Signal<bool /*enabled*/> OnDebugStateChanged;
  std::function<void()> Crash;

private:
  bool enabled_ = true;
};

enum class DisableMode {
  Hide,     // transparent, but it still takes presses
  Disable,  // inactive
};

// Makes the node follow the switch, from now on.
void FollowDebugVisibility(Node&, DebugService&, DisableMode);

}
