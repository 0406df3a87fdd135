/*
 * Lists the calls to the game's server, each as a UriCode that pairs a path with a code from
 * MirelSupportCode. The calls of a puzzle follow one pattern, so PUZZLE builds them from the word
 * in the paths and the prefix of the code names; the other calls are written out one by one. All
 * values come from default member initializers, so the constant MirelApiEndpoint at the end needs
 * no arguments, and callers take the calls from it. PUZZLE is undefined after the table, so that
 * it doesn't reach the files that include this header.
 */
#pragma once
#include "pelto/api/UriCode.h"
#include "wire/Wire.h"
#include "wire/api/MirelSupportCode.h"

namespace Wire {

// The calls of one game: three for the puzzle of a calendar day and two for unlimited play. PUZZLE
// fills the members by position, so their order must match the macro. If Complete and Result
// changed places here alone, the code would still compile, but Complete would hold the path that
// gets a result. A new member needs its line in the macro, too.
struct PuzzleEndpoints {
  // For Sudoku this becomes "calendar/getsudoku" with the code SudokuGet.
  UriCode Get;
  UriCode Complete;
  // The word stands in the middle of this path: Sudoku gives "calendar/getsudokuplayresult", which
  // the compiler joins from three adjacent literals.
  UriCode Result;  // gets the result of a day that was played before
  // Unlimited play has paths under "unlimitedpuzzle" instead of "calendar", and no call for an
  // earlier result.
  UriCode GetUnlimited;
  UriCode CompleteUnlimited;
};

// clang-format off
#define PUZZLE(word, Game) {                                                 \
    {"calendar/get" word,              MirelSupportCode::Game##Get},          \
    {"calendar/complete" word,         MirelSupportCode::Game##Complete},     \
    {"calendar/get" word "playresult", MirelSupportCode::Game##Result},       \
    {"unlimitedpuzzle/get" word,       MirelSupportCode::Game##GetUnlimited}, \
    {"unlimitedpuzzle/complete" word,  MirelSupportCode::Game##CompleteUnlimited}}

// Give each new member its initializer in the table: the constant at the end is built without
// arguments, so no other place supplies the path and the code.
struct MirelApiEndpoints {
  using Code = MirelSupportCode;

  // One declaration holds all the games. The first argument of PUZZLE must be a string literal,
  // because it is joined to the literals around it; the second must be a bare name, because ##
  // pastes it to the endings of the code names. Neither has to equal the member's name: Search
  // uses "wordsearch" and SearchGet, and CrosswordTradicional uses CrosswordGet. A new game needs
  // all five codes in MirelSupportCode, or its line doesn't compile.
  PuzzleEndpoints
    CrosswordTradicional = PUZZLE("crosswordtradicional", Crossword),
    CrosswordMini        = PUZZLE("crosswordmini",        CrosswordMini),
    Sudoku               = PUZZLE("sudoku",               Sudoku),
    Permuto              = PUZZLE("permuto",              Permuto),
    Connected            = PUZZLE("connected",            Connected),
    Search               = PUZZLE("wordsearch",           Search),
    Cryptogram           = PUZZLE("cryptogram",           Cryptogram),
    WordChain            = PUZZLE("wordchain",            WordChain),
    SecretWord           = PUZZLE("secretword",           SecretWord),
    Consensus            = PUZZLE("consensus",            Consensus),
    Hashtag              = PUZZLE("hashtag",              Hashtag),
    Password             = PUZZLE("password",             Password),
    Tangle               = PUZZLE("tangle",               Tangle),
    Rungle               = PUZZLE("rungle",               Rungle);

  // This is a single declaration down to the last debug call, so entries end with a comma and only
  // the last one with a semicolon. Don't derive a path or a code from the member's name:
  // DailyPuzzleGet has the path "calendar/getv2" and the code CalendarGet, and FlameRecover has
  // "chama/recuperar". The last two entries share the code Unknown, so only their paths tell them
  // apart.
  UriCode
    GetDailyPuzzleStatistics        {"calendar/getdailystats",            Code::GetPuzzleStatistics},
    GetPlayTestWordChain            {"playtest/getwordchain",             Code::WordChainGetPlayTest},
    PlayTestAnswerSurvey            {"playtest/givefeedback",             Code::PlayTestAnswerSurvey},
    GetConsensusSurvey              {"consensussurvey/get",               Code::ConsensusGetSurvey},
    AnswerConsensusSurvey           {"consensussurvey/answer",            Code::ConsensusAnswerSurvey},
    ReportPuzzle                    {"reportpuzzle/reportpuzzle",         Code::ReportPuzzle},

    // Account and sign-in
    PlayerLogin                     {"player/login",                      Code::PlayerLogin},
    PlayerRegister                  {"player/register",                   Code::PlayerRegister},
    PlayerRecovery                  {"player/recover",                    Code::PlayerRecovery},
    PlayerRefresh                   {"player/getrefresh",                 Code::PlayerRefresh},
    PlayerEraseData                 {"player/erasedata",                  Code::PlayerEraseData},
    PlayerAbGroups                  {"player/gruposab",                   Code::PlayerAbGroups},
    LinkFacebook                    {"social/link-facebook",              Code::LinkFacebook},
    LinkApple                       {"social/link-apple",                 Code::LinkApple},
    LinkGoogleSignIn                {"social/link-gsi",                   Code::LinkGoogleSignIn},
    LinkGooglePlayGames             {"social/link-google",                Code::LinkGooglePlayGames},
    UnlinkFacebook                  {"social/unlink-facebook",            Code::UnlinkFacebook},
    UnlinkGoogleSignIn              {"social/unlink-gsi",                 Code::UnlinkGoogleSignIn},
    ConnectSocialAchievement        {"social/connectsocialachievement",   Code::ConnectSocialAchievement},
    ConsentGet                      {"consent/get",                       Code::GetConsent},
    AcceptConsent                   {"consent/accept",                    Code::AcceptConsent},

    // Coins, prizes and progress
    PlayerGetWallet                 {"player/getwallet",                  Code::PlayerGetWallet},
    PlayerCollectCoins              {"player/collectcoins",               Code::PlayerCollectCoins},
    PlayerSpendCoins                {"player/spendcoins",                 Code::PlayerSpendCoins},
    PlayerReceiveFreeCoins          {"player/receivefreecoins",           Code::PlayerReceiveFreeCoins},
    PrizesGet                       {"player/getprizes",                  Code::PrizesGet},
    PrizesClaim                     {"player/claimprize",                 Code::PrizesClaim},
    PiggyBankClaim                  {"piggybank/claim",                   Code::PiggyBankClaim},
    PlayerLevelGet                  {"player/getlevel",                   Code::PlayerLevelGet},
    PlayerGiveMeXp                  {"player/givemexp",                   Code::PlayerGiveMeXp},
    FlameRecover                    {"chama/recuperar",                   Code::FlameRecover},
    FlameRejectRecover              {"chama/rejeitarrecuperar",           Code::FlameRejectRecover},
    PromoCodeRedeem                 {"promocode/redeem",                  Code::PromoCodeRedeem},

    // Calendar, missions and badges
    DailyPuzzleGet                  {"calendar/getv2",                    Code::CalendarGet},
    GetBadges                       {"badge/list",                        Code::GetBadges},
    GetFixedMissions                {"achievement/list",                  Code::ListFixedMissions},
    ClaimAchievement                {"achievement/claim",                 Code::ClaimFixedMission},
    ClaimAllAchievement             {"achievement/claimall",              Code::ClaimAllFixedMissions},
    PuzzleShare                     {"puzzleshares/increment",            Code::PuzzleShare},

    // Social
    ProfileMe                       {"profile/me",                        Code::ProfileMe},
    ProfileOther                    {"profile/other",                     Code::ProfileOther},
    ProfileCreate                   {"profile/create",                    Code::ProfileCreate},
    ProfileUpdateV2                 {"profile/updatev2",                  Code::ProfileUpdateV2},
    ProfileUpdateWithFacebookAvatar {"profile/updatewithfacebookavatar",  Code::UpdateWithFacebookAvatar},
    AvatarProducts                  {"profile/list-avatars",              Code::AvatarProducts},
    PurchaseAvatar                  {"profile/purchase-avatar",           Code::PurchaseAvatar},
    ProfileSearch                   {"profile/search",                    Code::ProfileSearch},
    ProfileSuggestions              {"profile/getsuggestions",            Code::ProfileSuggestions},
    Follow                          {"social/follow",                     Code::Follow},
    Unfollow                        {"social/unfollow",                   Code::Unfollow},
    GetFollowers                    {"social/followers",                  Code::GetFollowers},
    GetFollowees                    {"social/followees",                  Code::GetFollowees},
    RedeemInvite                    {"social/redeeminvite",               Code::RedeemInvite},
    FeedGet                         {"feed/get",                          Code::FeedGet},
    FeedLike                        {"feed/like",                         Code::FeedLike},

    // The rest
    ConfigGet                       {"config/get",                        Code::ConfigGet},
    NewsGet                         {"news/get",                          Code::NewsGet},
    TutorialComplete                {"onboarding/complete",               Code::TutorialComplete},
    RateUsFeedback                  {"rateus/feedback",                   Code::RateUsFeedback},
    RewardAction                    {"player/rewardaction",               Code::RewardAction},
    FeedbackSurveyClicked           {"player/surveyclicked",              Code::SurveyClicked},
    ImageGet                        {"image/getimage",                    Code::ImageGet},  // only its code is used

    // Calls that only development builds make
    UnlinkAppleDebug                {"social/unlink-apple",               Code::UnlinkAppleDebug},
    UnlinkGooglePlayGamesDebug      {"social/unlink-gpg",                 Code::UnlinkGooglePlayGamesDebug},
    DebugOverrideCreatedDate        {"player/overridecreateddate",        Code::Unknown},
    DebugSetGrupoTestAb             {"player/set-grupo-ab",               Code::Unknown};
};

#undef PUZZLE
// clang-format on

inline constexpr MirelApiEndpoints MirelApiEndpoint;

}
