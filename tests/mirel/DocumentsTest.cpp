/*
 * Saves an example of each listed document in a database, reads it back and expects the same
 * content. ExpectKept does this for one type, and ExpectAllKept calls it for a whole list of them.
 */
#include "mirel/games/secretword/SecretWordCategory.h"
#include "mirel/services/account/SaveProgressIncentiveData.h"
#include "mirel/services/achievements/PlayerLoginInfo.h"
#include "mirel/services/ads/GameplayBannerDomain.h"
#include "mirel/services/ads/GlobalPlayerAds.h"
#include "mirel/services/analytics/Conversion.h"
#include "mirel/services/analytics/ConversionSchema.h"
#include "mirel/services/calendar/CalendarIncentive.h"
#include "mirel/services/config/LocalGameConfig.h"
#include "mirel/services/consent/CmpInfo.h"
#include "mirel/services/consent/ConsentRequestCooldown.h"
#include "mirel/services/dictionary/WordDictionary.h"
#include "mirel/services/flame/PlayerFlameDomain.h"
#include "mirel/services/levels/LatestDailyExpGained.h"
#include "mirel/services/locale/PlayerLocale.h"
#include "mirel/services/missions/SeenSeasonalMissions.h"
#include "mirel/services/news/NewsletterData.h"
#include "mirel/services/notifications/NotificationRequestAuthorization.h"
#include "mirel/services/puzzle/OldGameModesInfo.h"
#include "mirel/services/puzzle/PlayTestOffer.h"
#include "mirel/services/puzzle/UnsentResultsService.h"
#include "mirel/services/review/ReviewInfo.h"
#include "mirel/services/schedule/NotificationBuilder.h"
#include "mirel/services/settings/PlayerSettings.h"
#include "mirel/services/signin/SocialPrefs.h"
#include "mirel/services/social/FollowerCountHistory.h"
#include "mirel/services/social/PlayerLikeList.h"
#include "mirel/services/tutorial/FacebookGroupModalInfo.h"
#include "mirel/services/tutorial/FeedbackSurveyInfo.h"
#include "mirel/services/tutorial/GoToSocialData.h"
#include "mirel/services/values/Player.h"
#include "pelto/ads/PlayerAdInfo.h"
#include "pelto/ads/PlayerWaterfall.h"
#include "pelto/analytics/AnalyticsEvent.h"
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
  // Names the document in each failure, as the checks below are the same for all types.
  SCOPED_TRACE(Document::StoreName);
  EXPECT_TRUE(Wire::DescribesAllMembers<Document>) << "a member is forgotten";

  TemporaryFolder folder;
  NodraConverter converter;
  // The example is in the stored form and is first turned into an object, so that reading it is
  // tested along with writing.
  auto example = Wire::Example::Of<Document>();
  auto document = converter.ToObject<Document>(example);
  // Without an object there is nothing to save, and the next step would dereference an empty
  // result.
  ASSERT_TRUE(document) << document.error().ToString();
  {
    // This database is closed at the end of the block, before another one opens the same folder.
    // What is found there must come from the disk and not from the memory of the first.
    Database database(folder.Path);
    ASSERT_TRUE(Save(database, std::make_shared<Document>(*document)));
  }
  Database database(folder.Path);
  auto kept = First<Document>(database);
  ASSERT_TRUE(kept);
  // Compared in the stored form, so the documents need no comparison of their own, and a member
  // that was lost on the way shows up by name.
  EXPECT_EQ(converter.ToNodra(*kept), example);
}

template <class... Documents>
void ExpectAllKept() {
  // The types become a list of plain functions that are called in turn. A failed ASSERT leaves
  // just the function for its own document, so the others are still tried.
  for (auto expectKept : {&ExpectKept<Documents>...}) expectKept();
}

}

TEST(Documents, StayAsTheyAre) {
  // A new kind of document has to be added here to be covered. It needs a StoreName and an example
  // that Wire::Example can make.
  ExpectAllKept<Account::Player, Account::PlayerLoginInfo, Account::SaveProgressIncentiveData, Account::SocialPrefs,
                Ads::GameplayBannerDomain, Ads::GlobalPlayerAds, PlayerAdInfo, PlayerWaterfall,
                Analytics::ConversionDomain, Analytics::ConversionAcumulado, Calendar::CalendarIncentive,
                Config::LocalGameConfig, Consent::CmpInfo, Consent::ConsentRequestCooldown, Flame::PlayerFlameDomain,
                Levels::LatestDailyExpGained, Locale::PlayerLocale, Missions::SeenSeasonalMissions,
                News::NewsletterData, Notifications::NotificationBuilder,
                Notifications::NotificationRequestAuthorization, Puzzle::OldGameModesInfo, Puzzle::PlayTestOffer,
                Puzzle::UnsentResults, Puzzle::WordDictionary, Review::ReviewInfo, SecretWord::SecretWordCategory,
                Settings::PlayerSettings, Social::Conversion, Social::FollowerCountHistory, Social::PlayerLikeList,
                Tutorial::FacebookGroupModalInfo, Tutorial::FeedbackSurveyInfo, Tutorial::GoToSocialData,
                AnalyticsEvent, DatabaseVersion, Device, DeviceAnalytics, AppVersion>();
}

}
