#include "server/config/Config.h"

#include "server/http/Pages.h"

namespace Server {

Wire::ConfigModel ConfigFor(const Call& call, const Player& player) {
  auto page = [&](std::string_view name) { return call.Pages.Address(call.Language, name); };

  return {
      .Global = GlobalConfig(call),
      .Ads = AdsConfig(call),
      .Puzzle = PuzzleConfig(),
      .Env = {.FaqUrl = page("faq.html"), .ManageDataUrl = page("manage-data.txt")},
      .OnboardingStatus = {.Completed = player.TutorialsCompleted},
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
      .Onboarding = {.NewRungleModalEnabled = false, .OnboardingBaseUrl = call.Pages.Host + "/pages/tutorials/"},
      .Home = {.SaveProgressModal =
                   {
                       .Enabled = true,
                       .StreakChama = 3,
                       .RecurrenceEnabled = true,
                       .ModalRecurrenceDays = 7,
                       .ClosesToShowHideButton = 2,
                       .ClosesToStopShowing = 5,
                   }},
      .Social = {.LayoutType = Wire::SocialLayoutType::AllTabs},
      .AbTests = {.ShowCompletionPercentage = false},
  };
}

}
