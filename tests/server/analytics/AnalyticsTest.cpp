/*
 * Sends analytics events of different ages through the game's own call, then opens the server's
 * database file to see which were kept.
 */
#include <SQLiteCpp/SQLiteCpp.h>

#include "platform/time/WallClock.h"
#include "tests/server/Playing.h"

namespace Server {

TEST_F(Playing, KeepsEventsForNinetyDays) {
  Server.SetDate(WallClock::Today());
  auto track = [&](int daysAgo) {
    auto date = WallClock::UtcNow().AddDays(-daysAgo).ToString();
    Json events{{{"Name", std::to_string(daysAgo)}, {"Date", date}, {"Parameters", Json::object()}}};
    EXPECT_EQ(Player.Ask("analytics/track", {{"eventos", events}})["Ok"], true);
  };
  // Both sides of the limit are tried, each with a day to spare.
  for (int daysAgo : {91, 89, 0}) track(daysAgo);

  SQLite::Database file((Settings.Folder / "server.db").string());
  EXPECT_EQ(file.execAndGet("SELECT group_concat(name, ' ') FROM events").getString(), "89 0");
}

}
