#pragma once
#include <string>

#include "pelto/app/PauseListener.h"

namespace Pelto {

class IBaseApplicationServiceHandler {
public:
  virtual void ResetApp() = 0;  // ends this run and starts a new one
  virtual void OpenUrl(const std::string& url) = 0;

  // Called when an answer of the server concerns the whole game and not only one call.
  virtual void OnMessageReceived(const std::string& message) = 0;
  virtual void OnNeedToUpdateApp() = 0;
  virtual void AppInMaintenance() = 0;
  virtual void InvalidPlayer() = 0;

  virtual void RegisterPauseListener(IPauseListener&) = 0;
  virtual void UnRegisterPauseListener(IPauseListener&) = 0;
  [[nodiscard]] virtual std::shared_ptr<SkipPauseKey> SkipPause(
      std::source_location = std::source_location::current()) = 0;
  // Holds until the player returns.
  virtual void SkipPauseOnce(std::source_location = std::source_location::current()) = 0;

protected:
  ~IBaseApplicationServiceHandler() = default;
};

}
