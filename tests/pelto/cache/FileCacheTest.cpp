/*
 * Exercises a file cache and the picture fetcher on top of it against a real folder. An entry is
 * two files, the data under its key and a time stamp under the key with "-cache" added, so the
 * tests count files to see that both come and go together. Init clears out old and damaged entries
 * and has to run before Get.
 */
#include "pelto/cache/FileCacheService.h"
#include "pelto/cache/ImageFetcherService.h"
#include "platform/draw/Pixels.h"
#include "platform/time/WallClock.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Pelto {

struct FileCacheTest : testing::Test {
  ServiceWorld World;
  FileCacheService& Cache = World.Add<FileCacheService>();
  Files Disk{World.Folder / "data/pelto/cache/files"};

  // The tests put files there before the service has started, so the folder must exist first.
  void SetUp() override { std::filesystem::create_directories(Disk.Root()); }
  // Writes an entry by hand, past the service, so that its time stamp can be old or nonsense.
  void Keep(const std::string& key, const std::string& time) {
    ASSERT_TRUE(Disk.WriteText(key, "picture"));
    ASSERT_TRUE(Disk.WriteText(key + "-cache", time));
  }
  static std::string DaysAgo(int days) { return std::to_string(WallClock::UtcNow().AddDays(-days).Ticks()); }
};

TEST_F(FileCacheTest, ForgetsWhatNobodyUses) {
  Keep("fresh", DaysAgo(29));
  Keep("old", DaysAgo(31));
  Keep("broken", "yesterday");
  // A stamp without data must go as well.
  ASSERT_TRUE(Disk.WriteText("alone-cache", DaysAgo(31)));
  EXPECT_THROW(World.Wait(Cache.Get("fresh")), std::logic_error);

  World.Wait(Cache.Init());
  // What remains are the two files of "fresh". The limit lies between 29 and 31 days.
  EXPECT_EQ(Disk.List("")->size(), 2);
  EXPECT_EQ(World.Wait(Cache.Get("fresh")), "picture");
  // Reading renews the stamp, which was 29 days old. Comparing as text works because both numbers
  // have equally many digits.
  EXPECT_GE(Disk.ReadText("fresh-cache").value(), DaysAgo(1));

  EXPECT_FALSE(Cache.Exists("new"));
  EXPECT_EQ(World.Wait(Cache.Get("new")), std::nullopt);
  World.Wait(Cache.Set("new", "bytes"));
  EXPECT_EQ(World.Wait(Cache.Get("new")), "bytes");
  World.Wait(Cache.Remove("new"));
  EXPECT_EQ(Disk.List("")->size(), 2);
}

TEST_F(FileCacheTest, AnEntryThatCannotGoStopsNobody) {
  std::filesystem::create_directories(Disk.FullPath("old-cache"));  // a folder in place of a file
  Keep("older", DaysAgo(31));
  World.Wait(Cache.Init());
  // The folder can't be handled like a stamp, but the clearing goes on to the entries beside it.
  EXPECT_FALSE(Cache.Exists("older"));
}

TEST_F(FileCacheTest, TheLogNamesAFileThatCannotBeRead) {
  World.Wait(Cache.Init());
  std::filesystem::create_directories(Disk.FullPath("folder"));
  std::string said;
  // The listener is shared by the whole program, so the earlier one is put back before the checks.
  auto console = Log::ListenWith([&](LogType, std::string_view text) { said += text; });
  for (auto* key : {"missing", "folder"}) EXPECT_EQ(World.Wait(Cache.Get(key)), std::nullopt);
  Log::ListenWith(console);
  // A missing key is an ordinary miss and stays silent, while something that is there but
  // unreadable is named with its path.
  EXPECT_TRUE(said.contains("cache/files/folder")) << said;
  EXPECT_FALSE(said.contains("missing")) << said;
}

// Shipped, so that no server is needed.
TEST_F(FileCacheTest, PicturesAreKeptOnlyIfTheyAreGood) {
  World.Wait(Cache.Init());
  auto& fetcher = World.Add<ImageFetcherService>();
  auto folder = World.Folder / "assets/pelto";
  std::filesystem::create_directories(folder);
  ASSERT_TRUE(Pixels(32, 20, {255, 0, 0, 255}).Save(folder / "wide.png"));
  ASSERT_TRUE(Pixels(15, 20, {255, 0, 0, 255}).Save(folder / "narrow.png"));
  std::ofstream(folder / "text.png") << "no picture";

  auto fetch = [&](const std::string& name) { return World.Wait(fetcher.Fetch(name, PeltoSupportCode::Unknown)); };
  EXPECT_EQ(fetch("wide.png").Data.value()->Size.X, 32);
  // Too narrow, not a picture, not there, and two paths that lead out of the assets folder.
  for (auto bad : {"narrow.png", "text.png", "missing.png", "/etc/passwd", "../../data/pelto/device-id"})
    EXPECT_EQ(fetch(bad).Data, std::nullopt) << bad;
  // Just the good picture was stored, as data and stamp.
  EXPECT_EQ(Disk.List("")->size(), 2);

  // With the shipped file gone, the next fetch can succeed from the cache alone.
  std::filesystem::remove(folder / "wide.png");
  EXPECT_TRUE(fetch("wide.png").Data);  // from the cache

  auto kept = std::filesystem::path(Disk.List("", "*-cache")->front()).stem();  // and not for ever if it breaks there
  // The name up to "-cache" is the key, under which the data lies. Once that is damaged, the fetch
  // fails and both files are dropped.
  ASSERT_TRUE(Disk.WriteText(kept.string().substr(0, kept.string().find("-cache")), "broken"));
  EXPECT_FALSE(fetch("wide.png").Data);
  EXPECT_EQ(Disk.List("")->size(), 0);
}

}
