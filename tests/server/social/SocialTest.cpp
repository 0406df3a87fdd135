/*
 * Lets players name themselves, follow, like, invite, buy avatars and erase their accounts, and
 * checks what they and others then see. The fixture gives both of its players a profile before a
 * test begins, since following and liking build on profiles. Its helpers make a call as a given
 * player and reduce the answer to a flag, a line of names or a list of posts. Posts appear when
 * Anna reaches a level. Many calls are sent twice, to show that a repetition does not count or pay
 * again.
 */
#include "server/missions/Catalog.h"
#include "tests/server/Playing.h"
#include "wire/Social.h"

namespace Server {

using Wire::ProfileUsernameUpdateResult;

// The player of the fixture is Anna; Bruno is another one.
struct Social : Playing {
  // The first accepted name creates the profile and later ones rename it; a refused name leaves it
  // as it was.
  static Wire::ProfileUsernameUpdateResponseModel Name(const Guest& who, std::string name) {
    return who.Ask<Wire::ProfileUsernameUpdateResponseModel>(MirelApiEndpoint.ProfileCreate,
                                                             {{"username", name}, {"avatarId", Guid().ToString()}});
  }
  static bool Succeeds(const Guest& who, const Wire::UriCode& call, const Json& fields = Json::object()) {
    return who.Ask(call.Uri, fields)["Ok"] == true;
  }
  static bool Follow(const Guest& who, const Guid& whom) {
    return Succeeds(who, MirelApiEndpoint.Follow, {{"otherPlayer", whom.ToString()}});
  }
  static std::string Names(const Guest& who, const Wire::UriCode& call, const Json& fields = Json::object()) {
    std::string names;
    auto list = who.Ask<Wire::OtherBasicProfileListModel>(call, fields);
    // A space follows each name, so two profiles give "Bruno Carla " and an empty list gives "".
    for (const auto& profile : list.Profiles) names += profile.Username + " ";
    return names;
  }
  static auto FeedOf(const Guest& who) { return who.Ask<Wire::FeedModel>(MirelApiEndpoint.FeedGet).Posts; }

  void AnnaLevelsUp() {
    // Hard pays 80 XP and Regular 40, together 120, which is past the 100 that level 1 takes.
    Win(Today, Hard);
    Win(Today);
  }

