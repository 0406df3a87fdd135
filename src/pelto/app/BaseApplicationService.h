/*
 * Stands between the services and the application: requests to restart, to open an address or to
 * handle pauses go to the handler, and answers of the API come in through OnApiResponse. The
 * handler is held by reference and must outlive this service.
 */
#pragma once
#include "pelto/app/IBaseApplicationServiceHandler.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// Reacts to answers of the server that concern the whole game, such as that it is closed for maintenance.
class BaseApplicationService : public BaseService,
                               public IBootable,
                               public IApiResponseListener,
                               public IExternalUrlHandler {
public:
  BaseApplicationService(const ServiceUtils&, IBaseApplicationServiceHandler&);
  ~BaseApplicationService() override;

  std::string GetVersionAndBuildNumber() const;  // "v1.2.3 (45)"
  void ResetApp() { applicationServiceHandler_.ResetApp(); }
  void OpenUrl(const std::string& url) override { applicationServiceHandler_.OpenUrl(url); }

  void RegisterPauseListener(IPauseListener& listener) { applicationServiceHandler_.RegisterPauseListener(listener); }
  void UnRegisterPauseListener(IPauseListener& l) { applicationServiceHandler_.UnRegisterPauseListener(l); }
  // The skip lasts only while the caller keeps the key, so the result can't be ignored. The
  // location is a default argument, which names the code that calls this method; without passing
  // it on, the key would name this class instead.
  [[nodiscard]] std::shared_ptr<SkipPauseKey> SkipPause(std::source_location caller = std::source_location::current()) {
    return applicationServiceHandler_.SkipPause(caller);
  }
  void SkipPauseOnce(std::source_location caller = std::source_location::current()) {
    applicationServiceHandler_.SkipPauseOnce(caller);
  }

  void OnApiResponse(const ApiResponse<>&) override;

private:
  IBaseApplicationServiceHandler& applicationServiceHandler_;
  // It is never set back, so a new announcement needs a new service, as after a restart.
  bool inMaintenanceOrForceUpdate_ = false;  // the player was told already
};

}
