#pragma once
#include "mirel/services/social/PlayerLikeList.h"
#include "pelto/boot/IBootable.h"
#include "pelto/database/Single.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

// What other players have achieved.
class SocialFeedService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadPosts() { Liked = FirstOrNew<PlayerLikeList>(Documents()); }

private:
  std::shared_ptr<PlayerLikeList> Liked;
};

}
