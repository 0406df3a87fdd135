#pragma once
#include "mirel/services/social/ProfileService.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Social {

// When the server has answered, all buttons for that player change. If the call fails, nothing happens.
class FollowButtonController : public ButtonController {
public:
  static FollowButtonController& Add(Builder& ui, float height = 46);

  void Init(ProfileService&, FollowOrigin);
  void SetProfile(const OtherBaseProfile&);

private:
  Task<> OnClickFollowButton();
  void ShowFollowed(bool);

  Ref<DsImage> icon_;
  Ref<ProfileService> profiles_;
  FollowOrigin origin_{};
  Guid player_;
  bool followed_ = false;
};

}
