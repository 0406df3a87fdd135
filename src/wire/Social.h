#pragma once
#include "wire/Prizes.h"
#include "wire/puzzle/PuzzleType.h"

namespace Wire {

enum class ProfileAvatarType { Unknown, Default, Image, Id, Facebook, Verified };

struct BasicProfileModel {
  Guid Id;
  std::string Username;
  std::string Code;  // friends find the player by this code
  bool Verified = false;
  std::string VerifiedUrl;
  ProfileAvatarType AvatarType{};
  int AvatarNum = 0;  // for Default: the number of one of the game's own avatars
  std::optional<ImageModel> AvatarImage;
};
RECORD(BasicProfileModel, Id, Username, Code, Verified, VerifiedUrl, AvatarType, AvatarNum, AvatarImage)

struct OtherBasicProfileModel : BasicProfileModel {
  bool FollowsYou = false;
  bool Followed = false;
};
RECORD_FROM(BasicProfileModel, OtherBasicProfileModel, FollowsYou, Followed)

struct OtherBasicProfileListModel {
  std::vector<OtherBasicProfileModel> Profiles;
};
RECORD(OtherBasicProfileListModel, Profiles)

struct ProfileStatsModel {
  int Streak = 0;
  int BestStreak = 0;
};
RECORD(ProfileStatsModel, Streak, BestStreak)

struct ProfileGameModeStatsModel {
  PuzzleType GameMode{};
  int Streak = 0;
  int BestStreak = 0;
};
RECORD(ProfileGameModeStatsModel, GameMode, Streak, BestStreak)

struct PlayerProfileStatsModel {
  std::vector<ProfileGameModeStatsModel> GameModesV2;
  int TotalGamesPlayed = 0;
  int TotalGamesWon = 0;
};
RECORD(PlayerProfileStatsModel, GameModesV2, TotalGamesPlayed, TotalGamesWon)

struct FullProfileModel : BasicProfileModel {
  std::string Language;
  std::string LanguageName;  // the name that the game shows
  std::string Country;
  int Level = 0;
  int Followers = 0;
  int Followees = 0;
  std::vector<PlayerBadgeModel> Badges;  // the badges that the player shows to others
  int TotalBadges = 0;
  ProfileStatsModel ChamaStats;
  PlayerProfileStatsModel PuzzleProfileStats;
};
RECORD_FROM(BasicProfileModel, FullProfileModel, Language, LanguageName, Country, Level, Followers, Followees, Badges,
            TotalBadges, ChamaStats, PuzzleProfileStats)

struct FullOtherProfileModel : FullProfileModel {
  bool FollowsYou = false;
  bool Followed = false;
};
RECORD_FROM(FullProfileModel, FullOtherProfileModel, FollowsYou, Followed)

enum class ProfileUsernameUpdateResult { Unknown, Success, InvalidLength, InvalidCharacter, BlockedWords, Empty };

struct ProfileUsernameUpdateResponseModel {
  ProfileUsernameUpdateResult ResultCode{};
  BasicProfileModel Profile;  // also set if the name was refused
};
RECORD(ProfileUsernameUpdateResponseModel, ResultCode, Profile)

struct AvatarProductModel {
  Guid Id;
  std::string Identificador;
  int Number = 0;
  int Price = 0;
  ImageModel Image;
  bool Purchased = false;
  bool Active = false;  // whether the player uses it
};
RECORD(AvatarProductModel, Id, Identificador, Number, Price, Image, Purchased, Active)

// The player's picture at Facebook, which can be used as an avatar.
struct FacebookOptionModel {
  bool Active = false;
  std::optional<ImageModel> Image;
};
RECORD(FacebookOptionModel, Active, Image)

struct AvatarProductListModel {
  std::vector<AvatarProductModel> List;
  FacebookOptionModel FacebookOption;
};
RECORD(AvatarProductListModel, List, FacebookOption)

struct AppInviteModel {
  std::string Code;
  Guid PlayerConvidante;  // the player who has sent the invitation
  Guid PlayerConvidado;   // the player who was invited
  DateTime DateCreated;
  DateTime DataPremiacaoConvidante;  // the date on which the inviting player got the reward
};
RECORD(AppInviteModel, Code, PlayerConvidante, PlayerConvidado, DateCreated, DataPremiacaoConvidante)

// The subject of a post: a level, a badge, a day's goal, a day's star or a milestone of the flame.
enum class FeedMessageActionType { Unknown, LevelUp, ConquistaBadge, MetaDiaria, EstrelaDiaria, MarcoChama };

struct PostModel {
  Guid Id;
  OtherBasicProfileModel Player;
  FeedMessageActionType Type{};
  std::string Text;
  ImageModel Image;
  DateTime DateCreated;
  int Likes = 0;
};
RECORD(PostModel, Id, Player, Type, Text, Image, DateCreated, Likes)

struct FeedModel {
  std::vector<PostModel> Posts;
};
RECORD(FeedModel, Posts)

struct LikeResultModel {
  PlayerPiggyBankModel PiggyBank;
  int CoinsReceived = 0;
};
RECORD(LikeResultModel, PiggyBank, CoinsReceived)

}
