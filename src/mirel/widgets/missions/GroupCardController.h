#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Missions {

// Reading the group's page gives a badge. After that the card only opens the page.
class GroupCardController : public Component {
public:
  void Init(IGenericSceneManager& screen);
  void ShowJoined();
  bool HasJoined() const { return joined_; }

  Signal<> Joining, Joined, BadgeCollected;

  Ref<Node> Reward;  // says that a badge can be won
  Ref<ButtonController> Button;

private:
  void OnClicked();
  Task<> Join();
  const std::string& GroupPage() const;

  IGenericSceneManager* screen_ = nullptr;
  bool joined_ = false;
  Task<> joining_ = Ready();
};

extern const Template<GroupCardController> GroupCardTemplate;

}
