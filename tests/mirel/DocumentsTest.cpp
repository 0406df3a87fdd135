#include "mirel/account/Player.h"
#include "mirel/account/PlayerLoginInfo.h"
#include "mirel/account/SaveProgressIncentiveData.h"
#include "mirel/account/SocialPrefs.h"
#include "mirel/ads/GameplayBannerDomain.h"
#include "mirel/ads/GlobalPlayerAds.h"
#include "mirel/ads/PlayerAdInfo.h"
#include "mirel/ads/PlayerWaterfall.h"
#include "mirel/analytics/ConversionSchema.h"
#include "mirel/calendar/CalendarIncentive.h"
#include "mirel/config/LocalGameConfig.h"
#include "mirel/connected/ConnectedPuzzle.h"
#include "mirel/consensus/ConsensusPuzzle.h"
#include "mirel/consent/CmpInfo.h"
#include "mirel/consent/ConsentRequestCooldown.h"
#include "mirel/crossword/CrosswordPuzzle.h"
#include "mirel/cryptogram/CryptogramPuzzle.h"
#include "mirel/flame/PlayerFlameDomain.h"
#include "mirel/hashtag/HashtagPuzzle.h"
#include "mirel/levels/LatestDailyExpGained.h"
#include "mirel/locale/PlayerLocale.h"
#include "mirel/missions/SeenSeasonalMissions.h"
#include "mirel/news/NewsletterData.h"
#include "mirel/notifications/NotificationBuilder.h"
#include "mirel/notifications/NotificationRequestAuthorization.h"
#include "mirel/password/PasswordPuzzle.h"
#include "mirel/permuto/PermutoPuzzle.h"
#include "mirel/puzzle/OldGameModesInfo.h"
#include "mirel/puzzle/PlayTestOffer.h"
#include "mirel/puzzle/WordDictionary.h"
#include "mirel/review/ReviewInfo.h"
#include "mirel/rungle/RunglePuzzle.h"
#include "mirel/search/SearchPuzzle.h"
#include "mirel/secretword/SecretWordCategory.h"
#include "mirel/secretword/SecretWordPuzzle.h"
#include "mirel/settings/PlayerSettings.h"
#include "mirel/social/Conversion.h"
#include "mirel/social/FollowerCountHistory.h"
#include "mirel/social/PlayerLikeList.h"
#include "mirel/sudoku/SudokuPuzzle.h"
#include "mirel/tangle/TanglePuzzle.h"
#include "mirel/tutorial/FacebookGroupModalInfo.h"
#include "mirel/tutorial/GoToSocialData.h"
#include "mirel/wordchain/WordChainPuzzle.h"
#include "pelto/database/Database.h"
#include "pelto/database/Single.h"
#include "pelto/device/DeviceRecord.h"
#include "pelto/session/AppVersion.h"
#include "tests/platform/TemporaryFolder.h"
#include "tests/wire/Example.h"
#include "wire/InJson.h"

namespace Mirel {

namespace {

// What one run of the game saves, the next one reads.
template <class Document>
void ExpectKept() {
  SCOPED_TRACE(Document::StoreName);
  constexpr bool knowsMore = std::same_as<Document, AppVersion>;  // which version runs: only as long as it does
  EXPECT_NE(Wire::DescribesAllMembers<Document>, knowsMore) << "a member is forgotten";

  TemporaryFolder folder;
  NodraConverter converter;
  auto example = Wire::Example::Of<Document>();
  auto document = converter.ToObject<Document>(example);
  ASSERT_TRUE(document) << document.error().ToString();
  {
    Database database(folder.Path);
    ASSERT_TRUE(Save(database, std::make_shared<Document>(*document)));
  }
  Database database(folder.Path);
  auto kept = First<Document>(database);
  ASSERT_TRUE(kept);
  EXPECT_EQ(converter.ToNodra(*kept), example);
}

template <class... Documents>
void ExpectAllKept() {
  for (auto expectKept : {&ExpectKept<Documents>...}) expectKept();
}

}

TEST(Documents, StayAsTheyAre) {
  ExpectAllKept<
      Account::Player, Account::PlayerLoginInfo, Account::SaveProgressIncentiveData, Account::SocialPrefs,
      Ads::GameplayBannerDomain, Ads::GlobalPlayerAds, Ads::PlayerAdInfo, Ads::PlayerWaterfall,
      Analytics::ConversionDomain, Analytics::ConversionAcumulado, Calendar::CalendarIncentive, Config::LocalGameConfig,
      Connected::ConnectedPuzzle, Consensus::ConsensusPuzzle, Consent::CmpInfo, Consent::ConsentRequestCooldown,
      Crossword::CrosswordPuzzle, Crossword::CrosswordPuzzleMini, Cryptogram::CryptogramPuzzle,
      Flame::PlayerFlameDomain, Hashtag::HashtagPuzzle, Levels::LatestDailyExpGained, Locale::PlayerLocale,
      Missions::SeenSeasonalMissions, News::NewsletterData, Notifications::NotificationBuilder,
      Notifications::NotificationRequestAuthorization, Password::PasswordPuzzle, Permuto::PermutoPuzzle,
      Puzzle::OldGameModesInfo, Puzzle::PlayTestOffer, Puzzle::WordDictionary, Review::ReviewInfo, Rungle::RunglePuzzle,
      Search::SearchPuzzle, SecretWord::SecretWordCategory, SecretWord::SecretWordPuzzle, Settings::PlayerSettings,
      Social::Conversion, Social::FollowerCountHistory, Social::PlayerLikeList, Sudoku::SudokuPuzzle,
      Tangle::TanglePuzzle, Tutorial::FacebookGroupModalInfo, Tutorial::GoToSocialData, WordChain::WordChainPuzzle,
      DatabaseVersion, Device, DeviceAnalytics, AppVersion>();
}

}
