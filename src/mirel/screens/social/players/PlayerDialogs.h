/*
 * Declares the dialogs for other players' profiles and the profile page that both of them use. The
 * templates fill the public references, and the two functions at the end pair a template with a
 * step that calls Init. The page loads and shows a profile, while the dialog around it decides
 * what happens on Back, on Close and after a failed load.
 */
#pragma once
#include "mirel/screens/social/players/FollowerController.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Social {

class ProfileController;

class OtherPlayerProfileController : public Component {
public:
  void Init(IGenericSceneManager&, FollowOrigin);
  Task<bool> Fetch(Guid player);  // also shows the profile; returns false if the player has cancelled
  void Open(const FullOtherProfile&);

  Ref<ProfileController> Profile;
  Ref<FollowButtonController> FollowButton;
  // Hidden in the dialog that has no list, since there is nothing to go back to.
  Ref<ButtonController> BackButton;

private:
  Ref<IGenericSceneManager> screen_;
};

class OtherPlayerModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(Guid player, FollowOrigin);

  Ref<OtherPlayerProfileController> ProfileModal;
  Ref<ButtonController> CloseButton;

private:
  Task<> Load(Guid player);
};

// When the player selects a row, the profile of that player replaces the list.
class FollowerModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(ProfileList, TextKey title);
  // Fills the title, the note and the list, but sets no click handlers. Init calls it last, when
  // the list has its actions.
  void Describe(ProfileList, TextKey title);

  Ref<Node> ListPanel, EmptyNote;
  Ref<TextController> Title;
  Ref<FollowerListController> List;
  Ref<OtherPlayerProfileController> ProfileModal;
  Ref<ButtonController> InviteFriendButton, CloseButton;

private:
  Task<> OpenProfile(Guid player);
  void BackToList();
};

extern const Template<OtherPlayerModalController> OtherPlayerModalTemplate;
extern const Template<FollowerModalController> FollowersModalTemplate;

LegacyModalSceneData OtherPlayerModal(const OtherBaseProfile&, FollowOrigin);
LegacyModalSceneData FollowersModal(ProfileList, TextKey title);

}
