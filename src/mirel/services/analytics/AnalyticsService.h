#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"
#include "wire/api/AnalyticsEvent.h"

namespace Mirel::Analytics {

// Tells the server what players do, so that the game can be made better. What happens before the player has an account
// waits until he has one.
class AnalyticsService : public BaseService, public IPauseListener, public IShutdownListener {
public:
  using BaseService::BaseService;
  using Parameters = std::map<std::string, std::optional<std::string>>;

  void Track(std::string event, Parameters = {});
  void Enable() { Enabled = true; }
  void ForceSend();

  Task<> DidPause() override;
  Task<> DidResume() override { return Ready(); }
  void Shutdown() override { Enabled = false; }

private:
  Task<> Send();

  std::vector<Wire::AnalyticsEvent> Unsent;
  bool Enabled = false;
};

}
