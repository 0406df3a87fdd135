#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Missions {

// Invites the player to the players' group, once. Joining opens the group's page and wins a badge.
class FacebookGroupModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(IGenericSceneManager& opener, std::string origin);

  Ref<ButtonController> JoinButton, CloseButton;

private:
  void Decline();
  Task<> Join();

  IGenericSceneManager* opener_ = nullptr;
  std::string origin_;
};

extern const Template<FacebookGroupModalController> FacebookGroupTemplate;

// Opens the invitation if it is due. `origin` is reported: "home" or "puzzle_complete".
bool TryToShowFacebookGroup(IGenericSceneManager& screen, std::string origin);

}
