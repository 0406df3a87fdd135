#pragma once
#include "mirel/services/analytics/AppsFlyerService.h"
#include "pelto/boot/IBootable.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

class InviteFriendsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
  static constexpr const char* PlayerCodeKey = "code";

  int InviteFriendsCoinsValue() const;        // for each friend who joins
  LinkParameters GetShareParameters() const;  // works only after the player's own profile was fetched

  void CreateAppsFlyerListeners();  // does nothing if an invitation was already redeemed on this device

  // `data` is a JSON object with the link's parameters. The player isn't told whether it worked.
  Task<> AddFriendFromAppsFlyerLink(Analytics::Source, std::string data);

private:
  Task<> Redeem(std::string code);
  Task<ServiceResponse<bool>> IsOwnCode(std::string code);
  void KeepConversion(bool used, std::string waitingCode = {});
};

}
