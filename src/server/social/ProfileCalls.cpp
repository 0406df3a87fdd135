/*
 * Answers the calls that show and change profiles and sell avatars. Reading starts with Directory,
 * which finds the basic profile as the caller sees it; FullProfile then adds badges, level,
 * follows, flame and game results from the stores of the profile's owner. Saving judges the name
 * before it changes anything, and then reads the profile back for the answer. Buying an avatar
 * goes through the wallet and also puts the avatar on.
 */
#include "server/social/ProfileCalls.h"

#include <unicode/locid.h>

#include "server/api/Registry.h"
#include "server/badges/Badges.h"
#include "server/coins/Wallet.h"
#include "server/content/Content.h"
#include "server/flame/Flame.h"
#include "server/games/Games.h"
#include "server/levels/Experience.h"
#include "server/puzzles/Plays.h"
#include "server/social/Directory.h"
#include "server/social/Follows.h"
#include "server/social/Invites.h"
#include "server/social/Profile.h"
#include "server/social/Usernames.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

constexpr std::size_t BadgesOnShow = 12;

struct Today {
  DateTimeOffset Date;
};
BOOST_DESCRIBE_STRUCT(Today, (), (Date))

struct Subject {
  Guid Player;
};
BOOST_DESCRIBE_STRUCT(Subject, (), (Player))

struct Change {
  std::string Username;
  std::optional<Guid> AvatarId;  // the avatar doesn't change if this is missing or all zero
};
BOOST_DESCRIBE_STRUCT(Change, (), (Username, AvatarId))

struct Purchase {
  Guid AvatarId;
};
BOOST_DESCRIBE_STRUCT(Purchase, (), (AvatarId))

void AddOrigin(Wire::FullProfileModel& profile, const Call& call, const Profile::Origin& origin) {
  // The owner's language and country are written in the language of the reader, who may be someone
  // else.
  icu::Locale reader(call.Language.c_str()), home(origin.Language.c_str(), origin.Country.c_str());
  icu::UnicodeString name;
  profile.Language = origin.Language;
  // toUTF8String appends to its target, so both names must still be empty here.
  home.getDisplayLanguage(reader, name).toUTF8String(profile.LanguageName);
  home.getDisplayCountry(reader, name).toUTF8String(profile.Country);
}

void AddBadges(Wire::FullProfileModel& profile, std::vector<Wire::PlayerBadgeModel> all) {
  profile.TotalBadges = int(all.size());
  // Shows the end of the list first: of 15 badges, the 15th down to the 4th remain. The total is
  // taken before the cut and stays 15.
  std::ranges::reverse(all);
  all.resize(std::min(all.size(), BadgesOnShow));
  profile.Badges = std::move(all);
}

Wire::PlayerProfileStatsModel GameStreaks(const Player& player) {
  Wire::PlayerProfileStatsModel stats;
  for (const auto& game : Games()) {
    // Streaks are kept for each game separately, while games played and won are added up over all
    // of them.
    auto tally = TallyOf(Plays(player).Scores(game.Type));
    stats.GameModesV2.push_back({game.Type, tally.Streak, tally.BestStreak});
    stats.TotalGamesPlayed += tally.GamesPlayed;
    stats.TotalGamesWon += tally.Wins;
  }
  return stats;
}

Wire::FullProfileModel FullProfile(const Call& call, const Wire::BasicProfileModel& basic, const Today& today) {
  // The data belongs to the player in `basic`, not to the caller, and `call` supplies the reader's
  // language. The profile must exist, because GetOrigin throws without one.
  Player owner{call.Database, basic.Id};
  auto flame = Flame(owner).On(DayOf(today.Date.Local()));

  Wire::FullProfileModel profile{basic};
  AddOrigin(profile, call, Profile(owner).GetOrigin());
  AddBadges(profile, Badges(owner).All(call));
  profile.Level = Experience(owner).Level().Level;
  profile.Followers = Follows(owner).CountFollowers();
  profile.Followees = Follows(owner).CountFollowees();
  profile.ChamaStats = {flame.DiasAcesa, flame.MelhorSequencia};
  profile.PuzzleProfileStats = GameStreaks(owner);
  return profile;
}

Reply<Wire::FullProfileModel> GetMyProfile(const Call& call, const Player& player, const Today& today) {
  auto mine = Directory(call, player).WithId(player.Id);
  if (!mine) return Refuse("The player has no profile");
  // Saved before FullProfile reads it, so the answer already has the language and country of this
  // call.
  Profile(player).SetOrigin({call.Language, call.Country});
  return FullProfile(call, *mine, today);
}

