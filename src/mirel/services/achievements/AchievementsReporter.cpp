/*
 * Reports achievement progress to Play Games or Apple Game Center, whichever OfThisDevice finds
 * supported. Both reporters send a list through their plugin's manager: AddStep moves the progress
 * on by one step, SetSteps derives it from a total. Play Games knows an achievement by
 * IdPlayGames, Game Center by Key. A failed Game Center sign-in is stored in the database and
 * delays the next attempt.
 */
#include "mirel/services/achievements/AchievementsReporter.h"

#include "mirel/services/achievements/PlayerLoginInfo.h"
#include "pelto/database/SaveLater.h"
#include "pelto/plugins/AppleGameCenterManager.h"
#include "pelto/plugins/PlayGamesManager.h"
#include "platform/time/WallClock.h"

namespace Mirel::Account {

namespace {

// Five steps of "streak_7" give about 71.4, and five of "streak_3" about 166.7, as the result
// isn't capped at 100.
float Percentage(int steps, const Achievements::Achievement& of) { return float(steps) * 100 / float(of.Steps); }

// The social service signs the player in. This game centre has no leaderboards.
class PlayGamesAchievementsService : public AchievementsReporter {
public:
  using AchievementsReporter::AchievementsReporter;

  Task<> AddStep(Achievements::List achievements) override {
    if (!CanReport()) co_return;
    for (auto& achievement : achievements) {
      auto& id = achievement.IdPlayGames;
      // An achievement of one step, such as "star_1", is complete with its first report, so it
      // goes out at 100 percent, while "star_7" is incremented.
      co_await (achievement.Steps > 1 ? Manager().IncrementAchievement(id) : Manager().ReportAchievement(id, 100));
    }
  }

  Task<> SetSteps(Achievements::List achievements, int steps) override {
    if (!CanReport()) co_return;
    for (auto& achievement : achievements)
      co_await Manager().ReportAchievement(achievement.IdPlayGames, Percentage(steps, achievement));
  }

private:
  PlayGamesManager& Manager() const { return *GetPluginManager<PlayGamesManager>(); }

  bool CanReport() const {
    if (!Manager().PlayGamesConnected()) Log::Info("Player not connected to PlayGames.");
    return Manager().PlayGamesConnected();
  }
};

class AppleGameCenterService : public AchievementsReporter {
public:
  static constexpr int RetryCooldownDays = 15;

  using AchievementsReporter::AchievementsReporter;

  Task<> TryAuthenticate() override {
    auto info = FirstOrNewLater<PlayerLoginInfo>(Utils.Database);
    auto& failed = info->LastFailedAttempt;
    // Without a stored failure the gap is the largest there is, so the sign-in is tried. A
    // negative gap, after the clock was set back, doesn't block it either. A failure on 1 March
    // holds off attempts until the same time on 16 March.
    auto sinceFailure = failed ? WallClock::UtcNow() - failed->ToUtc() : TimeSpan::MaxValue;
    if (sinceFailure >= TimeSpan::Zero && sinceFailure < TimeSpan::FromDays(RetryCooldownDays)) co_return;
    if (co_await Manager().Authenticate()) co_return co_await EnableGameKit();

    failed = WallClock::UtcNow();
    SaveLater(Utils.Database, info);
  }

  Task<> AddStep(Achievements::List achievements) override {
    // One step of "play_sudoku_10" adds 10 percent, one of "star_1" adds 100.
    for (auto& achievement : achievements)
      co_await Manager().ReportAchievementPercentageAdd(achievement.Key, Percentage(1, achievement));
  }

  // A streak that starts again at 1 doesn't take away the progress already reached.
  Task<> SetSteps(Achievements::List achievements, int steps) override {
    for (auto& achievement : achievements)
      co_await Manager().ReportAchievementPercentageSet(achievement.Key, Percentage(steps, achievement),
                                                        /*canLowerCurrentValue=*/false);
  }

  Task<> AddLeaderBoardScore(std::string leaderBoardId, int value) override {
    return Manager().AddScoreToLeaderBoard(std::move(leaderBoardId), value);
  }

private:
  AppleGameCenterManager& Manager() const { return *GetPluginManager<AppleGameCenterManager>(); }

  Task<> EnableGameKit() {
    Manager().EnableHighlights();
    co_await Manager().LoadAchievements();
    co_await Manager().LoadLeaderBoard(std::string(Achievements::WeeklyXpLeaderboard));
  }
};

}

// Play Games is asked first and wins if both are supported.
std::shared_ptr<AchievementsReporter> AchievementsReporter::OfThisDevice(const ServiceUtils& utils) {
  if (utils.PluginManagers.Get<PlayGamesManager>()->Supported())
    return std::make_shared<PlayGamesAchievementsService>(utils);
  if (utils.PluginManagers.Get<AppleGameCenterManager>()->Supported())
    return std::make_shared<AppleGameCenterService>(utils);
  return nullptr;
}

}
