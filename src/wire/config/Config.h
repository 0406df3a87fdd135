#pragma once
#include "wire/config/AdsConfig.h"
#include "wire/config/GlobalConfig.h"
#include "wire/config/NotificationConfig.h"
#include "wire/config/PuzzleConfig.h"

namespace Wire {

struct EnvConfigModel {
  std::string FaqUrl;
  std::string ManageDataUrl;
};
RECORD(EnvConfigModel, FaqUrl, ManageDataUrl)

struct TutorialConfigModel {
  std::optional<std::vector<int>> Completed;
};
RECORD(TutorialConfigModel, Completed)

struct ChamaConfigModel {
  bool Enabled = false;
  std::optional<std::vector<int>> Milestones;  // in days
};
RECORD(ChamaConfigModel, Enabled, Milestones)

struct AppsFlyerConfigModel {
  std::string Id;
};
RECORD(AppsFlyerConfigModel, Id)

// The XP for a puzzle that is solved.
struct LevelConfigModel {
  int DailyWin = 0;
  int CalendarWin = 0;  // of a past day
  int HardModeDailyWin = 0;
  int HardModeCalendarWin = 0;
  int UnlimitedWin = 0;
};
RECORD(LevelConfigModel, DailyWin, CalendarWin, HardModeDailyWin, HardModeCalendarWin, UnlimitedWin)

struct OnboardingConfigModel {
  bool NewRungleModalEnabled = false;
  std::string OnboardingBaseUrl;  // of the tutorial videos; ends in a slash
};
RECORD(OnboardingConfigModel, NewRungleModalEnabled, OnboardingBaseUrl)

// Suggests that the player signs in, so that nothing gets lost.
struct SaveProgressModalModel {
  bool Enabled = false;
  int StreakChama = 0;  // the days in a row after which it does
  bool RecurrenceEnabled = false;
  int ModalRecurrenceDays = 0;
  int ClosesToShowHideButton = 0;
  int ClosesToStopShowing = 0;
};
RECORD(SaveProgressModalModel, Enabled, StreakChama, RecurrenceEnabled, ModalRecurrenceDays, ClosesToShowHideButton,
       ClosesToStopShowing)

struct HomeConfigModel {
  SaveProgressModalModel SaveProgressModal;
};
RECORD(HomeConfigModel, SaveProgressModal)

enum class SocialLayoutType { Unknown, WithoutSocial, ProfileOnly, AllTabs };

struct SocialConfigModel {
  SocialLayoutType LayoutType{};
};
RECORD(SocialConfigModel, LayoutType)

struct AbTestsConfigModel {
  bool ShowCompletionPercentage = false;
};
RECORD(AbTestsConfigModel, ShowCompletionPercentage)

// What the server decides about the game, as of the last sign-in.
struct ConfigModel {
  GlobalConfigModel Global;
  AdsConfigModel Ads;
  PuzzleConfigModel Puzzle;
  EnvConfigModel Env;
  TutorialConfigModel OnboardingStatus;
  NotificationConfigModel Notification;
  ChamaConfigModel Chama;
  AppsFlyerConfigModel AppsFlyer;
  LevelConfigModel Level;
  OnboardingConfigModel Onboarding;
  HomeConfigModel Home;
  SocialConfigModel Social;
  AbTestsConfigModel AbTests;
};
RECORD(ConfigModel, Global, Ads, Puzzle, Env, OnboardingStatus, Notification, Chama, AppsFlyer, Level, Onboarding, Home,
       Social, AbTests)

}
