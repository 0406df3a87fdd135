/*
 * Checks the database through its files: their names, text and permissions, and what becomes of
 * them after damage, an interrupted rewrite, a clearing or a change of player. The fixture gives
 * each test its own temporary folder, and its Save writes one note in a session of its own. Tests
 * that look into the files pass false to the constructor, which keeps them readable as JSON, one
 * document per line. Two tests write from a second thread, one sharing the Database and one
 * sharing just the folder.
 */
#include "pelto/database/ChangePlayer.h"
#include "platform/files/AtomicFile.h"
#include "tests/pelto/database/Diary.h"
#include "tests/platform/TemporaryFolder.h"

namespace Pelto::Example {

struct DatabaseTest : testing::Test {
  TemporaryFolder Folder;

  std::string FileText(const std::filesystem::path& name) {
    std::ifstream file(Folder / name);
    return {std::istreambuf_iterator(file), {}};
  }
  void WriteFile(const std::filesystem::path& name, std::string_view text) { std::ofstream(Folder / name) << text; }

  static void Save(Database& database, const std::shared_ptr<Note>& note) {
    auto session = database.CreateSession();
    session.Save(note);
    ASSERT_TRUE(session.Complete());
  }
};

TEST_F(DatabaseTest, StoresAreFilesOfTheirOwner) {
  auto note = NewNote(7, "Rain");
  note->Id = Guid::One;

  Database plain(Folder.Path, false);
  Save(plain, note);
  EXPECT_EQ(FileText("Tav.Example.Domain.Note"),
            R"({"Id":"00000000-0000-0000-0000-000000000001","Day":7,"Text":"Rain","_t":"Note"})"
            "\n");

  // The same folder now gets a second store, since this database uses another file name and
  // doesn't write plain JSON.
  Database hidden(Folder.Path);
  Save(hidden, note);
  auto line = FileText("33b7715ee269812caa3b9450ac3af638");
  // The first character outside the Base64 alphabet has to be the line break at the very end, so
  // the file is one encoded line.
  EXPECT_EQ(line.find_first_not_of("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/="),
            line.size() - 1);
  EXPECT_EQ(hidden.CreateSession().GetRepository<Note>().FirstOrDefault()->Text, "Rain");

  using std::filesystem::perms;
  EXPECT_EQ(std::filesystem::status(Folder.Path).permissions(), perms::owner_all);
  for (const auto& file : std::filesystem::directory_iterator(Folder.Path))
    EXPECT_EQ(file.status().permissions(), perms::owner_read | perms::owner_write) << file.path();
}

// Older versions replaced a store in two steps.
TEST_F(DatabaseTest, ReadsTheCopyOfAnInterruptedRewrite) {
  Database database(Folder.Path, false);
  Save(database, NewNote(1));
  auto store = database.GetCollection(Note::StoreName);
  // Leaves the state between the two steps: the store itself is gone, its old content has the name
  // with _tmpbkp, and the new file was cut off while it was written.
  std::filesystem::rename(store.FileName, store.FileName.string() + "_tmpbkp");
  WriteFile("Tav.Example.Domain.Note_tmp", "{\"Id\":");

  EXPECT_EQ(store.ToList().size(), 1u);
  Save(database, NewNote(2));
  EXPECT_EQ(store.ToList().size(), 2u);
}

TEST_F(DatabaseTest, WhatIsDamagedIsSetAside) {
  const std::string zeros(40, '\0');
  // A document that was cut off, a block of zeros, JSON that is no object, and an object whose Day
  // has the wrong type.
  for (const std::string& damage : {std::string("{\"Id\":"), zeros, std::string("3"), std::string("{\"Day\":[]}")}) {
    // A folder for each kind of damage, because the file of damaged lines is compared as a whole
    // below.
    TemporaryFolder folder;
    Database database(folder.Path, false);
    auto store = database.GetCollection(Note::StoreName);
    Save(database, NewNote(1));
    std::ofstream(store.FileName, std::ios::app) << damage << "\n";

    Save(database, NewNote(2));
    EXPECT_EQ(database.CreateSession().GetRepository<Note>().Count(), 2) << damage;
    Save(database, NewNote(3));
    EXPECT_EQ(store.ToList().size(), 3u) << damage;
    // The damaged line is kept word for word and just once, though another save followed.
    EXPECT_EQ(ReadWholeFile(store.FileName.string() + "_damaged"), damage + "\n");
  }
}

TEST_F(DatabaseTest, ClearsEverythingWhileOthersWrite) {
  Database database(Folder.Path);
  std::atomic<bool> done = false;
  std::jthread writer([&] {
    while (!done) Save(database, NewNote(1));
  });
  for (int i = 0; i < 20; ++i) EXPECT_TRUE(database.ClearData());
  done = true;
  writer.join();

  // The writer may have saved once more after the last clearing in the loop, so emptiness can be
  // expected only after it has been joined and the folder cleared again.
  EXPECT_TRUE(database.ClearData());
  EXPECT_EQ(database.CreateSession().GetRepository<Note>().Count(), 0);
  EXPECT_TRUE(std::filesystem::is_empty(Folder.Path));
}

TEST_F(DatabaseTest, KeepsTheDocumentsOfAPlayerWhoReturns) {
  const auto anna = Guid::Random(), bella = Guid::Random();
  Database database(Folder.Path);
  auto isEmpty = [&] { return database.CreateSession().GetRepository<Note>().Count() == 0; };
  auto text = [&] { return database.CreateSession().GetRepository<Note>().FirstOrDefault()->Text; };

  Save(database, NewNote(1, "Rain"));
  ASSERT_TRUE(ChangePlayer(database, anna, bella));
  EXPECT_TRUE(isEmpty());
  Save(database, NewNote(1, "Snow"));
  // Neither text is saved again in these rounds, so each change has to bring back what the player
  // had left, also the second time.
  for (int round = 0; round < 2; ++round) {
    ASSERT_TRUE(ChangePlayer(database, bella, anna));
    EXPECT_EQ(text(), "Rain");
    ASSERT_TRUE(ChangePlayer(database, anna, bella));
    EXPECT_EQ(text(), "Snow");
  }
}

// The game starts over while the run before still saves.
TEST_F(DatabaseTest, RunsOnTheSameFolderLoseNothing) {
  constexpr int notes = 50;
  auto play = [&] {
    for (int i = 0; i < notes; ++i) {
      // A new Database for each note, so the two threads have no object in common and can only
      // agree through the folder.
      Database run(Folder.Path);
      Save(run, NewNote(i));
    }
  };
  std::jthread other(play);
  play();
  other.join();
  Database after(Folder.Path);
  EXPECT_EQ(after.CreateSession().GetRepository<Note>().Count(), 2 * notes);
}

}
