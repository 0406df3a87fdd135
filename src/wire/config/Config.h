/*
 * Brings the settings of the whole game together in ConfigModel, the root that holds the ad,
 * puzzle, notification and global settings from the included headers beside the smaller groups
 * declared here. The records have no methods and check nothing, so code that reads them must cope
 * with zeros, empty texts and absent lists.
 */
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
  // Can be absent, empty or filled, and the first two differ: test for a value before reading the
  // list.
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

struct LevelConfigModel {
  int DailyWin = 0;
  int CalendarWin = 0;  // for the puzzle of a past day
  int HardModeDailyWin = 0;
  int HardModeCalendarWin = 0;
  // Unlimited puzzles have this one amount, while daily and calendar puzzles have a second one for
  // hard mode.
  int UnlimitedWin = 0;
};
RECORD(LevelConfigModel, DailyWin, CalendarWin, HardModeDailyWin, HardModeCalendarWin, UnlimitedWin)

struct OnboardingConfigModel {
  bool NewRungleModalEnabled = false;
  std::string OnboardingBaseUrl;  // the address of the tutorial videos; ends in a slash
};
RECORD(OnboardingConfigModel, NewRungleModalEnabled, OnboardingBaseUrl)

struct SaveProgressModalModel {
  bool Enabled = false;
  int StreakChama = 0;  // the dialog is shown after this many days in a row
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
  // The braces give the enum's value 0, which is Unknown, so code that chooses a layout must
  // handle that case too.
  SocialLayoutType LayoutType{};
};
RECORD(SocialConfigModel, LayoutType)

struct AbTestsConfigModel {
  bool ShowCompletionPercentage = false;
};
RECORD(AbTestsConfigModel, ShowCompletionPercentage)

// The game gets these settings at each sign-in.
struct ConfigModel {
  GlobalConfigModel Global;
  AdsConfigModel Ads;
  PuzzleConfigModel Puzzle;
  EnvConfigModel Env;
  // The member's name differs from its type's, and RECORD below lists members, so OnboardingStatus
  // is the name that belongs there.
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
