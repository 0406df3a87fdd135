#pragma once
#include "mirel/services/social/Profiles.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Social {

struct PlayerLikeList;

class SocialFeedService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadPosts();  // loads the liked posts, and forgets likes older than two weeks

  // The newest posts come first. The configuration can say that the feed is fetched only once in a run.
  Task<ServiceResponse<std::vector<Post>>> Get();

  bool HasPlayerLikedPost(const Guid& post) const;
  Task<ServiceResponse<Wire::LikeResultModel>> Like(Post);

  bool ShouldShowFeedTutorial() const;

private:
  std::shared_ptr<PlayerLikeList> likes_;
  std::optional<std::vector<Post>> cachedFeed_;
};

}
