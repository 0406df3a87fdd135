#pragma once
#include "mirel/services/social/Profiles.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

struct PlayerLikeList;

// What other players have achieved, and which of it the player has liked.
class SocialFeedService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadPosts();  // forgets the likes that are older than two weeks

  // Newest first, without posts of an unknown type. A full feed is held for the rest of the run if so configured.
  Task<ServiceResponse<std::vector<Post>>> Get();

  bool HasPlayerLikedPost(const Guid& post) const;
  Task<ServiceResponse<Wire::LikeResultModel>> Like(Post);

  bool ShouldShowFeedTutorial() const;

private:
  std::shared_ptr<PlayerLikeList> likes_;
  std::optional<std::vector<Post>> cachedFeed_;
};

}
