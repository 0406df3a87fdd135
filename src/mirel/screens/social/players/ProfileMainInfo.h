#pragma once
#include "mirel/services/social/Profiles.h"
#include "mirel/widgets/images/RemotePicture.h"

namespace Mirel::Social {

// Shows the avatar with this number, or the picture at the address. If the number is unknown, another picture is shown.
void ShowAvatar(RemotePicture&, int number, const Wire::ImageModel&);
void SetProfileImage(RemotePicture&, const BaseProfile&);

struct ProfileMainInfo {
  Builder AddUsername(Builder& ui, std::string_view style);
  void AddId(Builder& ui);

  void SetProfileInfo(const BaseProfile&);

  Ref<RemotePicture> Avatar;
  Ref<TextController> Username, Id;  // `Id` may be null
  Ref<Node> VerifiedMark;
  int NameCharacterLimit = 0;
};

}
