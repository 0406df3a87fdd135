#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

// Brings friends into the game.
class InviteFriendsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Nobody here tells a new player's invitation.
  void CreateAppsFlyerListeners() {}

  LinkParameters GetShareParameters() const;  // of the link that invites
};

}
