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
#include "mirel/puzzle/PuzzleRepository.h"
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
#include "pelto/database/Single.h"
#include "pelto/device/DeviceRecord.h"
#include "pelto/session/AppVersion.h"
#include "tests/platform/TemporaryFolder.h"

namespace Mirel {

namespace {

template <class... Documents>
struct List {
  static constexpr std::size_t Count = sizeof...(Documents);

  // Saved and read back, each comes out as it went in.
  static void SurviveIn(Database& database) { (Survives<Documents>(database), ...); }

  template <class T>
  static void Survives(Database& database) {
    auto document = std::make_shared<T>();
    ASSERT_TRUE(Save(database, document)) << T::StoreName;
    auto read = First<T>(database);
    ASSERT_TRUE(read) << T::StoreName;
    EXPECT_EQ(database.Converter.ToJsonString(*read), database.Converter.ToJsonString(*document)) << T::StoreName;
  }
};

using EveryDocument =
    List<Account::Player, Account::PlayerLoginInfo, Account::SaveProgressIncentiveData, Account::SocialPrefs,
         Ads::GameplayBannerDomain, Ads::GlobalPlayerAds, Ads::PlayerAdInfo, Ads::PlayerWaterfall,
         Analytics::ConversionAcumulado, Analytics::ConversionDomain, AppVersion, Calendar::CalendarIncentive,
         Config::LocalGameConfig, Connected::ConnectedPuzzle, Consensus::ConsensusPuzzle, Consent::CmpInfo,
         Consent::ConsentRequestCooldown, Crossword::CrosswordPuzzle, Crossword::CrosswordPuzzleMini,
         Cryptogram::CryptogramPuzzle, Device, DeviceAnalytics, Flame::PlayerFlameDomain, Hashtag::HashtagPuzzle,
         Levels::LatestDailyExpGained, Locale::PlayerLocale, Missions::SeenSeasonalMissions, News::NewsletterData,
         Notifications::NotificationBuilder, Notifications::NotificationRequestAuthorization, Password::PasswordPuzzle,
         Permuto::PermutoPuzzle, Puzzle::OldGameModesInfo, Puzzle::PlayTestOffer, Puzzle::WordDictionary,
         Review::ReviewInfo, Rungle::RunglePuzzle, Search::SearchPuzzle, SecretWord::SecretWordCategory,
         SecretWord::SecretWordPuzzle, Settings::PlayerSettings, Social::Conversion, Social::FollowerCountHistory,
         Social::PlayerLikeList, Sudoku::SudokuPuzzle, Tangle::TanglePuzzle, Tutorial::FacebookGroupModalInfo,
         Tutorial::GoToSocialData, WordChain::WordChainPuzzle>;

}

TEST(Documents, HaveAFileEach) {
  TemporaryFolder folder;
  Database database(folder.Path);
  EveryDocument::SurviveIn(database);
  std::filesystem::directory_iterator files(folder.Path), end;
  EXPECT_EQ(std::distance(files, end), std::ptrdiff_t(EveryDocument::Count));
}

TEST(Documents, FindThePuzzleOfTheDay) {
  using enum Puzzle::PuzzlePlayMode;
  TemporaryFolder folder;
  Database database(folder.Path);
  DateTime today(2026, 5, 5), lateToday(2026, 5, 5, {23, 59, 0}), tomorrow(2026, 5, 6);
  struct {
    const char* Language;
    DateTime Date;
    Puzzle::PuzzlePlayMode Mode;
  } stored[] = {{"pt", today, DailyRegular},
                {"en", tomorrow, DailyRegular},
                {"en", today, DailyHard},
                {"en", lateToday, DailyRegular},
                {"pt", today, Unlimited}};
  std::vector<Guid> ids;
  for (auto& [language, date, mode] : stored) {
    auto puzzle = std::make_shared<Sudoku::SudokuPuzzle>();
    puzzle->Language = language, puzzle->Date = date, puzzle->PuzzlePlayMode = mode;
    ids.push_back(puzzle->Id);
    Save(database, puzzle);
  }

  auto session = database.CreateSession();
  Puzzle::PuzzleRepository<Sudoku::SudokuPuzzle> english(session, "en");
  EXPECT_EQ(english.GetOnGoingDaily(today)->Id, ids[3]);
  EXPECT_EQ(english.GetOnGoingHard(today)->Id, ids[2]);
  EXPECT_EQ(english.GetOnGoingUnlimited(), nullptr);
  EXPECT_EQ(english.GetAll().size(), 5u);
}

}
