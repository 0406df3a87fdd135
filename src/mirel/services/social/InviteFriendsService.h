#pragma once
#include "mirel/services/analytics/AppsFlyerService.h"
#include "pelto/boot/IBootable.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

// Both ends of an invitation: the link that carries the player's code, and redeeming the code of a friend's link.
class InviteFriendsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
  static constexpr const char* PlayerCodeKey = "code";

  int InviteFriendsCoinsValue() const;        // for each friend who joins
  LinkParameters GetShareParameters() const;  // the own profile must have been fetched

  void CreateAppsFlyerListeners();  // unless this device has redeemed an invitation

  // `data` is a JSON object with the link's parameters. The player is told nothing, whatever comes of it.
  Task<> AddFriendFromAppsFlyerLink(Analytics::Source, std::string data);

private:
  Task<> Redeem(std::string code);
  Task<ServiceResponse<bool>> IsOwnCode(std::string code);
  void KeepConversion(bool used, std::string waitingCode = {});
};

}
