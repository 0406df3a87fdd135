#include <SQLiteCpp/SQLiteCpp.h>

#include "server/store/Database.h"
#include "tests/server/Playing.h"

namespace Server {

namespace {

void Copy(const std::filesystem::path& from, const std::filesystem::path& to) {
  std::filesystem::copy_file(from, to, std::filesystem::copy_options::overwrite_existing);
}

struct StoredFile : WithServer {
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
    Open = &database;
    whileOpen();
    return all;
  }

  // Ends as a killed game does, which leaves its log: both files are copied to `killed` and `log`.
  void AddAndBeKilled(int coins, const std::function<void()>& whileOpen = [] {}) {
    Add(coins, [&] {
      whileOpen();
      Copy(File, Folder / "killed");
      Copy(Log, Folder / "log");
    });
  }

  std::string StartingFails() {
    try {
      PuzzleServer(Settings).Start();
    } catch (const std::runtime_error& error) { return error.what(); }
    return "";
  }

  std::filesystem::path File = Settings.Data / "server.db", Log = File.string() + "-wal";
  Database* Open = nullptr;
};

}

TEST_F(StoredFile, OfTheFirstVersionIsPlayedOn) {
  PuzzleServer(Settings).Start();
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
  EXPECT_EQ(open(3), std::vector({2, 4, 0}));
  EXPECT_EQ(open(3), std::vector({2, 4, 0, 0})) << "each change is made once";
}

TEST_F(StoredFile, TakesOnlyItsOwnLog) {
  Add(1);
  Copy(File, Folder / "copy");
  AddAndBeKilled(2);

  for (auto& [file, coins] : {std::pair("killed", std::vector({1, 2, 3})), {"copy", std::vector({1, 3})}}) {
    Copy(Folder / file, File);
    Copy(Folder / "log", Log);
    EXPECT_EQ(Add(3), coins) << file;
  }
}

// A file manager gives a copy the name of the open file, a terminal writes it over that.
TEST_F(StoredFile, TakesNothingMoreOnceItWasReplaced) {
  Add(1);
  Copy(File, Folder / "copy");
  for (bool isWrittenOver : {false, true}) {
    auto replace = [&] {
      if (!isWrittenOver) std::filesystem::remove(File);
      Copy(Folder / "copy", File);
    };
    auto replaceMeanwhile = [&] {
      Open->Outside(replace);
      return true;
    };
    Add(2, [&] {
      EXPECT_THROW(Open->Transact(replaceMeanwhile), DiskError);
      EXPECT_THROW(Open->Transact([] { return true; }), DiskError);
    });
    EXPECT_EQ(Add(3), std::vector({1, 3}));
  }
}

// A folder on another computer may be out of reach for a while.
TEST_F(StoredFile, IsClosedInOrderWhereItCannotBeSeen) {
  File = Folder / "far/server.db";
  Add(1, [&] {
    std::filesystem::rename(Folder / "far", Folder / "away");
    std::filesystem::create_symlink("far", Folder / "far");
    EXPECT_NO_THROW(Open->Transact([] { return true; }));
  });
  std::filesystem::remove(Folder / "far");
  std::filesystem::rename(Folder / "away", Folder / "far");
  EXPECT_EQ(Add(2), std::vector({1, 2}));
}

TEST_F(StoredFile, LeavesACopyAloneThatIsTheSameFile) {
  AddAndBeKilled(1);
  for (auto [of, copy] : {std::pair("killed", File), {"log", Log}}) {
    std::filesystem::remove(copy);
    std::filesystem::create_hard_link(Folder / of, copy);
  }
  EXPECT_EQ(Add(2), std::vector({1, 2}));

  Copy(Folder / "killed", File);
  Copy(Folder / "log", Log);
  EXPECT_EQ(Add(3), std::vector({1, 3}));
}

// Another program that reads the file keeps it from being marked anew.
TEST_F(StoredFile, TakesItsLogAlsoIfItWasReadAtTheStart) {
  Add(1);
  auto reader = std::make_unique<SQLite::Database>(Edit());
  reader->exec("BEGIN; SELECT * FROM wallets");
  AddAndBeKilled(2, [&] { reader.reset(); });

  Copy(Folder / "killed", File);
  Copy(Folder / "log", Log);
  EXPECT_EQ(Add(3), std::vector({1, 2, 3}));
}

// One killed at its first start leaves a journal, which says that the file was empty before.
TEST_F(StoredFile, IsNotUndoneByAJournal) {
  auto leaveJournal = [&] {
    std::string journal("\xd9\xd5\x05\xf9\x20\xa1\x63\xd7\0\0\0\0seed\0\0\0\0\0\0\x02\0\0\0\x10\0", 28);
    journal.resize(512);
    std::ofstream(File.string() + "-journal") << journal;
  };
  Edit().exec("PRAGMA journal_mode = WAL");
  leaveJournal();
  EXPECT_EQ(Add(1), std::vector({1}));
  leaveJournal();
  EXPECT_EQ(Add(2), std::vector({1, 2}));
}

TEST_F(StoredFile, IsLeftAloneWhenItCannotBeRead) {
  PuzzleServer(Settings).Start();
  Edit().exec("PRAGMA journal_mode = DELETE");
  auto sound = ReadWholeFile(File).value();
  Edit().exec("PRAGMA user_version = 1000");
  auto newer = ReadWholeFile(File).value();

  for (const auto& text : {newer, std::string("This is no database any more"), sound.substr(0, sound.size() / 2),
                           std::string(sound.size(), '\0')}) {
    std::ofstream(File) << text;
    auto message = StartingFails();
    EXPECT_TRUE(message.contains(File.string()) && message.contains("--data")) << message;
    EXPECT_EQ(ReadWholeFile(File).value(), text);
  }
}

}
