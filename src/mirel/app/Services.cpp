/*
 * Registers the game's services with the application. Services that need nothing but the shared
 * utils go through AddServices in batches, and those with further arguments get a line of their
 * own. Some results are passed on: the puzzle services of the games go to the hub, the analytics
 * sinks to AnalyticsService, and gains from the level service to the missions. Such a source has
 * to be made before its user, which limits how the lines can be moved.
 */
#include "mirel/app/Bootstrapper.h"
#include "mirel/app/Games.h"
#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SaveProgressIncentiveService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/achievements/AchievementsReporter.h"
#include "mirel/services/achievements/ExternalAchievementsService.h"
#include "mirel/services/achievements/ExternalStatisticsGameService.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/AppsFlyerService.h"
#include "mirel/services/analytics/BackendAnalyticsSink.h"
#include "mirel/services/analytics/ConversionSchemaService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/analytics/MirelFirebaseService.h"
#include "mirel/services/calendar/CalendarIncentiveService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/consent/AttService.h"
#include "mirel/services/consent/ConsentManagerPlatformService.h"
#include "mirel/services/consent/ConsentService.h"
#include "mirel/services/consent/IdfaService.h"
#include "mirel/services/dictionary/WordDictionaryService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/images/MirelImageFetcherService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/locale/TextService.h"
#include "mirel/services/login/LoginService.h"
#include "mirel/services/missions/BadgesService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/news/NewsletterService.h"
#include "mirel/services/notifications/BackendNotificationService.h"
#include "mirel/services/notifications/NotificationBodyBuilderService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "mirel/services/pages/WebPageService.h"
#include "mirel/services/prizes/PrizeService.h"
#include "mirel/services/prizes/PromoCodeService.h"
#include "mirel/services/puzzle/AbTestsService.h"
#include "mirel/services/puzzle/NewGameModeService.h"
#include "mirel/services/puzzle/PlayTestOfferService.h"
#include "mirel/services/puzzle/PuzzleHubService.h"
#include "mirel/services/puzzle/ReportPuzzleService.h"
#include "mirel/services/puzzle/UnsentResultsService.h"
#include "mirel/services/review/ReviewService.h"
#include "mirel/services/session/ApplicationService.h"
#include "mirel/services/session/CurrentPlayerFacts.h"
#include "mirel/services/session/SavingService.h"
#include "mirel/services/session/SessionService.h"
#include "mirel/services/settings/ColorModeService.h"
#include "mirel/services/settings/SettingsService.h"
#include "mirel/services/share/EmailService.h"
#include "mirel/services/share/ShareService.h"
#include "mirel/services/signin/FacebookService.h"
#include "mirel/services/signin/GoogleSignInService.h"
#include "mirel/services/social/FriendsService.h"
#include "mirel/services/social/InviteFriendsService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/services/social/SocialFeedService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "pelto/analytics/AnalyticsService.h"
#include "pelto/internet/InternetService.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/plugins/FirebaseAnalyticsSink.h"
#include "pelto/plugins/FirebaseManager.h"
#include "pelto/session/VersionService.h"

