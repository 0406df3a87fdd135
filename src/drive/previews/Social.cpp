/*
 * Builds previews of the social tab from made-up players, posts and avatars. Player is the root of
 * the sample data: lists, feed entries and full profiles take their players from it by index, so
 * one index gives the same player everywhere. AddToTabs sets up the tab scene, AddSubTab nests a
 * sub-tab page in it, and the more specific builders fill the page they get back. Post dates
 * depend on the clock and avatar ids are random, so these differ from run to run.
 */
#include "drive/previews/Social.h"

#include "drive/previews/Header.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/social/Onboarding.h"
#include "mirel/screens/social/SocialTab.h"
#include "mirel/screens/social/SocialTabPageController.h"
#include "mirel/screens/social/feed/FeedListController.h"
#include "mirel/screens/social/feed/FeedTabPageController.h"
#include "mirel/screens/social/feed/PiggyBankBarController.h"
#include "mirel/screens/social/friends/FriendsSearchController.h"
#include "mirel/screens/social/friends/FriendsTabPageController.h"
#include "mirel/screens/social/players/PlayerDialogs.h"
#include "mirel/screens/social/players/ProfileController.h"
#include "mirel/screens/social/profile/CreateProfileController.h"
#include "mirel/screens/social/profile/EditProfileModalController.h"
#include "mirel/screens/social/profile/ProfileTabPageController.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/scene/SceneFadeVfx.h"
#include "mirel/widgets/tabs/SubTabBarController.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "platform/time/WallClock.h"
#include "platform/ui/TextField.h"

