#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/time/DateTime.h"

namespace Wire {
struct PlayerLoginModel;
}

namespace Mirel::Account {

// Signs the player in at every start and on every new day, and gives each service what it has to know of him.
class LoginService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> Login();
  bool IsFromAnotherDay() const;  // the date has changed since the last login

private:
  void UpdateServices(const Wire::PlayerLoginModel&);

  DateTime loginDay_;
};

}
