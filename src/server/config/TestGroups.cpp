/*
 * Stores a player's group as one number for each test. A player without a row counts as group 0,
 * which is `Inactive`.
 */
#include "server/config/TestGroups.h"

#include "server/store/Database.h"

namespace Server {

const char* const TestGroups::Tables = R"(
  CREATE TABLE IF NOT EXISTS test_groups (
    player TEXT REFERENCES players ON DELETE CASCADE,
    test TEXT,
    number INTEGER,
    PRIMARY KEY (player, test));)";

TestGroup TestGroups::In(std::string_view test) const {
  auto number = database_.Value<int>("SELECT number FROM test_groups WHERE player = ? AND test = ?", player_, test);
  return TestGroup(number.value_or(0));
}

void TestGroups::Join(std::string_view test, TestGroup group) {
  // The key of player and test turns a second insert into an update, so a player has one group in
  // each test.
  database_.Run(R"(INSERT INTO test_groups (player, test, number) VALUES (?, ?, ?)
                   ON CONFLICT DO UPDATE SET number = excluded.number)",
                player_, test, int(group));
}

}
