/*
 * Lets the player write to support, either about a server response, which may be absent, or about
 * an exception in a named boot object.
 */
#pragma once
#include "mirel/services/share/PlayerData.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Share {

class EmailService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SendContactEmail(ContactUsOrigin, const std::optional<ServiceResponse<>>& = {});
  void SendContactEmail(ContactUsOrigin, const std::string& bootObjectName, const std::string& exception);

private:
  void Send(const std::string& subject, PlayerDataRequest);
};

}
