#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Missions {

// Invites the player once to read the group's page, which gives a badge.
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

// `origin` is "home" or "puzzle_complete", for analytics.
bool TryToShowFacebookGroup(IGenericSceneManager& screen, std::string origin);

}
