#pragma once
#include "wire/Record.h"

namespace Wire {

// Asks the player to rate the game.
struct GlobalConfigRateUsModel {
  bool Enabled = false;
  int PuzzlesCompleted = 0;    // before it asks for the first time
  int IntervaloDePuzzles = 0;  // until it asks again
  int FirstLevelToShow = 0;    // the same by level
  int LevelInterval = 0;
  bool ShowInAppNativeReview = false;
};
RECORD(GlobalConfigRateUsModel, Enabled, PuzzlesCompleted, IntervaloDePuzzles, FirstLevelToShow, LevelInterval,
       ShowInAppNativeReview)

// Invites the player to the players' group.
struct ModalGrupoFacebookConfigModel {
  bool Enabled = false;
  int PuzzlesCompleted = 0;
  int IntervaloDePuzzles = 0;
  std::string UrlDoGrupo;
};
RECORD(ModalGrupoFacebookConfigModel, Enabled, PuzzlesCompleted, IntervaloDePuzzles, UrlDoGrupo)

// Shows the player the social tab.
struct ModalGoToSocialConfigModel {
  bool Enabled = false;
  std::optional<std::vector<int>> PuzzlesCompleted;  // the numbers at which it does
  int LevelToShow = 0;
};
RECORD(ModalGoToSocialConfigModel, Enabled, PuzzlesCompleted, LevelToShow)

struct CalendarIncentiveModalConfigModel {
  bool Enabled = false;
  int TimesToShow = 0;
};
RECORD(CalendarIncentiveModalConfigModel, Enabled, TimesToShow)

// A campaign.
struct CampanhaConfigModel {
  bool Enabled = false;
};
RECORD(CampanhaConfigModel, Enabled)

// What new settings begin with.
struct SettingsConfigModel {
  bool InitialAudioStatus = false;
  bool InitialTimerStatus = false;
};
RECORD(SettingsConfigModel, InitialAudioStatus, InitialTimerStatus)

struct BecomeVerifiedConfigModel {
  bool Enabled = false;
  std::string Url;
};
RECORD(BecomeVerifiedConfigModel, Enabled, Url)

struct FeedConfigModel {
  bool CacheFeed = false;  // a feed is fetched once in a run …
  int MaxAmountPosts = 0;  // … if it has this many posts
};
RECORD(FeedConfigModel, CacheFeed, MaxAmountPosts)

struct MissionConfigModel {
  int PuzzlesCompletedToShow = 0;
};
RECORD(MissionConfigModel, PuzzlesCompletedToShow)

// The word lists.
struct PalavraConfigModel {
  int Limit = 0;
  int Versao = 0;
  std::string Url;
};
RECORD(PalavraConfigModel, Limit, Versao, Url)

struct HardModeConfigModel {
  bool Enabled = false;
  int LevelToUnlock = 0;
};
RECORD(HardModeConfigModel, Enabled, LevelToUnlock)

struct AdBlockerConfigModel {
  bool Enabled = false;
  int NonSuccessThreshold = 0;  // ads that fail to load before they count as blocked
};
RECORD(AdBlockerConfigModel, Enabled, NonSuccessThreshold)

enum class UnlimitedButtonState { Unknown, Hidden, Locked, Unlocked };
enum class CardTagXpType { Unknown, Current, NoTag, FullTag };

struct GlobalConfigModel {
  GlobalConfigRateUsModel RateUs;
  ModalGrupoFacebookConfigModel ModalGrupoFacebook;
  ModalGoToSocialConfigModel ModalSocial;
  CalendarIncentiveModalConfigModel CalendarIncentiveModal;
  std::optional<CampanhaConfigModel> Campanha;
  BecomeVerifiedConfigModel BecomeVerified;
  FeedConfigModel Feed;
  MissionConfigModel Mission;
  PalavraConfigModel Palavra;
  HardModeConfigModel HardMode;
  AdBlockerConfigModel AdBlocker;

  bool InitialTimerStatus = false;
  bool InitialAudioStatus = false;
  bool DarkModeEnabled = false;
  bool PowerUpModalEnabled = false;  // power-ups are confirmed before they are used
  bool DoubleClaimAllEnabled = false;
  bool ShowFacebookLoginButton = false;
  int InviteFriendCoins = 0;
  int PuzzlesToShowUnlimitedButton = 0;
  Wire::UnlimitedButtonState UnlimitedButtonState{};
  Wire::CardTagXpType CardTagXpType{};  // the XP that a game's card promises
};
RECORD(GlobalConfigModel, RateUs, ModalGrupoFacebook, ModalSocial, CalendarIncentiveModal, Campanha, BecomeVerified,
       Feed, Mission, Palavra, HardMode, AdBlocker, InitialTimerStatus, InitialAudioStatus, DarkModeEnabled,
       PowerUpModalEnabled, DoubleClaimAllEnabled, ShowFacebookLoginButton, InviteFriendCoins,
       PuzzlesToShowUnlimitedButton, UnlimitedButtonState, CardTagXpType)

}
