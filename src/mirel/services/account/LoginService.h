#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Wire {
struct PlayerLoginModel;
}

namespace Mirel::Account {

// Signs the player in at every start, and gives each service what it has to know of him.
class LoginService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> Login();

private:
  void UpdateServices(const Wire::PlayerLoginModel&);
};

}
