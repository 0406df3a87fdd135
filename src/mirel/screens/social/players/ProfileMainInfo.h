#pragma once
#include "mirel/services/social/Profiles.h"
#include "mirel/widgets/images/RemotePicture.h"

namespace Mirel::Social {

// The game's own picture of that number, or the one at the address. An unknown number gets a stand-in.
void ShowAvatar(RemotePicture&, int number, const Wire::ImageModel&);
void SetProfileImage(RemotePicture&, const BaseProfile&);

// Who a player is: picture, name and code. A template puts the parts where it wants them.
struct ProfileMainInfo {
  Builder AddUsername(Builder& ui, std::string_view style);  // a row that more can be added to
  void AddId(Builder& ui);

  void SetProfileInfo(const BaseProfile&);

  Ref<RemotePicture> Avatar;
  Ref<TextController> Username, Id;  // there may be no Id
  Ref<Node> VerifiedMark;
  int NameCharacterLimit = 0;
};

}
