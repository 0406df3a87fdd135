#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/time/DateTime.h"

namespace Wire {
struct PlayerLoginModel;
}

namespace Mirel::Account {

// Signs the player in at every start and on every new day, and passes the server's answer on to the other services.
class LoginService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> Login();
  bool IsFromAnotherDay() const;  // the last login was on another date

private:
  void UpdateServices(const Wire::PlayerLoginModel&);

  DateTime loginDay_;
};

}
