/*
 * Assembles the complete configuration for a player and records which tutorials were completed.
 * `BuiltInConfig` joins fixed values with sections from other functions and with what is stored
 * about the player. `ConfigFor` then applies the overrides, so server code that needs a setting
 * should ask it, as `ReceiveFreeCoins` does, and not repeat the value.
 */
#include "server/config/Config.h"

#include "server/api/Registry.h"
#include "server/config/ConfigOverrides.h"
#include "server/config/TestGroups.h"
#include "server/config/Tutorials.h"
#include "server/content/Pages.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

struct SeenTutorial {
  int OnboardingValue = 0;  // the number of the tutorial
};
BOOST_DESCRIBE_STRUCT(SeenTutorial, (), (OnboardingValue))

void CompleteTutorial(const Player& player, const SeenTutorial& seen) {
  Tutorials(player).Complete(seen.OnboardingValue);
}

Wire::ConfigModel BuiltInConfig(const Call& call, const Player& player) {
  auto page = [&](std::string_view name) { return call.Pages.Address(call.Language, name); };

  // The initializers must stay in the order in which the model declares its members; members left
  // out keep their defaults. Most values are the same for everyone, but the completed tutorials
  // and the test group belong to the player: the completion percentage is shown only in group B.
  return {
      .Global = GlobalConfig(call, player),
      .Ads = AdsConfig(call),
      .Puzzle = PuzzleConfig(call),
      .Env = {.FaqUrl = page("faq.html"), .ManageDataUrl = page("manage-data.txt")},
      .OnboardingStatus = {.Completed = Tutorials(player).Completed()},
      .Notification = Reminders(call),
      .Chama = {.Enabled = true, .Milestones = std::vector{3, 7, 14, 30, 50, 100, 150, 200, 250, 300, 365}},
      .AppsFlyer = {.Id = "mirel"},
      .Level =
          {
              .DailyWin = 40,
              .CalendarWin = 20,
              .HardModeDailyWin = 80,
              .HardModeCalendarWin = 40,
              .UnlimitedWin = 20,
          },
      .Onboarding = {.NewRungleModalEnabled = false, .OnboardingBaseUrl = call.Pages.Host + "/videos/"},
      .Home = {.SaveProgressModal =
                   {
                       .Enabled = false,  // progress is saved without signing in
                       .StreakChama = 3,
                       .RecurrenceEnabled = true,
                       .ModalRecurrenceDays = 7,
                       .ClosesToShowHideButton = 2,
                       .ClosesToStopShowing = 5,
                   }},
      .Social = {.LayoutType = Wire::SocialLayoutType::AllTabs},
      .AbTests = {.ShowCompletionPercentage = TestGroups(player).In(TestGroups::CompletionPercentage) == TestGroup::B},
  };
}

}

Wire::ConfigModel ConfigFor(const Call& call, const Player& player) {
  auto config = BuiltInConfig(call, player);
  // The overrides come last, so they also win over values that were worked out for this player.
  call.Overrides.ApplyTo(config);
  return config;
}

void RegisterConfig(Registry& registry) {
  // `ConfigFor` needs both of these stores, so their tables are added together with its endpoint.
  registry.AddTables(TestGroups::Tables);
  registry.AddTables(Tutorials::Tables);
  registry.Add(Wire::MirelApiEndpoint.ConfigGet, ConfigFor);
  registry.Add(Wire::MirelApiEndpoint.TutorialComplete, CompleteTutorial);
}

}
