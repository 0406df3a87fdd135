#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

// How others see the player.
class ProfileService : public BaseService {
public:
  using BaseService::BaseService;

  void SetCurrentFollowers(int count) { CurrentFollowers = count; }
  void SetBootedWithProfile(bool has) { BootedWithProfile = has; }
  bool HasCreatedProfile() const { return BootedWithProfile; }

  std::string Code;  // by which others find the player; empty without a profile

private:
  int CurrentFollowers = 0;
  bool BootedWithProfile = false;
};

}
