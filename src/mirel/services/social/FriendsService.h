#pragma once
#include "mirel/services/social/Profiles.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

// The server decides the order of the lists.
class FriendsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<ProfileList>> ProfileSearch(std::string text, int limit);
  Task<ServiceResponse<ProfileList>> ProfileSuggestions();
};

}