Reply<Wire::FullOtherProfileModel> GetOtherProfile(const Call& call, const Player& player, const Subject& subject,
                                                   const Today& today) {
  auto other = Directory(call, player).WithId(subject.Player);
  if (!other) return Refuse("There is no such profile");
  // FullProfile takes just the basic part of the entry, so the follow flags are added again here.
  return Wire::FullOtherProfileModel{FullProfile(call, *other, today), other->FollowsYou, other->Followed};
}

// Players of all languages see the name, so English rude words are forbidden in every language.
Wire::ProfileUsernameUpdateResult JudgeName(const Call& call, std::string_view name) {
  auto verdict = call.Content.Load<Usernames>("en").Judge(name);
  // The first verdict against the name is the answer, and the second list is then not consulted.
  if (verdict != Wire::ProfileUsernameUpdateResult::Success) return verdict;
  return call.Content.Load<Usernames>(call.Content.LanguageWith("blocked.txt", call.Language)).Judge(name);
}

// If the name can't be taken, the call still succeeds. Its answer says why, and has the unchanged profile.
Reply<Wire::ProfileUsernameUpdateResponseModel> SaveProfile(const Call& call, const Player& player,
                                                            const Change& change) {
  Profile profile(player);
  auto avatarId = change.AvatarId.value_or(Guid());
  auto* avatar = Avatar::WithId(avatarId);
  // An id that matches no avatar is refused like one that the player hasn't bought. The check
  // comes before the name is saved, so a refusal leaves the profile as it was.
  if (!avatarId.IsEmpty() && !(avatar && profile.Owns(*avatar))) return Refuse("The player doesn't own this avatar");

  auto verdict = JudgeName(call, change.Username);
  if (verdict == Wire::ProfileUsernameUpdateResult::Success) {
    // Must be read before SetName, which creates the profile.
    bool isNew = !profile.Exists();
    profile.SetName(change.Username);
    // Catches up on an invitation that was redeemed before the guest had a profile. It has to
    // follow SetName, since a follow needs profiles on both sides.
    if (isNew) BefriendHost(call, player);
    profile.SetOrigin({call.Language, call.Country});
    // Reached only with an accepted name: a rejected one leaves the avatar unchanged too.
    if (avatar) profile.Wear(*avatar);
  }
  // A new player whose name was rejected still has no profile and gets an empty entry.
  auto saved = Directory(call, player).WithId(player.Id).value_or(Directory::Entry());
  return Wire::ProfileUsernameUpdateResponseModel{verdict, saved};
}

Wire::AvatarProductListModel ListAvatars(const Call& call, const Player& player) {
  // Without a profile the list still works, but no avatar is marked active.
  auto mine = Directory(call, player).WithId(player.Id);
  Wire::AvatarProductListModel products;
  for (const auto& avatar : Avatar::All())
    products.List.push_back({
        .Id = avatar.Id(),
        .Identificador = avatar.Identifier(),
        .Number = avatar.Number,
        .Price = avatar.Price,
        .Image = Avatar::Picture(call, avatar.Number),
        .Purchased = Profile(player).Owns(avatar),
        .Active = mine && mine->AvatarNum == avatar.Number,
    });
  return products;
}

Reply<Wire::WalletModel> PurchaseAvatar(const Player& player, const Purchase& purchase) {
  auto* avatar = Avatar::WithId(purchase.AvatarId);
  if (!avatar) return Refuse("There is no such avatar");

  Profile profile(player);
  Wallet wallet(player);
  // A repeated purchase or a free avatar costs nothing and doesn't change the avatar in use. It
  // also keeps Acquire from adding the same row twice.
  if (profile.Owns(*avatar)) return wallet.Contents();
  // The payment comes first, so an avatar that the wallet can't cover is neither acquired nor
  // worn.
  if (!wallet.Spend(avatar->Price)) return Refuse("The wallet doesn't hold that amount");
  profile.Acquire(*avatar);
  // Changes no row if the player has no profile yet, but the avatar stays bought and can be chosen
  // later.
  profile.Wear(*avatar);
  return wallet.Contents();
}

}

void RegisterProfiles(Registry& registry) {
  using Wire::MirelApiEndpoint;
  registry.AddTables(Profile::Tables);
  registry.Add(MirelApiEndpoint.ProfileMe, GetMyProfile);
  registry.Add(MirelApiEndpoint.ProfileOther, GetOtherProfile);
  // Creating and updating share one handler, because SaveProfile finds out by itself whether the
  // profile exists.
  registry.Add(MirelApiEndpoint.ProfileCreate, SaveProfile);
  registry.Add(MirelApiEndpoint.ProfileUpdateV2, SaveProfile);
  // No network sends a photo, so this saves only the name.
  registry.Add(MirelApiEndpoint.ProfileUpdateWithFacebookAvatar, SaveProfile);
  registry.Add(MirelApiEndpoint.AvatarProducts, ListAvatars);
  registry.Add(MirelApiEndpoint.PurchaseAvatar, PurchaseAvatar);
}

}
