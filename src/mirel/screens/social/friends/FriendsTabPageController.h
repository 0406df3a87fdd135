/*
 * Declares the friends page, with its widgets gathered in Parts, which the template fills before
 * OnInit connects them.
 */
#pragma once
#include "mirel/screens/social/players/FollowerController.h"
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Social {

class FriendsSearchController;

class FriendsTabPageController : public Tabs::TabPage {
public:
  /* A size_t because GetSuggested passes it to std::min together with a vector's size, and both
     arguments need the same type. */
  static constexpr std::size_t MostSuggestions = 5;

  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Friends; }

  void ShowInviteReward(int coins);
  void ShowSuggestions(const ProfileList&, const RowActions&);
  void SetSearching(bool);

  struct {
    Ref<TextField> SearchInputField;
    Ref<ButtonController> EndSearchButton, CloseSuggestionsButton, InviteButton;
    Ref<FriendsSearchController> Search;
    Ref<Node> Idle, Suggestions, SuggestionRows, EmptyNote;
    Ref<TextController> InviteText;
  } Parts;

protected:
  Task<> OnInit() override;

private:
  void InitSearch();
  RowActions ActionsFor(FollowOrigin);
  Task<> GetSuggested();
  void CloseSuggestions();
  void ShowOnboardingModal();

  /* Never reset, so the suggestions stay closed for as long as this page exists. */
  bool suggestionsClosed_ = false;
};

extern const Template<FriendsTabPageController> FriendsTabPageTemplate;

}
