#pragma once
#include "mirel/screens/social/players/ProfileMainInfo.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Social {

// A whole profile, the player's own or another's: who it is, the badges, and the streaks.
class ProfileController : public Component {
public:
  enum class Whose { Mine, Another };  // the counters of another's profile can't be pressed

  static ProfileController& Add(Builder& column, Whose);

  // Counters and badges are shown only where the game has friends at all.
  void SetProfileInfo(const FullProfile&, bool withFriends);

  struct Counter {
    Ref<TextController> Number;
    Ref<ButtonController> Button;
  };
  struct {
    ProfileMainInfo MainInfo;
    Ref<Node> Action;  // a row beside the name, for the host's button
    Ref<ButtonController> VerifiedButton;
    Ref<TextController> Place, Level, TotalBadges;
    Counter Followers, Following;
    Ref<Node> Counters, BadgesSection, Badges, Streaks;
  } Parts;

private:
  void ShowBadges(const FullProfile&);
  void ShowStreaks(const FullProfile&);
};

}
