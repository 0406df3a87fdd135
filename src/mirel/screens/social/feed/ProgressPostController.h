#pragma once
#include "mirel/screens/social/players/FollowButtonController.h"
#include "mirel/screens/social/players/ProfileMainInfo.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Social {

struct FeedEntry {
  enum class LikeState { Possible, UnderWay, Given };

  Social::Post Post;
  LikeState Like{};
  bool OffersFollow = false;  // the player didn't follow the author when the feed was fetched
};

Words CalculatePostTime(TimeSpan age);  // the age in whole days, hours or minutes

class ProgressPostController : public Component {
public:
  void Describe(const FeedEntry&);

  ProfileMainInfo Author;
  Ref<TextController> Time, Message, NumberOfLikes, NumberOfLikesGiven;
  Ref<DsImageSolid> Patch;
  Ref<RemotePicture> Picture;
  std::vector<Ref<ButtonController>> ProfileButtons;
  Ref<ButtonController> LikeButton;
  Ref<Node> Liked;
  Ref<FollowButtonController> FollowButton;
};

}