  Guest Bruno = NewPlayer();
  // Members are initialised in the order in which they are declared, so `Bruno` has to stand above
  // the call that names him.
  Wire::BasicProfileModel AnnasProfile = Name(Player, "Anna").Profile, BrunosProfile = Name(Bruno, "Bruno").Profile;
};

// Uses `Playing`, because the `Social` fixture would have created profiles before the first check.
TEST_F(Playing, HearsOfOthersOnceThereAreAny) {
  EXPECT_FALSE(Login().Config.Global.ModalSocial.Enabled);
  NewPlayer().Ask(MirelApiEndpoint.ProfileCreate.Uri, {{"username", "Bruno"}, {"avatarId", Guid().ToString()}});
  EXPECT_TRUE(Login().Config.Global.ModalSocial.Enabled);
}

TEST_F(Social, JudgesNames) {
  using enum ProfileUsernameUpdateResult;
  // Seventeen letters are one too many, and neither capitals nor an underscore in the middle hide
  // a blocked word.
  std::pair<const char*, ProfileUsernameUpdateResult> cases[] = {
      {"", Empty},
      {"A", InvalidLength},
      {"abcdefghijklmnopq", InvalidLength},
      {"<b>Anna", InvalidCharacter},
      {"An na", InvalidCharacter},
      {"BigAss", BlockedWords},
      {"xbas_tardx", BlockedWords},
      {"shithead", BlockedWords},
  };
  for (auto [name, verdict] : cases) {
    auto answer = Name(Player, name);
    EXPECT_EQ(answer.ResultCode, verdict) << name;
    EXPECT_EQ(answer.Profile.Username, "Anna");
  }
  // A name may contain an offensive word as part of a harmless one. The last name has 16
  // characters but 31 bytes in UTF-8, so the limit has to count characters.
  for (auto* name : {"classic_7", "therapist", "Çağla", "Анастасия.Иванов"})
    EXPECT_EQ(Name(Player, name).Profile.Username, name);

  Bruno.Language = "de";
  // For a German player the English words stay blocked beside the German ones.
  for (auto* name : {"shithead", "Arschloch"}) EXPECT_EQ(Name(Bruno, name).ResultCode, BlockedWords) << name;

  auto third = NewPlayer();
  Name(third, "x");
  EXPECT_FALSE(Succeeds(third, MirelApiEndpoint.ProfileMe, {{"date", Date(Today)}}));
}

TEST_F(Social, FindsOthersByNameOrCode) {
  // Part of a name is enough, in capitals or not, and a leading @ does no harm. Players do not
  // find themselves, and percent signs are plain text, not wildcards that would match everybody.
  std::pair<std::string, const char*> cases[] = {
      {"RUNO", "Bruno "}, {"@brun", "Bruno "}, {BrunosProfile.Code, "Bruno "}, {"anna", ""}, {"%%%%", ""}};
  for (auto& [text, found] : cases)
    EXPECT_EQ(Names(Player, MirelApiEndpoint.ProfileSearch, {{"texto", text}, {"limit", "15"}}), found) << text;
}

TEST_F(Social, FollowsCountOnce) {
  EXPECT_EQ(Names(Bruno, MirelApiEndpoint.ProfileSuggestions), "Anna ");
  EXPECT_FALSE(Follow(Bruno, BrunosProfile.Id));
  EXPECT_FALSE(Follow(Bruno, Guid::Random()));
  // Following again succeeds, but Anna still has one follower, and she is no longer suggested to
  // Bruno.
  for (int attempt = 0; attempt < 2; ++attempt) EXPECT_TRUE(Follow(Bruno, AnnasProfile.Id));

  EXPECT_EQ(Login().CurrentFollowers, 1);
  EXPECT_EQ(Names(Player, MirelApiEndpoint.GetFollowers), "Bruno ");
  EXPECT_EQ(Names(Bruno, MirelApiEndpoint.ProfileSuggestions), "");
}

TEST_F(Social, APostIsInItsReadersLanguage) {
  AnnaLevelsUp();
  // The post exists before Bruno changes his language, so its text has to be put together when it
  // is read.
  Bruno.Language = "pt";
  EXPECT_TRUE(FeedOf(Bruno).at(0).Text.ends_with("nível 2"));
}

TEST_F(Social, ALikeAndAClaimPayOnce) {
  EXPECT_TRUE(FeedOf(Bruno).empty());
  AnnaLevelsUp();
  EXPECT_TRUE(FeedOf(Player).empty());
  auto post = FeedOf(Bruno).at(0);
  EXPECT_EQ(post.Text, "reached level 2");

  Json like{{"post", post.Id.ToString()}};
  EXPECT_FALSE(Succeeds(Player, MirelApiEndpoint.FeedLike, like));
  for (int paid : {5, 0})
    EXPECT_EQ(Bruno.Ask<Wire::LikeResultModel>(MirelApiEndpoint.FeedLike, like).CoinsReceived, paid);
  EXPECT_EQ(FeedOf(Bruno).at(0).Likes, 1);

  for (int attempt = 0; attempt < 2; ++attempt) {
    auto claim = Bruno.Ask<Wire::PiggyBankClaimResultModel>(MirelApiEndpoint.PiggyBankClaim);
    // The first claim empties the piggy bank. The second finds nothing in it, but still shows the
    // single reward of 5 that waits to be collected.
    EXPECT_EQ(claim.PiggyBank.Coins, 0);
    ASSERT_EQ(claim.PlayerCarteira.ValoresAReceber.size(), 1u);
    EXPECT_EQ(claim.PlayerCarteira.ValoresAReceber[0].Valor, 5);
  }
}

TEST_F(Social, AnAvatarIsWornOnlyWhenBoughtAndIsPaidOnce) {
  auto list = [&] { return Player.Ask<Wire::AvatarProductListModel>(MirelApiEndpoint.AvatarProducts).List; };
  auto avatars = list();
  // The same fields are refused as long as the avatar is not bought, and accepted after the
  // purchase.
  Json cheap{{"username", "Anna"}, {"avatarId", avatars.at(4).Id.ToString()}};
  EXPECT_FALSE(Succeeds(Player, MirelApiEndpoint.ProfileUpdateV2, cheap));
  EXPECT_FALSE(Succeeds(Player, MirelApiEndpoint.PurchaseAvatar, {{"avatarId", avatars.back().Id.ToString()}}));
  for (int attempt = 0; attempt < 2; ++attempt) EXPECT_TRUE(Succeeds(Player, MirelApiEndpoint.PurchaseAvatar, cheap));
  EXPECT_EQ(Coins(), 100);
  EXPECT_TRUE(list().at(4).Active);

  auto worn = Player.Ask<Wire::ProfileUsernameUpdateResponseModel>(MirelApiEndpoint.ProfileUpdateV2, cheap).Profile;
  EXPECT_TRUE(Player.Get(worn.AvatarImage.value().Url.value()).value_or("").starts_with("<svg"));
}

TEST_F(Social, AnInvitationPaysItsSenderOnce) {
  auto guest = NewPlayer();
  auto path = MirelApiEndpoint.RedeemInvite;
  EXPECT_FALSE(Succeeds(Player, path, {{"code", AnnasProfile.Code}}));
  EXPECT_TRUE(guest.Ask(path.Uri, {{"code", "nobody"}})["Record"].is_null());
  // The first invitation stands: the same code again, and then Bruno's, both answer with Anna as
  // the host.
  for (auto& code : {AnnasProfile.Code, AnnasProfile.Code, BrunosProfile.Code})
    EXPECT_EQ(guest.Ask<Wire::AppInviteModel>(path, {{"code", code}}).PlayerConvidante, AnnasProfile.Id);
  EXPECT_EQ(Login().PlayerCarteira.ValoresAReceber.size(), 1u);
}

// A new player has no profile yet, and follows the host as soon as there is one.
TEST_F(Social, AGuestAndTheHostAreFriends) {
  auto guest = NewPlayer();
  Succeeds(guest, MirelApiEndpoint.RedeemInvite, {{"code", AnnasProfile.Code}});
  Name(guest, "Carla");
  // Bruno has a profile already, so he and Anna become friends at once.
  Succeeds(Bruno, MirelApiEndpoint.RedeemInvite, {{"code", AnnasProfile.Code}});
  for (auto& list : {MirelApiEndpoint.GetFollowers, MirelApiEndpoint.GetFollowees}) {
    EXPECT_EQ(Names(guest, list), "Anna ");
    EXPECT_EQ(Names(Bruno, list), "Anna ");
    EXPECT_EQ(Names(Player, list), "Bruno Carla ");
  }

  Succeeds(guest, MirelApiEndpoint.Unfollow, {{"otherPlayer", AnnasProfile.Id.ToString()}});
  // Anna was unfollowed just before. If renaming repeated what happens for a new profile, the
  // guest would follow her again.
  Name(guest, "Carlotta");
  EXPECT_EQ(Names(guest, MirelApiEndpoint.GetFollowees), "") << "a new name is no new profile";
}

TEST_F(Social, AGuestWhoseHostIsErasedIsNotInvitedAgain) {
  auto guest = NewPlayer();
  ASSERT_TRUE(Succeeds(guest, MirelApiEndpoint.RedeemInvite, {{"code", BrunosProfile.Code}}));
  ASSERT_TRUE(Succeeds(Bruno, MirelApiEndpoint.PlayerEraseData));
  // The call succeeds but earns Anna nothing, because the guest has accepted an invitation before,
  // even though that host is gone.
  EXPECT_TRUE(Succeeds(guest, MirelApiEndpoint.RedeemInvite, {{"code", AnnasProfile.Code}}));
  EXPECT_TRUE(Login().PlayerCarteira.ValoresAReceber.empty());
}

TEST_F(Social, FollowsLikesAndInvitationsAdvanceTheirMissionsOnce) {
  AnnaLevelsUp();
  auto guest = NewPlayer();
  for (int attempt = 0; attempt < 2; ++attempt) {
    Follow(Bruno, AnnasProfile.Id);
    Succeeds(Bruno, MirelApiEndpoint.Unfollow, {{"otherPlayer", AnnasProfile.Id.ToString()}});
    Succeeds(Bruno, MirelApiEndpoint.FeedLike, {{"post", FeedOf(Bruno).at(0).Id.ToString()}});
    Succeeds(guest, MirelApiEndpoint.RedeemInvite, {{"code", BrunosProfile.Code}});
  }

  auto progress = [](const Guest& who, std::string name) {
    auto all = who.Ask<Wire::PlayerMissionsModel>(MirelApiEndpoint.GetFixedMissions).Achievements;
    return std::ranges::find(all, Mission{.Name = name}.Id(), &Wire::PlayerFixedMissionModel::Achievement)->Value;
  };
  for (auto* name : {"friends", "likes", "invite"}) {
    // Bruno follows, likes and is the host of the guest, so all three missions advance for him.
    // Being followed and liked does not advance Anna's.
    EXPECT_EQ(progress(Bruno, name), 1) << name;
    EXPECT_EQ(progress(Player, name), 0) << name;
  }
  Name(guest, "Carla");
  EXPECT_EQ(progress(guest, "friends"), 1) << "who sent the invitation";
}

TEST_F(Social, AnErasedPlayerIsGoneEverywhere) {
  // The follows go both ways, so either of Bruno's lists would still show Anna if erasing her left
  // one behind.
  Follow(Bruno, AnnasProfile.Id);
  Follow(Player, BrunosProfile.Id);
  AnnaLevelsUp();
  EXPECT_TRUE(Succeeds(Bruno, MirelApiEndpoint.FeedLike, {{"post", FeedOf(Bruno).at(0).Id.ToString()}}));
  ASSERT_TRUE(Succeeds(Player, MirelApiEndpoint.PlayerEraseData));

  EXPECT_TRUE(FeedOf(Bruno).empty());
  Json query{{"texto", "anna"}, {"limit", "15"}};
  for (auto& list : {MirelApiEndpoint.GetFollowers, MirelApiEndpoint.GetFollowees, MirelApiEndpoint.ProfileSuggestions,
                     MirelApiEndpoint.ProfileSearch})
    EXPECT_EQ(Names(Bruno, list, query), "") << list.Uri;
}

}
