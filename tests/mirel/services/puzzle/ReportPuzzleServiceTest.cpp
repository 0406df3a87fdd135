/*
 * Checks that a report needs three characters that are not white space, and that a valid one the
 * server fails to take is told apart from an invalid one. The services added first are those of a
 * running game, with the notification manager in place before its service.
 */
#include "mirel/services/puzzle/ReportPuzzleService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "pelto/plugins/NotificationManager.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Puzzle {

using ReportPuzzleTest = SignedIn;

TEST_F(ReportPuzzleTest, NeedsThreeCharacters) {
  World.Add<Account::PlayerService>();
  World.Add<Account::SocialService>();
  World.Add<Flame::FlameService>();
  World.Add<Levels::PlayerLevelService>();
  World.Add<Locale::LocaleService>();
  World.Utils.PluginManagers.Add(std::make_shared<NotificationManager>(World.Utils.PersistentDataIO->Now()));
  World.Add<Notifications::NotificationService>();
  auto& reports = World.Add<ReportPuzzleService>();
  auto send = [&](const char* text) {
    return World.Wait(reports.SendReport(text, Guid::One, PuzzleType::Sudoku, GameModeCategory::HardMode, Today)).Data;
  };

  using enum ReportPuzzleResult;
  // White space inside counts for nothing either: "a\nb" has two characters. "éé" is four bytes
  // but still two characters, and "a b c" just reaches three.
  for (auto [text, result] : {std::pair(" \n ", Invalid), {" a\nb ", Invalid}, {"éé", Invalid}, {"a b c", Valid}})
    EXPECT_EQ(send(text), result) << text;

  Server.Faults.Add(Server::Failed);
  EXPECT_EQ(send("A clue is wrong"), NetworkError);
}

}
