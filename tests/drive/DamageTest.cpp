/*
 * Damages or removes files that a finished game has left on the disk, and checks that the next
 * start reaches home or tells the player what is wrong. Each call of Play runs a whole game on the
 * shared Folder and ends it before returning, so files can be changed between two calls.
 */
#include "drive/Play.h"
#include "pelto/database/Database.h"
#include "platform/files/AtomicFile.h"
#include "tests/LoggedExceptions.h"
#include "tests/platform/TemporaryFolder.h"

namespace Drive {

namespace {

namespace fs = std::filesystem;

struct Damage {
  const char* Name;
  std::string (*Of)(std::string text);
};

// Cut keeps the first half, so 9 bytes become 4; Zeroed keeps the length and loses the content.
const Damage Damages[] = {
    {"Cut", [](std::string text) { return text.substr(0, text.size() / 2); }},
    {"Zeroed", [](std::string text) { return std::string(text.size(), '\0'); }},
    {"Emptied", [](std::string) { return std::string(); }},
    {"Garbage", [](std::string) { return std::string("\x7f\xff{]\n\n;\"\xc3(", 11); }},
};

struct DamageTest : testing::Test {
  // Of the game; the server's are another matter.
  std::vector<fs::path> Files() const {
    std::vector<fs::path> files;
    for (auto& entry : fs::recursive_directory_iterator(Folder.Path))
      if (entry.is_regular_file() && !entry.path().string().contains("/server/")) files.push_back(entry.path());
    // The iterator's order is unspecified. Sorting gives a file the same kind of damage in each
    // run over the same files.
    std::ranges::sort(files);
    return files;
  }

  static void Spoil(const fs::path& file, const Damage& damage) {
    // The file has to be read to its end before the stream below opens it, since opening empties
    // it.
    auto damaged = damage.Of(ReadWholeFile(file).value());
    std::ofstream(file) << damaged;
  }

  void Play(std::initializer_list<std::string> steps) const {
    Drive::Play game(Arguments({"drive", "--size", "270x480", "--date", "2026-12-16", "--data", Folder.Path.string()}));
    for (auto& step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  }

  TemporaryFolder Folder;
};

}

TEST_F(DamageTest, OfNoFileStopsAStart) {
  Play({"home", "open password", "solve 1", "home", "tap mini", "tap Regular", "home"});
  // This file is left whole in both loops, and the last step still expects a single account.
  auto account = Folder / "pelto/dm" / Database(Folder / "pelto/dm").CollectionName("Tav.Mirel.Domain.Player");

  int next = 0;  // each file is damaged alone, in one way, and with all others in every way
  for (auto& file : Files()) {
    // The four kinds take turns, so the fifth file is Cut again. The account file uses up its turn
    // too, because `next` moves on before it is skipped.
    auto& damage = Damages[next++ % std::size(Damages)];
    SCOPED_TRACE(fmt::format("{} {}", damage.Name, file.string()));
    if (file == account) continue;
    Spoil(file, damage);
    Play({"home"});
  }
  for (auto& damage : Damages) {
    SCOPED_TRACE(damage.Name);
    for (auto& file : Files())
      if (file != account) Spoil(file, damage);
    Play({"home", "open sudoku", "solve 1"});
    // A second game has to get along with whatever the first one wrote after the damage.
    Play({"home", "expect accounts = 1"});
  }
}

TEST_F(DamageTest, AReplacedServerFileIsNamedToThePlayer) {
  Play({"home"});
  TemporaryFolder kept;
  auto file = Folder / "server/server.db";
  fs::rename(file, kept / "server.db");
  Play(
      {"see \"Mirel has to stop\"", "see \"Try again\"",
       fmt::format("see \"Your game isn’t in this folder:\n{}\nClose Mirel and put your copy in its place, but keep "
                   "this folder too if others play in it. Without a copy, begin anew with another folder: --data NEW\"",
                   Folder.Path.string())});
  // The rename also replaces a file that the start in between may have left under this name.
  fs::rename(kept / "server.db", file);
  Play({"home", "expect accounts = 1"});
}

}
