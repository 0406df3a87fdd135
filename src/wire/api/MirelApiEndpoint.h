#pragma once
#include "pelto/api/UriCode.h"
#include "wire/Wire.h"

namespace Wire {

struct PuzzleEndpoints {
  UriCode Get;       // a day's puzzle
  UriCode Complete;  // the end of it
  UriCode Result;    // of a day that was played before
  UriCode GetUnlimited;
  UriCode CompleteUnlimited;
};

// clang-format off
#define PUZZLE(word, get, complete, result, getUnlimited, completeUnlimited) { \
    {"calendar/get" word,              get},                                   \
    {"calendar/complete" word,         complete},                              \
    {"calendar/get" word "playresult", result},                                \
    {"unlimitedpuzzle/get" word,       getUnlimited},                          \
    {"unlimitedpuzzle/complete" word,  completeUnlimited}}

struct MirelApiEndpoints {
  PuzzleEndpoints
    CrosswordTradicional = PUZZLE("crosswordtradicional", 1028, 1030, 1032, 1034, 1034),
    CrosswordMini        = PUZZLE("crosswordmini",        1029, 1031, 1033, 1035, 1035),
    Sudoku               = PUZZLE("sudoku",               1057, 1058, 1059, 1060, 1061),
    Permuto              = PUZZLE("permuto",              1066, 1067, 1068, 1069, 1070),
    Connected            = PUZZLE("connected",            1105, 1106, 1107, 1108, 1109),
    Search               = PUZZLE("wordsearch",           1052, 1053, 1054, 1055, 1056),
    Cryptogram           = PUZZLE("cryptogram",           1117, 1118, 1119, 1120, 1121),
    WordChain            = PUZZLE("wordchain",            1148, 1149, 1150, 1151, 1152),
    SecretWord           = PUZZLE("secretword",           1112, 1113, 1114, 1115, 1116),
    Consensus            = PUZZLE("consensus",            1128, 1129, 1130, 1131, 1132),
    Hashtag              = PUZZLE("hashtag",              1042, 1043, 1044, 1045, 1046),
    Password             = PUZZLE("password",             1037, 1038, 1039, 1040, 1041),
    Tangle               = PUZZLE("tangle",               1047, 1048, 1049, 1050, 1051),
    Rungle               = PUZZLE("rungle",               1023, 1024, 1025, 1026, 1027);

  UriCode
    GetDailyPuzzleStatistics        {"calendar/getdailystats",            1155},
    GetPlayTestWordChain            {"playtest/getwordchain",             1153},
    PlayTestAnswerSurvey            {"playtest/givefeedback",             1154},
    GetConsensusSurvey              {"consensussurvey/get",               1133},
    AnswerConsensusSurvey           {"consensussurvey/answer",            1134},
    ReportPuzzle                    {"reportpuzzle/reportpuzzle",         1125},

    // Account and sign-in
    PlayerLogin                     {"player/login",                      1001},
    PlayerRegister                  {"player/register",                   1002},
    PlayerRecovery                  {"player/recover",                    1004},
    PlayerRefresh                   {"player/getrefresh",                 1145},
    PlayerEraseData                 {"player/erasedata",                  1003},
    PlayerAbGroups                  {"player/gruposab",                   1147},
    LinkFacebook                    {"social/link-facebook",              1018},
    LinkApple                       {"social/link-apple",                 1019},
    LinkGoogleSignIn                {"social/link-gsi",                   1138},
    LinkGooglePlayGames             {"social/link-google",                1140},
    UnlinkFacebook                  {"social/unlink-facebook",            1142},
    UnlinkGoogleSignIn              {"social/unlink-gsi",                 1139},
    ConnectSocialAchievement        {"social/connectsocialachievement",   1079},
    ConsentGet                      {"consent/get",                       1010},
    AcceptConsent                   {"consent/accept",                    1158},

    // Coins, prizes and progress
    PlayerGetWallet                 {"player/getwallet",                  1006},
    PlayerCollectCoins              {"player/collectcoins",               1007},
    PlayerSpendCoins                {"player/spendcoins",                 1008},
    PlayerReceiveFreeCoins          {"player/receivefreecoins",           1009},
    PrizesGet                       {"player/getprizes",                  1122},
    PrizesClaim                     {"player/claimprize",                 1123},
    PiggyBankClaim                  {"piggybank/claim",                   1099},
    PlayerLevelGet                  {"player/getlevel",                   1072},
    PlayerGiveMeXp                  {"player/givemexp",                   1073},
    FlameRecover                    {"chama/recuperar",                   1063},
    FlameRejectRecover              {"chama/rejeitarrecuperar",           1064},
    PromoCodeRedeem                 {"promocode/redeem",                  1071},

    // Calendar, missions and badges
    DailyPuzzleGet                  {"calendar/getv2",                    1022},
    GetBadges                       {"badge/list",                        1075},
    GetFixedMissions                {"achievement/list",                  1076},
    ClaimAchievement                {"achievement/claim",                 1077},
    ClaimAllAchievement             {"achievement/claimall",              1080},
    PuzzleShare                     {"puzzleshares/increment",            1078},

    // Social
    ProfileMe                       {"profile/me",                        1082},
    ProfileOther                    {"profile/other",                     1083},
    ProfileCreate                   {"profile/create",                    1093},
    ProfileUpdateV2                 {"profile/updatev2",                  1094},
    ProfileUpdateWithFacebookAvatar {"profile/updatewithfacebookavatar",  1095},
    AvatarProducts                  {"profile/list-avatars",              1091},
    PurchaseAvatar                  {"profile/purchase-avatar",           1092},
    ProfileSearch                   {"profile/search",                    1088},
    ProfileSuggestions              {"profile/getsuggestions",            1089},
    Follow                          {"social/follow",                     1084},
    Unfollow                        {"social/unfollow",                   1085},
    GetFollowers                    {"social/followers",                  1086},
    GetFollowees                    {"social/followees",                  1087},
    RedeemInvite                    {"social/redeeminvite",               1090},
    FeedGet                         {"feed/get",                          1096},
    FeedLike                        {"feed/like",                         1097},

    // The rest
    ConfigGet                       {"config/get",                        1014},
    NewsGet                         {"news/get",                          1124},
    TutorialComplete                {"onboarding/complete",               1036},
    RateUsFeedback                  {"rateus/feedback",                   1065},
    RewardAction                    {"player/rewardaction",               1101},
    FeedbackSurveyClicked           {"player/surveyclicked",              1081},
    ImageGet                        {"image/getimage",                    1074},  // only its code is used

    // Made by development builds only
    UnlinkAppleDebug                {"social/unlink-apple",               1144},
    UnlinkGooglePlayGamesDebug      {"social/unlink-gpg",                 1146},
    DebugOverrideCreatedDate        {"player/overridecreateddate",        1000},
    DebugSetGrupoTestAb             {"player/set-grupo-ab",               1000};
};

#undef PUZZLE
// clang-format on

// Every call that the game makes.
inline constexpr MirelApiEndpoints MirelApiEndpoint;

}
