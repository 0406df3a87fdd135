/*
 * Checks that saves which fail are kept in memory, can be read like stored ones and are written
 * once the disk allows it. A failed Complete reports the error and still keeps the change, and
 * WriteUnsaved or the next save that succeeds brings it to the file. WhyUnsaved and
 * ListenToUnsaved take no database, so the tests share that state and each has to end with
 * everything written.
 */
#include "pelto/database/Unsaved.h"

#include "pelto/database/SaveLater.h"
#include "platform/files/AtomicFile.h"
#include "platform/frame/Engine.h"
#include "tests/pelto/database/Diary.h"
#include "tests/platform/FullDisk.h"
#include "tests/platform/TemporaryFolder.h"

namespace Pelto::Example {

static std::vector<int> Days(Database& database) {
  std::vector<int> days;
  for (const auto& note : database.CreateSession().GetRepository<Note>().ListAll()) days.push_back(note->Day);
  return days;
}

static bool Save(Database& database, int day) {
  auto session = database.CreateSession();
  session.Save(NewNote(day));
  return session.Complete().has_value();
}

TEST(Unsaved, AFullDiskLosesNothing) {
  TemporaryFolder folder;
  Engine engine;
  auto database = std::make_shared<Database>(folder.Path);
  // Atomic, because the save from SaveLater can fail on a background thread.
  std::atomic<int> told = 0;
  ListenToUnsaved([&](std::error_code) { told++; });
  EXPECT_TRUE(Save(*database, 1));

  // Held in an optional, so that the disk can be full and free again in the middle of the test.
  std::optional<FullDisk> full(std::in_place);
  EXPECT_FALSE(Save(*database, 2));
  EXPECT_FALSE(Save(*database, 3));
  auto mood = std::make_shared<Mood>();
  mood->Stars = 5;
  SaveLater(database, mood);
  engine.Background.Finish();
  EXPECT_EQ(Days(*database), (std::vector{1, 2, 3}));
  EXPECT_EQ(First<Mood>(*database)->Stars, 5);
  EXPECT_FALSE(database->WriteUnsaved());
  // Three saves and one attempt to write them again have failed, but the listener hears only of
  // the first failure.
  EXPECT_EQ(told, 1);

  full.reset();
  EXPECT_TRUE(database->WriteUnsaved());
  EXPECT_FALSE(WhyUnsaved());
  EXPECT_EQ(Days(*database), (std::vector{1, 2, 3}));
  EXPECT_EQ(First<Mood>(*database)->Stars, 5);

  full.emplace();
  EXPECT_FALSE(Save(*database, 4));
  // Everything had been written in between, so this is a new failure and is told again.
  EXPECT_EQ(told, 2);
  full.reset();
  // The save of day 5 also writes day 4, which was waiting, and keeps it in front.
  EXPECT_TRUE(Save(*database, 5));
  EXPECT_EQ(Days(*database), (std::vector{1, 2, 3, 4, 5}));
  // The listener refers to a local variable and has to go before that does.
  ListenToUnsaved(nullptr);
}

// As when a stick is pulled out.
TEST(Unsaved, AStoreThatCantBeReadAnyMoreLosesNothing) {
  TemporaryFolder folder;
  Database database(folder.Path);
  EXPECT_TRUE(Save(database, 1));
  auto file = database.GetCollection(Note::StoreName).FileName;
  std::filesystem::rename(file, folder / "away");
  // A folder in the place of the file makes the store unreadable, which must not be taken for an
  // empty store.
  std::filesystem::create_directory(file);
  EXPECT_FALSE(Save(database, 2));
  EXPECT_TRUE(WhyUnsaved());

  std::filesystem::remove(file);
  std::filesystem::rename(folder / "away", file);
  EXPECT_TRUE(database.WriteUnsaved());
  EXPECT_EQ(Days(database), (std::vector{1, 2}));
}

TEST(Unsaved, AMissingFolderIsNoEmptyStore) {
  TemporaryFolder home;
  Database database(home / "game");
  EXPECT_TRUE(Save(database, 1));
  std::filesystem::rename(home / "game", home / "away");
  // An empty list would look as if the player had no notes, so reading throws instead.
  EXPECT_THROW(Days(database), StoreError);
  EXPECT_FALSE(database.ClearData());
  EXPECT_FALSE(Save(database, 2));

  std::filesystem::rename(home / "away", home / "game");
  EXPECT_TRUE(database.WriteUnsaved());
  EXPECT_EQ(Days(database), (std::vector{1, 2}));
}

}
