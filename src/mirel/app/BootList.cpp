#include "mirel/account/ExternalAchievementsService.h"
#include "mirel/account/LoginService.h"
#include "mirel/account/PlayerService.h"
#include "mirel/account/SocialService.h"
#include "mirel/ads/AdService.h"
#include "mirel/analytics/AppsFlyerService.h"
#include "mirel/analytics/ConversionSchemaService.h"
#include "mirel/analytics/MirelAnalyticsService.h"
#include "mirel/analytics/MirelFirebaseService.h"
#include "mirel/app/Application.h"
#include "mirel/calendar/CalendarIncentiveService.h"
#include "mirel/coins/CoinsSinkService.h"
#include "mirel/config/ConfigService.h"
#include "mirel/consent/AllowToTrackModal.h"
#include "mirel/consent/ConsentManagerPlatformService.h"
#include "mirel/consent/ConsentService.h"
#include "mirel/consent/IdfaService.h"
#include "mirel/locale/LocaleService.h"
#include "mirel/locale/TextService.h"
#include "mirel/missions/MissionsService.h"
#include "mirel/news/NewsletterService.h"
#include "mirel/notifications/NotificationService.h"
#include "mirel/puzzle/NewGameModeService.h"
#include "mirel/puzzle/PuzzleHubService.h"
#include "mirel/review/ReviewService.h"
#include "mirel/settings/ColorModeService.h"
#include "mirel/settings/SettingsService.h"
#include "mirel/social/InviteFriendsService.h"
#include "mirel/social/SocialFeedService.h"
#include "mirel/sound/AudioManager.h"
#include "mirel/tutorial/GameFlagsService.h"
#include "pelto/cache/FileCacheService.h"
#include "pelto/database/DatabaseMigrationsService.h"
#include "pelto/session/VersionService.h"

namespace Mirel {

// The order in which the game comes alive. Who reads the configuration comes after the login, who needs an account
// after the registration.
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
