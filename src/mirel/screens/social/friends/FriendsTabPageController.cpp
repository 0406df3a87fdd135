/*
 * Runs the friends page, which shows either its idle part, with the invitation and suggested
 * players, or the search. SetSearching switches between the two, driven by the text field and the
 * button that ends the search. Suggestions are fetched at the start and again after some follow
 * changes, until the player closes them. Rows in both parts get their behaviour from ActionsFor,
 * which differs only in the origin it records.
 */
#include "mirel/screens/social/friends/FriendsTabPageController.h"

#include "mirel/screens/social/InviteFriends.h"
#include "mirel/screens/social/Onboarding.h"
#include "mirel/screens/social/friends/FriendsSearchController.h"
#include "mirel/screens/social/players/PlayerDialogs.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/social/FriendsService.h"
#include "mirel/services/social/InviteFriendsService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "platform/ui/TextField.h"

namespace Mirel::Social {

Task<> FriendsTabPageController::OnInit() {
  InitSearch();
  ShowInviteReward(Scene().GetService<InviteFriendsService>().InviteFriendsCoinsValue());
  Parts.InviteButton->SetClick([this] { InviteFriends(&Scene()).Detach(); });
  Parts.CloseSuggestionsButton->SetClick([this] { CloseSuggestions(); });
  Run(GetSuggested());

  // If the player follows someone with the button in the list, the row stays, so that the player can undo it.
  Scene().GetService<ProfileService>().OnFollowStatusChange.Subscribe(*this, [this](Guid, bool) {
    // An empty or closed list is inactive, so a follow change doesn't fetch it again.
    if (!Scene().ActiveScene() && Parts.Suggestions->IsActive()) Run(GetSuggested());
  });
  ShowOnboardingModal();
  return Ready();
}

void FriendsTabPageController::InitSearch() {
  auto& field = *Parts.SearchInputField;
  Parts.Search->Init(Scene(), ActionsFor(FollowOrigin::Pesquisa));
  field.OnSelected.Subscribe(*this, [this] { SetSearching(true); });
  field.OnTextChanged.Subscribe(*this, [this](const std::string& text) {
    // An empty text must not open the search, or clearing the field at the end of a search could
    // open it again.
    if (!text.empty()) SetSearching(true);
    Parts.Search->TryDoSearch(text);
  });
  Parts.EndSearchButton->SetClick([this] {
    // The search is hidden before the field is cleared. TryDoSearch ignores text while its node is
    // inactive, so the empty text starts no new check.
    SetSearching(false);
    Parts.SearchInputField->SetText("");
  });
}

void FriendsTabPageController::SetSearching(bool searching) {
  Parts.Idle->SetActive(!searching);
  Parts.EndSearchButton->SetActive(searching);
  if (searching)
    Parts.Search->Show();
  else
    Parts.Search->Hide();
}

RowActions FriendsTabPageController::ActionsFor(FollowOrigin origin) {
  // The origin is captured by value, because the handler runs long after this method has returned.
  auto open = [this, origin](auto& profile) { Scene().LegacyPushOverlay(OtherPlayerModal(profile, origin)); };
  return {.Profiles = Scene().GetService<ProfileService>(), .Origin = origin, .OpenProfile = open};
}

void FriendsTabPageController::ShowInviteReward(int coins) {
  Parts.InviteText->SetText(Filled(TextKey::friends_card_invite_friends_text, coins));
}

Task<> FriendsTabPageController::GetSuggested() {
  auto suggested = co_await Scene().GetService<FriendsService>().ProfileSuggestions();
  // The player may have closed the list during the request, and the answer must not bring it back.
  if (suggestionsClosed_) co_return;
  auto profiles = suggested.Data;
  // The min makes sure that the list is only ever shortened: 8 profiles become 5, but 3 stay 3. A
  // plain resize to 5 would add blank profiles.
  profiles.resize(std::min(profiles.size(), MostSuggestions));
  ShowSuggestions(profiles, ActionsFor(FollowOrigin::Sugestao));
  if (profiles.empty()) co_return;

  std::string names;
  // The comma goes before each name but the first, so a, b and c give "a,b,c".
  for (auto& profile : profiles) names += (names.empty() ? "" : ",") + profile.Username;
  Scene().GetService<Analytics::MirelAnalyticsService>().suggested_friend(names);
}

void FriendsTabPageController::ShowSuggestions(const ProfileList& profiles, const RowActions& actions) {
  // The list and the note for an empty page are opposites, so exactly one of them is active after
  // this call.
  Parts.Suggestions->SetActive(!profiles.empty());
  Parts.EmptyNote->SetActive(profiles.empty());
  // This method runs again after each new fetch, so the old rows have to go first or players would
  // appear twice.
  Parts.SuggestionRows->DestroyChildren();
  for (auto& profile : profiles) FollowerTemplate.Under(*Parts.SuggestionRows).Init(profile, actions);
}

void FriendsTabPageController::CloseSuggestions() {
  // Hiding the node isn't enough, since a request may still be running; GetSuggested checks this
  // flag when the answer comes.
  suggestionsClosed_ = true;
  Parts.Suggestions->SetActive(false);
}

void FriendsTabPageController::ShowOnboardingModal() {
  auto& flags = Scene().GetService<Tutorial::GameFlagsService>();
  if (flags.CheckFlagCompleted(FlagType::SocialFriends)) return;
  // The flag is set as the dialog opens and not when it is closed, so the player isn't shown it
  // again on a later visit.
  flags.CompleteFlag(FlagType::SocialFriends);
  Scene().LegacyPushOverlay(OnboardingFriends(Scene().GoToSocialOrigin));
}

}
