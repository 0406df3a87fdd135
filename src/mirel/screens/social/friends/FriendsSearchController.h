#pragma once
#include "mirel/screens/social/players/FollowerController.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

// The text is checked once a second. A search starts when it hasn't changed since the last check.
class FriendsSearchController : public Component {
public:
  static constexpr int FewestCharacters = 2, MostResults = 15;

  void Init(IGenericSceneManager&, RowActions);
  void Show();  // begins without results; does nothing if they are already open
  void Hide();
  void TryDoSearch(std::string_view text);
  void ShowResults(ProfileList);

  Ref<FollowerListController> Results;
  Ref<Node> PlayerNotFoundMessage, NotEnoughCharacters;

private:
  void ForgetResults();
  Task<> SearchLoop();
  Task<> DoSearch(std::string text);

  Ref<IGenericSceneManager> screen_;
  std::string typed_;
  std::string previous_;  // the text at the last check
  std::string searched_;  // the text of the results that are shown
  Task<> loop_ = Ready();
};

}
