#include "mirel/app/Application.h"
#include "mirel/screens/consent/AllowToTrackModal.h"
#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/achievements/ExternalAchievementsService.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/AppsFlyerService.h"
#include "mirel/services/analytics/ConversionSchemaService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/analytics/MirelFirebaseService.h"
#include "mirel/services/calendar/CalendarIncentiveService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/consent/ConsentManagerPlatformService.h"
#include "mirel/services/consent/ConsentService.h"
#include "mirel/services/consent/IdfaService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/locale/TextService.h"
#include "mirel/services/login/LoginService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/news/NewsletterService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "mirel/services/puzzle/NewGameModeService.h"
#include "mirel/services/puzzle/PuzzleHubService.h"
#include "mirel/services/review/ReviewService.h"
#include "mirel/services/settings/ColorModeService.h"
#include "mirel/services/settings/SettingsService.h"
#include "mirel/services/social/InviteFriendsService.h"
#include "mirel/services/social/SocialFeedService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/cache/FileCacheService.h"
#include "pelto/database/DatabaseMigrationsService.h"
#include "pelto/session/VersionService.h"

namespace Mirel {

// Services that read the configuration start after the login, those that need an account after the registration.
void Application::SetupBoot() {
  Phase = BootState::Launch;
  AddStep<&DatabaseMigrationsService::Migrate>();
  AddStep<&VersionService::SetCurrentSessionVersion>();
  AddStep<&Locale::LocaleService::CreateOfflineLocale>();
  AddStep<&FileCacheService::Init>();
  AddStep<&Locale::TextService::LoadStrings>();
  AddStep<&Locale::LocaleService::LoadOrCreatePlayerLocale>();
  AddStep<&Locale::TextService::LoadRegionalSpelling>();
  AddStep<&Account::PlayerService::LoadLocalAccount>();
  AddStep<&Consent::ConsentService::LoadConsentCooldown>();

  Phase = BootState::PreConsent;
  AddStep<&Consent::ConsentService::TryRequestConsent>();

  Phase = BootState::PosConsent;
  AddStep<&Consent::ConsentManagerPlatformService::TryShowConsentForm>();
  AddStep<&Analytics::MirelFirebaseService::Initialize>();
  AddStep<&Account::SocialService::InitPlayGamesAndApple>();
  AddStep<&Account::PlayerService::TryRegister>();
  AddStep<&Consent::ConsentService::TryAcceptConsent>();
  AddStep<&Analytics::MirelFirebaseService::SetUserId>();
  AddStep<&Analytics::MirelAnalyticsService::SetUserIdAndInitAppsflyer>();
  AddStep<&Notifications::NotificationService::TryAuthorize>();
  AddStep<&Missions::MissionsService::LoadSeenSeasonalMissions>();
  AddStep<&Account::LoginService::Login>();
  AddStep<&Account::SocialService::InitFacebook>();
  AddStep<&Analytics::ConversionSchemaService::Fetch>();
  AddStep<&Config::ConfigService::LoadLocalGameConfig>();
  AddStep<&Calendar::CalendarIncentiveService::LoadCalendarIncentive>();
  AddStep<&Settings::ColorModeService::LoadCurrentColorMode>();
  AddStep<&Settings::SettingsService::LoadSettings>();
  AddStep<&Consent::AllowToTrackModalController::TryToOpen>();
  AddStep<&Consent::IdfaService::ShowIfNecessary>();
  AddStep<&Analytics::AppsFlyerService::CreateAppsFlyerListeners>();
  AddStep<&Review::ReviewService::LoadReviewInfo>();
  AddStep<&Tutorial::GameFlagsService::LoadFlags>();
  AddStep<&Sound::AudioManager::LoadSettings>();
  AddStep<&Coins::CoinsSinkService::SetupSinkDictionary>();
  AddStep<&Puzzle::PuzzleHubService::SetupPuzzleServices>();
  AddStep<&Social::SocialFeedService::LoadPosts>();
  AddStep<&Social::InviteFriendsService::CreateAppsFlyerListeners>();
  AddStep<&Analytics::AppsFlyerService::SetManagerConversionDataListener>();
  AddStep<&Account::ExternalAchievementsService::TryAuthenticate>();
  AddStep<&Notifications::NotificationService::LoadNotifications>();
  AddStep<&Puzzle::NewGameModeService::LoadNewGames>();
  AddStep<&Ads::AdService::Initialize>();
  AddStep<&News::NewsletterService::StartRequestNewsletter>();
  AddStep<&VersionService::UpdateLastBootedVersion>();
}

}
