#pragma once
#include "mirel/screens/social/players/FollowButtonController.h"
#include "mirel/screens/social/players/ProfileMainInfo.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Social {

// A post, with what the player has done about it.
struct FeedEntry {
  enum class LikeState { Possible, UnderWay, Given };

  Social::Post Post;
  LikeState Like{};
  bool OffersFollow = false;  // the author wasn't followed when the feed came
};

Words CalculatePostTime(TimeSpan age);  // in whole days, hours or minutes

// Shows one post.
class ProgressPostController : public Component {
public:
  void Describe(const FeedEntry&);

  ProfileMainInfo Author;
  Ref<TextController> Time, Message, NumberOfLikes, NumberOfLikesGiven;
  Ref<DsImageSolid> Patch;
  Ref<RemotePicture> Picture;
  std::vector<Ref<ButtonController>> ProfileButtons;
  Ref<ButtonController> LikeButton;
  Ref<Node> Liked;  // in the place of the button
  Ref<FollowButtonController> FollowButton;
};

}
