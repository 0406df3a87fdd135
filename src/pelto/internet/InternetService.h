#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

enum class InternetState { Ok = 0, NotOk = 1 };

// Knows whether the game's server can be reached. Before the first check it counts as reachable.
class InternetService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  bool HasInternet() const { return state_ == InternetState::Ok; }
  Task<ServiceResponse<InternetState>> CheckInternet();

  // Checks every 10 seconds. After a failure it checks sooner, and then less and less often.
  void StartChecking();
  void TakeDown();

private:
  Task<> KeepChecking();

  InternetState state_ = InternetState::Ok;
  std::optional<Task<>> checking_;
};

}