namespace Drive {

namespace {

using namespace Mirel;
using namespace Mirel::Social;
using SubTab = SocialTabPageController::SubTab;

// Names and avatars repeat every five players and `Followed` every two, so a full combination
// returns after ten. Player(7) is "tabbytiles" with avatar 2, neither verified nor followed. The
// names include a very wide one and one with markup in it, to show how the layout copes. `index`
// must not be negative, or the arrays would be read before their start.
OtherBaseProfile Player(int index) {
  constexpr const char* names[] = {"inkandowl", "bamboo_grid", "tabbytiles", "WWWWWWWWWWWWWWWW", "<b>paws</b>"};
  constexpr int avatars[] = {4, 8, 2, 12, 9};
  OtherBaseProfile player;
  player.Username = names[index % 5];
  player.Code = "7K4Q92";
  player.Verified = index % 5 == 1;
  player.AvatarType = Wire::ProfileAvatarType::Default;
  player.AvatarNum = avatars[index % 5];
  player.Followed = index % 2 == 0;
  return player;
}

// Zero gives an empty list, which the empty previews rely on. Above five players the names repeat,
// and the code is the same for all, so neither can serve as a key.
ProfileList Players(int count) {
  ProfileList players;
  for (int index = 0; index < count; index++) players.push_back(Player(index));
  return players;
}

// Fields that aren't set here keep their defaults. Veteran starts from this profile, so a change
// here shows in both.
FullProfile Newcomer() {
  FullProfile profile{Player(0)};
  profile.Country = "Canada";
  profile.LanguageName = "English";
  profile.Level = 3;
  // Adds one entry for each game with just its type. Veteran goes through these entries to set the
  // streaks, so they have to exist by then.
  for (auto& game : AllGameFacts()) profile.PuzzleProfileStats.GameModesV2.push_back({game.Type});
  return profile;
}

FullProfile Veteran() {
  auto profile = Newcomer();
  profile.Level = 17;
  profile.Followers = 48;
  profile.Followees = 31;
  profile.ChamaStats.Streak = 12;
  // Larger than the five badges listed below: the total is set separately and isn't counted from
  // the list.
  profile.TotalBadges = 14;
  profile.Badges = {{.Identificador = "flame", .Name = "Ten Days Lit"},
                    {.Identificador = "crossword", .Name = "Clue Hunter"},
                    {.Identificador = "friends", .Name = "Good Company"},
                    {.Identificador = "mini", .Name = "Short Break"},
                    {.Identificador = "star", .Name = "Star Week"}};
  // Multiplies first, then takes the remainder: a game mode of 3 gives 15 % 12 = 3. As 5 and 12
  // share no factor, twelve successive modes get twelve different streaks from 0 to 11.
  for (auto& game : profile.PuzzleProfileStats.GameModesV2) game.Streak = int(game.GameMode) * 5 % 12;
  return profile;
}

// Numbers 1 to 5 are purchased and 4, one of them, is active. All cost 200 except the last, at
// 1000. Each call makes new ids, so avatars from two calls can't be matched by id.
std::vector<AvatarProduct> Avatars() {
  std::vector<AvatarProduct> avatars;
  for (int number = 1; number <= 12; number++)
    avatars.push_back({.Id = Guid::Random(),
                       .Identificador = "Avatar",
                       .Number = number,
                       .Price = number < 12 ? 200 : 1000,
                       .Purchased = number <= 5,
                       .Active = number == 4});
  return avatars;
}

// Entry(2) is the daily star, posted 392 minutes ago with 22 likes and already liked. Its player
// is followed, so no follow is offered.
FeedEntry Entry(int index) {
  using enum Wire::FeedMessageActionType;
  constexpr std::pair<Wire::FeedMessageActionType, const char*> news[] = {
      {MarcoChama, "kept the flame burning for 14 days"},
      {ConquistaBadge, "won the badge “Clue Hunter”"},
      {EstrelaDiaria, "won the daily star"},
      {LevelUp, "reached level 8"},
      {MetaDiaria, "reached the daily goal"}};
  auto [type, text] = news[index % 5];
  // The square makes the gaps grow: 12, 107 and 392 minutes for the first three posts, and almost
  // 24 days for the twentieth. Rising indexes therefore run from the newest post to the oldest.
  auto created = WallClock::UtcNow() - TimeSpan::FromMinutes(12 + 95 * index * index);
  return {.Post = {.Player = Player(index), .Type = type, .Text = text, .DateCreated = created, .Likes = 8 + index * 7},
          .Like = index % 5 == 2 ? FeedEntry::LikeState::Given : FeedEntry::LikeState::Possible,
          .OffersFollow = !Player(index).Followed};
}

template <class Page>
Page& AddToTabs(Builder& page, const Template<Page>& look) {
  // The page made from `look` goes under the tab bar's page parent and is returned, so that
  // callers can go on filling it. The Social button is marked by hand, as no tab switch takes
  // place here.
  auto& scene = page.Add(Tabs::TabSceneTemplate({Home::HomeTab(), SocialTab()}));
  scene.Vfx->SetAlpha(1);
  FillHeader(*scene.Header, HeaderMode::TabScenes);
  scene.TabBar->GetButton(Tabs::TabSelect::Social)->TabButton->SetSelected(true);
  return look.Under(*scene.TabBar->TabPageParent);
}

template <class Page>
Page& AddSubTab(Builder& page, SubTab tab, const Template<Page>& look) {
  // The social page has a tab bar of its own, with a second page parent. The sub-tab's page
  // belongs under that one and not under the outer bar.
  auto& bar = *AddToTabs(page, SocialTabPageTemplate).TabBarController;
  bar.ItemControllers[tab]->TabButton->SetSelected(true);
  // The dot is on the profile button whichever sub-tab is open.
  bar.ShowDot(SubTab::Profile, true);
  return look.Under(*bar.TabPageParent);
}

FriendsTabPageController& AddFriends(Builder& page, int suggestions) {
  auto& friends = AddSubTab(page, SubTab::Friends, FriendsTabPageTemplate);
  friends.ShowInviteReward(200);
  friends.ShowSuggestions(Players(suggestions), {});
  return friends;
}

void AddSearch(Builder& page, int found) {
  // Starts without suggestions, so the only players handed to the page are the ones found.
  auto& friends = AddFriends(page, 0);
  friends.Parts.SearchInputField->SetText("bamboo");
  friends.SetSearching(true);
  // The results are handed over directly and don't depend on the text typed above. Zero gives the
  // preview where nothing is found.
  friends.Parts.Search->ShowResults(Players(found));
}

void AddProfile(Builder& page, const FullProfile& profile) {
  auto& parts = AddSubTab(page, SubTab::Profile, ProfileTabPageTemplate).Parts;
  parts.SceneFade->SetAlpha(1);
  parts.Profile->SetProfileInfo(profile, /*withFriends=*/true);
  // Lit for Veteran, with 48 followers, and dark for a profile with none.
  parts.FollowersGreenNotification->SetActive(profile.Followers > 0);
}

void AddCreation(Builder& page) {
  auto& social = AddToTabs(page, SocialTabPageTemplate);
  social.TabBarController->Buttons->SetActive(false);
  // The modal is already part of the page, so it is activated and not added. The sub-tab buttons
  // are hidden while it shows.
  social.CreateProfileModal->Owner().SetActive(true);
}

void AddFollowers(Builder& page, int count) {
  AddDialog(page, FollowersModalTemplate).Describe(Players(count), TextKey::profile_followers_list);
}

void AddNotice(Builder& page, Dialogs::BasicModalController::Content content) {
  AddDialog(page, Dialogs::BasicModalTemplate).Init(std::move(content));
}

// AddFeed can be used here before its definition because the header declares it. In "profile-buy",
// index 7 is avatar number 8, which costs 200 and isn't purchased yet, as a purchase dialog needs.
const RegisterPreviews Registered{
    {"social-locked", [](Builder& page) { AddToTabs(page, SocialLockedTabPageTemplate).ShowLevel(3); }},
    {"profile-create", AddCreation},
    {"feed", [](Builder& page) { AddFeed(page, 20); }},
    {"feed-empty", [](Builder& page) { AddFeed(page, 0); }},
    {"friends", [](Builder& page) { AddFriends(page, 5); }},
    {"friends-empty", [](Builder& page) { AddFriends(page, 0); }},
    {"friends-found", [](Builder& page) { AddSearch(page, 3); }},
    {"friends-none-found", [](Builder& page) { AddSearch(page, 0); }},
    {"friends-onboarding", [](Builder& page) { AddNotice(page, OnboardingFriendsContent()); }},
    {"profile", [](Builder& page) { AddProfile(page, Veteran()); }},
    {"profile-new", [](Builder& page) { AddProfile(page, Newcomer()); }},
    {"profile-onboarding", [](Builder& page) { AddNotice(page, OnboardingProfileContent()); }},
    {"profile-edit", [](Builder& page) { AddDialog(page, EditProfileModalTemplate).Describe(Player(0), Avatars()); }},
    {"profile-buy", [](Builder& page) { AddDialog(page, PurchaseAvatarModalTemplate).Init(Avatars()[7], {}, {}); }},
    {"profile-other", [](Builder& page) { AddDialog(page, OtherPlayerModalTemplate).ProfileModal->Open({Veteran()}); }},
    {"followers", [](Builder& page) { AddFollowers(page, 12); }},
    {"followers-empty", [](Builder& page) { AddFollowers(page, 0); }},
};

}

// `posts` decides the list, the empty note and the coins together, so the three can't contradict
// each other.
void AddFeed(Builder& page, int posts) {
  auto& feed = AddSubTab(page, SubTab::Feed, FeedTabPageTemplate);
  std::vector<FeedEntry> entries;
  for (int index = 0; index < posts; index++) entries.push_back(Entry(index));
  feed.List->Show(std::move(entries));
  feed.EmptyNote->SetActive(posts == 0);
  // Shows 30 of 50 coins with posts and 0 of 50 without.
  feed.PiggyBank->Describe({.Coins = posts > 0 ? 30 : 0, .Size = 50}, /*withAd=*/true);
}

}
