#pragma once
#include "mirel/services/share/PlayerData.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Share {

// Lets the player write to those who make the game, with what they have to know about his trouble.
class EmailService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SendContactEmail(ContactUsOrigin, const std::optional<ServiceResponse<>>& = {});
  void SendContactEmail(ContactUsOrigin, const std::string& bootObjectName, const std::string& exception);

private:
  void Send(const std::string& subject, PlayerDataRequest);
};

}
