#include "server/config/Tutorials.h"

#include "server/store/Database.h"

namespace Server {

const char* const Tutorials::Tables = R"(
  CREATE TABLE IF NOT EXISTS tutorials (
    player TEXT REFERENCES players ON DELETE CASCADE,
    tutorial INTEGER,
    PRIMARY KEY (player, tutorial));)";

void Tutorials::Complete(int tutorial) {
  database_.Run("INSERT OR IGNORE INTO tutorials (player, tutorial) VALUES (?, ?)", player_, tutorial);
}

std::vector<int> Tutorials::Completed() const {
  auto seen = database_.Column<int>("SELECT tutorial FROM tutorials WHERE player = ? ORDER BY rowid", player_);
  // Without this number the game would explain what has changed since an older version that nobody here has played.
  constexpr int NewPlayerMark = 19;
  seen.push_back(NewPlayerMark);
  return seen;
}

}
