#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

enum class InternetState { Ok = 0, NotOk = 1 };

// Whether the game's server can be reached. Until the first check it counts as reachable.
class InternetService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  bool HasInternet() const { return state_ == InternetState::Ok; }
  Task<ServiceResponse<InternetState>> CheckInternet();

  // Every 10 seconds while all is well. After a failure sooner, then ever more seldom.
  void StartChecking();
  void TakeDown();

private:
  Task<> KeepChecking();

  InternetState state_ = InternetState::Ok;
  std::optional<Task<>> checking_;
};

}
