#pragma once
#include "mirel/screens/social/players/FollowerController.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

// The results of a search. A text is searched once it has stood unchanged for a whole tick of one second.
class FriendsSearchController : public Component {
public:
  static constexpr int FewestCharacters = 2, MostResults = 15;

  void Init(IGenericSceneManager&, RowActions);
  void Show();  // empty; nothing changes if it is open
  void Hide();
  void TryDoSearch(std::string_view text);
  void ShowResults(ProfileList);

  Ref<FollowerListController> Results;
  Ref<Node> PlayerNotFoundMessage, NotEnoughCharacters;

private:
  Task<> SearchLoop();
  Task<> DoSearch(std::string text);

  Ref<IGenericSceneManager> screen_;
  std::string typed_;
  std::string previous_;  // what was typed one tick ago
  std::string searched_;  // the text whose results are shown
  Task<> loop_ = Ready();
};

}
