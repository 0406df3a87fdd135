/*
 * Checks that each committed insert makes this thread flush to the disk.
 */
#include "drive/DiskWatch.h"
#include "server/store/Database.h"
#include "tests/platform/TemporaryFolder.h"

namespace Drive {

TEST(DiskWatch, SeesThatTheServerWaitsForTheDiskWithEachWin) {
  Pelto::TemporaryFolder folder;
  Server::Database database(folder.Path / "server.db");
  database.AddTables("CREATE TABLE IF NOT EXISTS wins (day INTEGER);");

  for (int day : {1, 2, 3}) {
    // Read anew for each day, so an earlier insert's flush can't count for this one.
    int flushes = FlushesOfThisThread();
    database.Transact([&] { return database.Run("INSERT INTO wins (day) VALUES (?)", day) == 1; });
    EXPECT_GT(FlushesOfThisThread(), flushes) << day;
  }
}

}
