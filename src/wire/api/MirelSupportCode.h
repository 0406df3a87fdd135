/*
 * Numbers each failure by its position: a name without a value gets the previous number plus 1,
 * and an explicit value restarts the count after a gap. Inserting, removing or moving a name
 * therefore shifts those after it, up to the next explicit value, and support would read their
 * numbers wrongly. The enum is scoped, so a value needs a cast to become the int in
 * UriCode::SupportCode.
 */
#pragma once

namespace Wire {

// The numbers of the calls to the server, and of all other steps of the game that can fail.
// clang-format off
enum class MirelSupportCode {
  Unknown = 1000, PlayerLogin, PlayerRegister, PlayerEraseData, PlayerRecovery,
  // PlayerRecovery is 1004, so the explicit value leaves 1005 unused. Without it, each name up to
  // GetConsent would be one too low.
  PlayerGetWallet = 1006, PlayerCollectCoins, PlayerSpendCoins, PlayerReceiveFreeCoins, GetConsent,
  GetConsentUrl = 1012, GetConsentUpdateUrl, ConfigGet, SettingsManageDataUrl, FirebaseInit,
  LinkFacebook = 1018, LinkApple,
  CalendarGet = 1022,
  RungleGet, RungleComplete, RungleResult, RungleGetUnlimited, RungleCompleteUnlimited,
  CrosswordGet, CrosswordMiniGet, CrosswordComplete, CrosswordMiniComplete, CrosswordResult, CrosswordMiniResult,
  // Both names are 1034, so the number can't tell a failed fetch from a failed completion, and a
  // switch can't have a case for each. The alias uses up no number: the next line starts at 1035.
  CrosswordGetUnlimited, CrosswordCompleteUnlimited = CrosswordGetUnlimited,
  CrosswordMiniGetUnlimited, CrosswordMiniCompleteUnlimited = CrosswordMiniGetUnlimited,
  TutorialComplete,
  PasswordGet, PasswordComplete, PasswordResult, PasswordGetUnlimited, PasswordCompleteUnlimited,
  HashtagGet, HashtagComplete, HashtagResult, HashtagGetUnlimited, HashtagCompleteUnlimited,
  TangleGet, TangleComplete, TangleResult, TangleGetUnlimited, TangleCompleteUnlimited,
  SearchGet, SearchComplete, SearchResult, SearchGetUnlimited, SearchCompleteUnlimited,
  SudokuGet, SudokuComplete, SudokuResult, SudokuGetUnlimited, SudokuCompleteUnlimited,
  FlameGet, FlameRecover, FlameRejectRecover, RateUsFeedback,
  PermutoGet, PermutoComplete, PermutoResult, PermutoGetUnlimited, PermutoCompleteUnlimited,
  PromoCodeRedeem, PlayerLevelGet, PlayerGiveMeXp, ImageGet,
  GetBadges, ListFixedMissions, ClaimFixedMission, PuzzleShare, ConnectSocialAchievement, ClaimAllFixedMissions,
  SurveyClicked, ProfileMe, ProfileOther, Follow, Unfollow, GetFollowers, GetFollowees, ProfileSearch,
  ProfileSuggestions, RedeemInvite, AvatarProducts, PurchaseAvatar, ProfileCreate, ProfileUpdateV2,
  UpdateWithFacebookAvatar, FeedGet, FeedLike, PiggyBankGet, PiggyBankClaim,
  RewardAction = 1101,
  Idfa = 1104,
  ConnectedGet, ConnectedComplete, ConnectedResult, ConnectedGetUnlimited, ConnectedCompleteUnlimited,
  WordDictionaryGet, ConversionSchemaGet,
  SecretWordGet, SecretWordComplete, SecretWordResult, SecretWordGetUnlimited, SecretWordCompleteUnlimited,
  CryptogramGet, CryptogramComplete, CryptogramResult, CryptogramGetUnlimited, CryptogramCompleteUnlimited,
  // WordDictionary is 1127 and WordDictionaryGet above is 1110, so one can't stand in for the
  // other.
  PrizesGet, PrizesClaim, NewsGet, ReportPuzzle, GoalCustomizationGet, WordDictionary,
  ConsensusGet, ConsensusComplete, ConsensusResult, ConsensusGetUnlimited, ConsensusCompleteUnlimited,
  ConsensusGetSurvey, ConsensusAnswerSurvey, CmpGet,
  LinkGoogleSignIn = 1138, UnlinkGoogleSignIn, LinkGooglePlayGames, TransferAllNetworks, UnlinkFacebook,
  UnlinkAppleDebug = 1144, PlayerRefresh, UnlinkGooglePlayGamesDebug, PlayerAbGroups,
  WordChainGet, WordChainComplete, WordChainResult, WordChainGetUnlimited, WordChainCompleteUnlimited,
  WordChainGetPlayTest, PlayTestAnswerSurvey, GetPuzzleStatistics, LoadingShop,
  // LoadingShop is 1156, so 1157 is skipped. A name added below without a value would get 1159.
  AcceptConsent = 1158,
};
// clang-format on

}
