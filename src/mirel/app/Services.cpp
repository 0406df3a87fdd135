#include "mirel/account/ExternalAchievementsService.h"
#include "mirel/account/ExternalStatisticsGameService.h"
#include "mirel/account/FacebookService.h"
#include "mirel/account/GoogleSignInService.h"
#include "mirel/account/LoginService.h"
#include "mirel/account/PlayerService.h"
#include "mirel/account/SaveProgressIncentiveService.h"
#include "mirel/account/SocialService.h"
#include "mirel/ads/AdService.h"
#include "mirel/analytics/AnalyticsEventsService.h"
#include "mirel/analytics/AnalyticsService.h"
#include "mirel/analytics/AppsFlyerService.h"
#include "mirel/analytics/ConversionSchemaService.h"
#include "mirel/analytics/MirelAnalyticsService.h"
#include "mirel/analytics/MirelFirebaseService.h"
#include "mirel/app/ApplicationService.h"
#include "mirel/app/Bootstrapper.h"
#include "mirel/app/MirelImageFetcherService.h"
#include "mirel/app/SessionService.h"
#include "mirel/calendar/CalendarIncentiveService.h"
#include "mirel/calendar/CalendarService.h"
#include "mirel/coins/CoinsSinkService.h"
#include "mirel/coins/PiggyBankService.h"
#include "mirel/coins/PrizeService.h"
#include "mirel/coins/PromoCodeService.h"
#include "mirel/coins/WalletService.h"
#include "mirel/config/ConfigService.h"
#include "mirel/connected/ConnectedService.h"
#include "mirel/consensus/ConsensusService.h"
#include "mirel/consensus/ConsensusSurveyService.h"
#include "mirel/consent/AttService.h"
#include "mirel/consent/ConsentManagerPlatformService.h"
#include "mirel/consent/ConsentService.h"
#include "mirel/consent/IdfaService.h"
#include "mirel/crossword/CrosswordMiniService.h"
#include "mirel/crossword/CrosswordTraditionalService.h"
#include "mirel/cryptogram/CryptogramService.h"
#include "mirel/flame/FlameService.h"
#include "mirel/hashtag/HashtagService.h"
#include "mirel/levels/PlayerLevelService.h"
#include "mirel/locale/LocaleService.h"
#include "mirel/locale/TextService.h"
#include "mirel/missions/BadgesService.h"
#include "mirel/missions/MissionsService.h"
#include "mirel/news/NewsletterService.h"
#include "mirel/notifications/BackendNotificationService.h"
#include "mirel/notifications/NotificationBodyBuilderService.h"
#include "mirel/notifications/NotificationService.h"
#include "mirel/password/PasswordService.h"
#include "mirel/permuto/PermutoService.h"
#include "mirel/puzzle/AbTestsService.h"
#include "mirel/puzzle/GameStatisticsService.h"
#include "mirel/puzzle/NewGameModeService.h"
#include "mirel/puzzle/PlayTestOfferService.h"
#include "mirel/puzzle/PuzzleHubService.h"
#include "mirel/puzzle/ReportPuzzleService.h"
#include "mirel/puzzle/WordDictionaryService.h"
#include "mirel/review/ReviewService.h"
#include "mirel/rungle/RungleService.h"
#include "mirel/search/SearchService.h"
#include "mirel/secretword/SecretWordService.h"
#include "mirel/settings/ColorModeService.h"
#include "mirel/settings/SettingsService.h"
#include "mirel/share/EmailService.h"
#include "mirel/share/ShareService.h"
#include "mirel/social/FriendsService.h"
#include "mirel/social/InviteFriendsService.h"
#include "mirel/social/ProfileService.h"
#include "mirel/social/SocialFeedService.h"
#include "mirel/sudoku/SudokuService.h"
#include "mirel/tangle/TangleService.h"
#include "mirel/tutorial/GameFlagsService.h"
#include "mirel/wordchain/WordChainService.h"
#include "pelto/internet/InternetService.h"
#include "pelto/session/VersionService.h"

namespace Mirel {

// Pauses are told in this order.
void Bootstrapper::RegisterServices(const ServiceUtils& utils) {
  auto applications = Application->AddService<ApplicationService>(utils, *Application);
  Application->RegisterService<BaseApplicationService>(applications);

  AddServices<Locale::LocaleService, VersionService, InternetService, Account::PlayerService,
              Tutorial::GameFlagsService, Consent::ConsentService, Consent::ConsentManagerPlatformService,
              Consent::IdfaService, Review::ReviewService, Puzzle::WordDictionaryService, Calendar::CalendarService,
              Puzzle::PuzzleHubService>(utils);
  AddServices<Crossword::CrosswordMiniService, Crossword::CrosswordTraditionalService, Rungle::RungleService,
              Password::PasswordService, Hashtag::HashtagService, Tangle::TangleService, Sudoku::SudokuService,
              Search::SearchService, Permuto::PermutoService, Connected::ConnectedService,
              SecretWord::SecretWordService, Cryptogram::CryptogramService, Consensus::ConsensusService,
              WordChain::WordChainService>(utils);
  AddServices<Settings::SettingsService, SessionService, Puzzle::PlayTestOfferService, Account::LoginService,
              Calendar::CalendarIncentiveService>(utils);
  Application->AddService<Account::GoogleSignInService>(utils, AppSettings->Get<GoogleSignInOAuthConfig>());

  AddServices<Analytics::AnalyticsService, Config::ConfigService, Analytics::ConversionSchemaService,
              Account::ExternalAchievementsService, Flame::FlameService, Coins::WalletService,
              Levels::PlayerLevelService, Missions::BadgesService, Social::ProfileService, Coins::PrizeService,
              Puzzle::ReportPuzzleService, Consensus::ConsensusSurveyService, News::NewsletterService,
              Missions::MissionsService, Puzzle::GameStatisticsService, Locale::TextService, Share::ShareService,
              Ads::AdService>(utils);
  AddServices<Analytics::MirelAnalyticsService, Analytics::AnalyticsEventsService, Share::EmailService,
              Consent::AttService, Account::FacebookService, Account::SocialService, Notifications::NotificationService,
              Notifications::NotificationBodyBuilderService, Notifications::BackendNotificationService>(utils);
  Application->AddService<Settings::ColorModeService>(utils, Paint);

  AddServices<Coins::CoinsSinkService, Coins::PromoCodeService, MirelImageFetcherService, Coins::PiggyBankService,
              Social::SocialFeedService, Analytics::AppsFlyerService, Social::FriendsService,
              Social::InviteFriendsService, Puzzle::NewGameModeService, Account::ExternalStatisticsGameService,
              Analytics::MirelFirebaseService, Puzzle::AbTestsService, Account::SaveProgressIncentiveService>(utils);
}

}
