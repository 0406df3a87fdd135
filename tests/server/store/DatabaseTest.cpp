/*
 * Checks what becomes of the database file when versions change, a game is killed, or the file is
 * replaced or damaged. The tests write it through the server, through `Database` or through a
 * plain SQLite connection, and open it again to see what was kept. Where a file is copied or
 * renamed while a connection is open, that is the very case under test.
 */
#include <SQLiteCpp/SQLiteCpp.h>

#include "server/store/Database.h"
#include "tests/server/Playing.h"

namespace Server {

namespace {

void Copy(const std::filesystem::path& from, const std::filesystem::path& to) {
  std::filesystem::copy_file(from, to, std::filesystem::copy_options::overwrite_existing);
}

struct StoredFile : WithServer {
  // Creates the file if there is none, which lets a test build a database from a script.
  SQLite::Database Edit() { return {File.string(), SQLite::OPEN_READWRITE | SQLite::OPEN_CREATE}; }

  // Every table and index as it was created, without regard to spaces.
  std::set<std::string> Tables() {
    auto file = Edit();
    SQLite::Statement query(file, "SELECT replace(replace(sql, ' ', ''), char(10), '') FROM sqlite_master");
    std::set<std::string> tables;
    while (query.executeStep()) tables.insert(query.getColumn(0).getString());
    return tables;
  }

  // Gives what was added so far.
  std::vector<int> Add(int coins, const std::function<void()>& whileOpen = [] {}) {
    Database database(File);
    database.AddTables("CREATE TABLE IF NOT EXISTS wallets (coins INTEGER);");
    std::vector<int> all;
    database.Transact([&] {
      database.Run("INSERT INTO wallets (coins) VALUES (?)", coins);
      all = database.Column<int>("SELECT coins FROM wallets");
      return true;
    });
    // This points to a local object, so `Open` may be used only while `whileOpen` runs.
    Open = &database;
    whileOpen();
    return all;
  }

  std::string StartingFails() {
    try {
      PuzzleServer(Settings).Start();
    } catch (const std::runtime_error& error) { return error.what(); }
    return "";
  }

  std::filesystem::path File = Settings.Folder / "server.db";
  Database* Open = nullptr;
};

}

TEST_F(StoredFile, OfTheFirstVersionIsPlayedOn) {
  PuzzleServer(Settings).Start();
  // A file brought up from the first version must end with the same tables and indexes as this new
  // one.
  auto ofNewFile = Tables();
  std::filesystem::remove(File);
  Edit().exec(ReadWholeFile("tests/server/store/first-version.sql").value());

  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest player(server);
  player.Token = Guid::Parse("6001d45c-bd0b-4d9d-9756-bb144f5462ee");
  EXPECT_EQ(player.Ask<Wire::WalletModel>(MirelApiEndpoint.PlayerGetWallet).ValorConsolidado, 4321);
  Json date = {{"date", "2026-12-27T00:00:00-03:00"}};
  auto flame = player.Ask<Wire::PlayerFlameModel>(MirelApiEndpoint.FlameRejectRecover, date);
  EXPECT_EQ(std::pair(flame.DiasAcesa, flame.MelhorSequencia), std::pair(7, 9));
  EXPECT_EQ(Tables(), ofNewFile) << "A table was changed without `ChangeTables`";
}

TEST_F(StoredFile, TakesTheChangesThatItLacks) {
  auto open = [&](int latest) {
    Database database(File);
    database.AddTables("CREATE TABLE IF NOT EXISTS wallets (coins INTEGER);");
    // Change 3 is given before change 2 but needs the column that 2 adds, so changes have to run
    // by number, not in the order of these calls.
    if (latest >= 3) database.ChangeTables(3, "UPDATE wallets SET gems = coins * 2");
    if (latest >= 2) database.ChangeTables(2, "ALTER TABLE wallets ADD COLUMN gems INTEGER DEFAULT 0");
    std::vector<int> gems;
    database.Transact([&] {
      database.Run("INSERT INTO wallets (coins) VALUES (?)", latest);
      if (latest >= 2) gems = database.Column<int>("SELECT gems FROM wallets ORDER BY coins");
      return true;
    });
    return gems;
  };
  open(1);
  EXPECT_EQ(open(2), std::vector({0, 0}));
  // Change 3 doubles the coins 1 and 2; the row with 3 is added afterwards and gets the default 0.
  // Made again, the change would turn that 0 into 6.
  EXPECT_EQ(open(3), std::vector({2, 4, 0}));
  EXPECT_EQ(open(3), std::vector({2, 4, 0, 0})) << "each change is made once";
}

// Older games kept a write-ahead log, and a killed one has left it there.
TEST_F(StoredFile, TakesTheLogOfAnOlderGame) {
  Add(1);
  {
    auto older = Edit();
    older.exec("PRAGMA journal_mode = WAL; INSERT INTO wallets (coins) VALUES (2)");
    // The copies are taken while the connection is open, because SQLite moves the log into the
    // file and deletes it when the last connection closes.
    Copy(File, Folder / "killed");
    Copy(File.string() + "-wal", Folder / "killed-wal");
  }
  Copy(Folder / "killed", File);
  Copy(Folder / "killed-wal", File.string() + "-wal");
  EXPECT_EQ(Add(3), std::vector({1, 2, 3}));
  EXPECT_FALSE(std::filesystem::exists(File.string() + "-wal"));
}

TEST_F(StoredFile, TakesNothingMoreOnceAnotherHasItsName) {
  Add(1);
  Copy(File, Folder / "copy");
  Add(2, [&] {
    // The open database now holds a file that has lost its name, so anything written there would
    // vanish. The copy dates from when it held just 1, hence 1 and 4 at the end.
    std::filesystem::rename(Folder / "copy", File);
    EXPECT_THROW(Open->Transact([&] { return Open->Run("INSERT INTO wallets (coins) VALUES (3)") > 0; }), DiskError);
  });
  EXPECT_EQ(Add(4), std::vector({1, 4}));
}

TEST_F(StoredFile, IsLeftAloneWhenItCannotBeRead) {
  PuzzleServer(Settings).Start();
  Edit().exec("PRAGMA journal_mode = DELETE");
  auto sound = ReadWholeFile(File).value();
  // The file itself is sound, but its version is higher than the server knows, and that alone must
  // stop it.
  Edit().exec("PRAGMA user_version = 1000");
  auto newer = ReadWholeFile(File).value();

  for (const auto& text : {newer, std::string("This is no database any more"), sound.substr(0, sound.size() / 2),
                           std::string(sound.size(), '\0')}) {
    // The temporary stream closes at the end of this statement, so the text is in the file before
    // the server starts.
    std::ofstream(File) << text;
    auto message = StartingFails();
    EXPECT_TRUE(message.contains(File.string()) && message.contains("--data")) << message;
    // A failed start must leave the file as it was, byte for byte, even if it is beyond reading.
    EXPECT_EQ(ReadWholeFile(File).value(), text);
  }
}

}