namespace Mirel {

// Services are told of pauses in the order of their registration.
void Bootstrapper::RegisterServices(const ServiceUtils& utils) {
  // One object under two types: whoever asks for BaseApplicationService gets the same instance as
  // whoever asks for ApplicationService.
  auto applications = Application->AddService<ApplicationService>(utils, *Application);
  Application->RegisterService<BaseApplicationService>(applications);

  // Registered under PlayerFacts, so users of it need not know the class that answers.
  Application->RegisterService<PlayerFacts>(std::make_shared<CurrentPlayerFacts>(utils));
  // AddService returns the new flags service, which is then registered a second time as
  // CompletedFlags. Both names lead to one object and so to one set of flags.
  Application->RegisterService<Tutorial::CompletedFlags>(Application->AddService<Tutorial::GameFlagsService>(utils));

  // Moving a type within this list also moves its turn when pauses are told: LocaleService hears
  // of one before CalendarService does.
  AddServices<Locale::LocaleService, VersionService, InternetService, Account::PlayerService, Consent::ConsentService,
              Consent::ConsentManagerPlatformService, Consent::IdfaService, Review::ReviewService,
              Puzzle::WordDictionaryService, Puzzle::UnsentResultsService, Calendar::CalendarService>(utils);

  // Holds plain pointers to services that the games have added to the application, so it owns
  // nothing and relies on the application to keep them alive. With the 14 entries of AllGames it
  // ends up with 14 pointers, in the same order.
  std::vector<Puzzle::PuzzleService*> puzzleServices;
  for (auto& game : AllGames()) puzzleServices.push_back(&game.AddServices(*Application, utils));
  Application->AddService<Play::GameCatalog>(AllGames());
  // Comes after the loop because it takes the filled list; a game added later would be unknown to
  // the hub.
  Application->AddService<Puzzle::PuzzleHubService>(utils, puzzleServices);

  AddServices<Settings::SettingsService, SessionService, Puzzle::PlayTestOfferService, Account::LoginService,
              Calendar::CalendarIncentiveService>(utils);
  Application->AddService<Account::GoogleSignInService>(utils, AppSettings->Get<GoogleSignInOAuthConfig>());

  // Both a service of its own and one of the sinks below, so the result is kept.
  auto backend = Application->AddService<Analytics::BackendAnalyticsSink>(utils, TimeSpan::FromSeconds(60));
  // The plugin list already owns this manager. shared_from_this joins that ownership, whereas a
  // new shared_ptr around the plain pointer would delete the manager a second time. The cast is
  // needed because shared_from_this returns a pointer to a base type, and it holds because Get was
  // asked for this very class.
  auto attribution =
      std::static_pointer_cast<AppsFlyerManager>(utils.PluginManagers.Get<AppsFlyerManager>()->shared_from_this());
  // Dereferenced without a check: this relies on AddDevicePlugins having added a FirebaseManager.
  auto usage = FirebaseAnalyticsSink::Following(*utils.PluginManagers.Get<FirebaseManager>());
  // Four sinks: the backend, the attribution plugin, Firebase and the log. Another destination for
  // events is added to this list.
  Application->AddService<AnalyticsService>(
      utils, AnalyticsService::Sinks{backend, attribution, usage, std::make_shared<LoggerSink>()});

  Application->AddService<Account::ExternalAchievementsService>(utils,
                                                                Account::AchievementsReporter::OfThisDevice(utils));
  AddServices<Config::ConfigService, Analytics::ConversionSchemaService, Flame::FlameService, Coins::WalletService,
              Missions::BadgesService, Social::ProfileService, Coins::PrizeService, Puzzle::ReportPuzzleService,
              News::NewsletterService, Pages::WebPageService, Puzzle::GameStatisticsService, Locale::TextService,
              Share::ShareService, Ads::AdService>(utils);
  // Kept in locals, unlike the services of the batches, because the two are joined below.
  auto levels = Application->AddService<Levels::PlayerLevelService>(utils);
  auto missions = Application->AddService<Missions::MissionsService>(utils);
  // Extra XP can move missions on, so the gain is handed to the missions service at once. The
  // lambda holds a plain pointer, so the subscription doesn't keep that service alive by itself.
  // No wallet goes with this gain, hence the nullopt.
  levels->OnAdditionalXp.Subscribe(*missions, [missions = missions.get()](const Wire::GiveMeXpResultModel& gain) {
    missions->UpdateMissionsState(gain, /*wallet=*/std::nullopt, gain.UpdatedFixedMissions);
  });

  AddServices<Analytics::MirelAnalyticsService, Share::EmailService, Consent::AttService, Account::FacebookService,
              Account::SocialService, Notifications::NotificationService, Notifications::NotificationBodyBuilderService,
              Notifications::BackendNotificationService>(utils);
  // The painter ends in Program::SetTheme, so a theme fixed in the program's options still wins
  // over the mode that this service asks for.
  Application->AddService<Settings::ColorModeService>(utils, paint_);

  // Pauses are told in order of registration, so SavingService hears of one after the services
  // above it. A new service of the game belongs before it in the list.
  AddServices<Coins::CoinsSinkService, Coins::PromoCodeService, MirelImageFetcherService, Coins::PiggyBankService,
              Social::SocialFeedService, Analytics::AppsFlyerService, Social::FriendsService,
              Social::InviteFriendsService, Puzzle::NewGameModeService, Account::ExternalStatisticsGameService,
              Analytics::MirelFirebaseService, Puzzle::AbTestsService, Account::SaveProgressIncentiveService,
              SavingService>(utils);  // must be the last service that is shut down
  // An empty function counts as false and is skipped. The call stands last so that the tools can
  // look up the services registered above.
  if (DeveloperTools) DeveloperTools(*Application, utils);
}

}
