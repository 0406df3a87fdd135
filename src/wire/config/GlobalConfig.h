#pragma once
#include "wire/Record.h"

namespace Wire {

struct GlobalConfigRateUsModel {
  bool Enabled = false;
  int PuzzlesCompleted = 0;    // puzzles before the dialog is shown for the first time
  int IntervaloDePuzzles = 0;  // puzzles before it is shown again
  int FirstLevelToShow = 0;    // this and LevelInterval do the same with levels
  int LevelInterval = 0;
  bool ShowInAppNativeReview = false;
};
RECORD(GlobalConfigRateUsModel, Enabled, PuzzlesCompleted, IntervaloDePuzzles, FirstLevelToShow, LevelInterval,
       ShowInAppNativeReview)

struct ModalGrupoFacebookConfigModel {
  bool Enabled = false;
  int PuzzlesCompleted = 0;
  int IntervaloDePuzzles = 0;
  std::string UrlDoGrupo;
};
RECORD(ModalGrupoFacebookConfigModel, Enabled, PuzzlesCompleted, IntervaloDePuzzles, UrlDoGrupo)

struct ModalGoToSocialConfigModel {
  bool Enabled = false;
  std::optional<std::vector<int>> PuzzlesCompleted;  // the numbers of completed puzzles at which the dialog is shown
  int LevelToShow = 0;
};
RECORD(ModalGoToSocialConfigModel, Enabled, PuzzlesCompleted, LevelToShow)

struct CalendarIncentiveModalConfigModel {
  bool Enabled = false;
  int TimesToShow = 0;
};
RECORD(CalendarIncentiveModalConfigModel, Enabled, TimesToShow)

struct CampanhaConfigModel {
  bool Enabled = false;
};
RECORD(CampanhaConfigModel, Enabled)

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
  bool CacheFeed = false;  // if true, a feed is fetched only once in a run
  int MaxAmountPosts = 0;  // the number of posts that a feed needs for that
};
RECORD(FeedConfigModel, CacheFeed, MaxAmountPosts)

struct MissionConfigModel {
  int PuzzlesCompletedToShow = 0;
};
RECORD(MissionConfigModel, PuzzlesCompletedToShow)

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
  int NonSuccessThreshold = 0;  // after this many ads that fail to load, ads count as blocked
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
  bool PowerUpModalEnabled = false;  // the player must confirm power-ups before they are used
  bool DoubleClaimAllEnabled = false;
  bool ShowFacebookLoginButton = false;
  int InviteFriendCoins = 0;
  int PuzzlesToShowUnlimitedButton = 0;
  Wire::UnlimitedButtonState UnlimitedButtonState{};
  Wire::CardTagXpType CardTagXpType{};
};
RECORD(GlobalConfigModel, RateUs, ModalGrupoFacebook, ModalSocial, CalendarIncentiveModal, Campanha, BecomeVerified,
       Feed, Mission, Palavra, HardMode, AdBlocker, InitialTimerStatus, InitialAudioStatus, DarkModeEnabled,
       PowerUpModalEnabled, DoubleClaimAllEnabled, ShowFacebookLoginButton, InviteFriendCoins,
       PuzzlesToShowUnlimitedButton, UnlimitedButtonState, CardTagXpType)

}
