#pragma once
#include "mirel/screens/social/players/ProfileMainInfo.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Social {

class ProfileController : public Component {
public:
  enum class Whose { Mine, Another };  // in another player's profile the numbers can't be pressed

  static ProfileController& Add(Builder& column, Whose);

  // `withFriends` is false if the game has no social tab. The counters and badges are then hidden.
  void SetProfileInfo(const FullProfile&, bool withFriends);

  struct Counter {
    Ref<TextController> Number;
    Ref<ButtonController> Button;
  };
  struct {
    ProfileMainInfo MainInfo;
    Ref<Node> Action;  // a row beside the name, to which the owner can add a button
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
