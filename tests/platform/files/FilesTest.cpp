/*
 * Exercises reading, writing, listing, copying and deleting below one root folder, along with the
 * wildcard, background and program folder helpers that go with it. The fixture puts its root one
 * level inside a temporary folder, so tests can place siblings beside it and see that they stay
 * out of reach. Several tests go around Files and use std::filesystem directly, either to prepare
 * links and rival files or to see leftovers that a listing passes over. Background work is only
 * read back after an Engine has run frames.
 */
#include "platform/files/Files.h"

#include <sys/resource.h>
#include <csignal>

#include "platform/files/BackgroundFiles.h"
#include "platform/files/CopyDirectory.h"
#include "platform/files/ProgramFolders.h"
#include "platform/files/Wildcard.h"
#include "platform/frame/Engine.h"
#include "tests/platform/TemporaryFolder.h"

namespace Platform {

// Folder must stay above All, which builds its root from it; members are initialised in the order
// they are declared.
struct FilesTest : testing::Test {
  TemporaryFolder Folder;
  Files All{Folder / "app"};

  // A missing folder turns into the single name "no folder", so the comparison in a test fails
  // with a readable value. Names lose their folders, which makes results from a whole tree look
  // the same as those from one folder.
  std::vector<std::string> Names(std::string_view folder, std::string_view pattern = "*", Depth depth = Depth::Folder) {
    std::vector<std::string> names;
    for (auto& path : All.List(folder, pattern, depth).value_or(std::vector<std::string>{"no folder"}))
      names.push_back(std::filesystem::path(path).filename());
    return names;
  }
};
using Strings = std::vector<std::string>;

TEST_F(FilesTest, PathsStayBelowTheRoot) {
  // The sibling's name begins with the root's own, which a plain prefix comparison of "app" and
  // "app-other" would let through. One link leads out of the root and must be refused; the other
  // stays inside and keeps its spelling, so "in/a" does not become "inner/a".
  std::filesystem::create_directories(Folder / "app/inner");
  std::filesystem::create_directories(Folder / "app-other");
  std::filesystem::create_directory_symlink(Folder / "app-other", Folder / "app/out");
  std::filesystem::create_directory_symlink(Folder / "app/inner", Folder / "app/in");
  auto root = (Folder / "app").string();

  struct {
    std::string path, below;  // below the root; "!" when it is refused
  } cases[] = {
      {"a", "a"},
      {"a/../b//c/", "b/c"},
      {"", ""},
      {root + "/a/b", "a/b"},
      {root, ""},
      {"..a", "..a"},
      {"in/a", "in/a"},
      {"../app-other/x", "!"},
      {"a/../../x", "!"},
      {root + "-other/x", "!"},
      {root + "/../x", "!"},
      {"/etc/passwd", "!"},
      {"\\x", "!"},
      {"out/x", "!"},
  };
  // An empty `below` stands for the root itself, without a slash at its end. Otherwise the parts
  // are joined: "a/../b//c/" loses its step back, its doubled slash and its last slash, and gives
  // root + "/b/c".
  for (auto& [path, below] : cases) {
    if (below == "!")
      EXPECT_THROW(All.FullPath(path), PathError) << path;
    else
      EXPECT_EQ(All.FullPath(path), below.empty() ? root : root + "/" + below) << path;
  }
}

TEST_F(FilesTest, TextsComeBackAsTheyWere) {
  // Neither "two" nor "deep" exists yet, so the write has to create both. The second write
  // shortens the file to nothing, and an empty file must read as empty text, not as a failure.
  ASSERT_TRUE(All.WriteText("two/deep/ação", "ação"));
  EXPECT_EQ(All.ReadBytes("two/deep/ação"), "ação");
  ASSERT_TRUE(All.WriteText("two/deep/ação", ""));
  EXPECT_EQ(All.ReadText("two/deep/ação"), "");

  EXPECT_FALSE(All.WriteText("half", "\xED\xA0\x80"));  // half of a surrogate pair
  EXPECT_FALSE(All.Exists("half"));
  // WriteBytes takes what WriteText refuses. Reading it as text drops the byte order mark and puts
  // U+FFFD in place of the stray FF byte. The literal is split because "\xBFa" would be read as
  // one hexadecimal escape.
  ASSERT_TRUE(All.WriteBytes("foreign",
                             "\xEF\xBB\xBF"
                             "a\xFF"));
  EXPECT_EQ(All.ReadText("foreign"), "a\uFFFD");
}

TEST_F(FilesTest, FailuresSayWhy) {
  ASSERT_TRUE(All.WriteText("folder/file", "x"));
  EXPECT_EQ(All.ReadText("none").error(), std::errc::no_such_file_or_directory);
  EXPECT_EQ(All.ReadText("folder").error(), std::errc::is_a_directory);
  EXPECT_EQ(All.WriteText("folder", "x").error(), std::errc::is_a_directory);
  // Here a file stands where the path needs a folder, which is a different error from a missing
  // one.
  EXPECT_EQ(All.WriteText("folder/file/x", "x").error(), std::errc::not_a_directory);
  EXPECT_EQ(All.Delete("none").error(), std::errc::no_such_file_or_directory);
  EXPECT_EQ(Names("folder"), Strings{"file"});
}

TEST_F(FilesTest, AFullDiskLeavesTheOldFile) {
  ASSERT_TRUE(All.WriteText("save", "old"));
  // Going over the size limit raises SIGXFSZ, which would end the process. With the signal
  // ignored, the write fails with an error code instead.
  auto before = std::signal(SIGXFSZ, SIG_IGN);
  rlimit limit{}, small{};
  getrlimit(RLIMIT_FSIZE, &limit);
  // Only the soft limit drops to 100 bytes. The hard limit stays, since an ordinary process could
  // not raise it again afterwards. Both limit and signal handler belong to the whole process, so
  // they are put back before anything is checked.
  small = {100, limit.rlim_max};
  setrlimit(RLIMIT_FSIZE, &small);
  auto written = All.WriteText("save", std::string(1000, 'x'));
  setrlimit(RLIMIT_FSIZE, &limit);
  std::signal(SIGXFSZ, before);

  EXPECT_EQ(written.error(), std::errc::file_too_large);
  EXPECT_EQ(All.ReadText("save"), "old");
  // Counted with a plain iterator, because List passes over names like ".save~7". One entry means
  // that only "save" is there and the failed write left no temporary file.
  EXPECT_EQ(std::distance(std::filesystem::directory_iterator(All.Root()), {}), 1);
}

TEST_F(FilesTest, LeavesAloneWhatAnotherProgramWrites) {
  AtomicFile one(Folder / "save");
  // The folder must hold nothing else yet, since its first entry is taken for the file that
  // AtomicFile has opened. The number behind the last "~" is raised by one: a name ending in "~7"
  // gives one ending in "~8". A file already standing there has to survive the next write.
  auto name = std::filesystem::directory_iterator(Folder.Path)->path().string();
  auto end = name.rfind('~') + 1;
  auto next = name.substr(0, end) + std::to_string(std::stoi(name.substr(end)) + 1);
  std::ofstream(next) << "half of";

  ASSERT_TRUE(Files(Folder.Path).WriteText("save", "whole"));
  EXPECT_EQ(ReadWholeFile(next), "half of");
}

TEST_F(FilesTest, ListsWhatMatches) {
  // A folder that is missing gives nullopt, which callers can tell from an empty list.
  EXPECT_EQ(All.List("cache"), std::nullopt);
  for (auto name : {"cache/1", "cache/1-cache", "cache/-2-cache", "cache/below/3-cache", "cache/.save~7"})
    ASSERT_TRUE(All.WriteText(name, "x"));

  // The order is by bytes, so "-" comes before "1". Neither the subfolder "below" nor the
  // temporary ".save~7" appears.
  EXPECT_EQ(Names("cache"), (Strings{"-2-cache", "1", "1-cache"}));
  EXPECT_EQ(Names("cache", "*-cache"), (Strings{"-2-cache", "1-cache"}));
  // The pattern is held against the last part of the path, so "below/3-cache" matches as
  // "3-cache". "-2-cache" does not, as "?" covers just one character.
  EXPECT_EQ(Names("cache", "?-cache", Depth::Tree), (Strings{"1-cache", "3-cache"}));

  // A listed path can be handed straight back to Delete. Deleting "cache" then takes the files
  // still in it along, and DeleteAll succeeds a second time although the root is already gone.
  auto first = All.List("cache")->front();
  EXPECT_TRUE(All.Delete(first));
  EXPECT_FALSE(All.Exists("cache/-2-cache"));
  EXPECT_TRUE(All.Delete("cache"));
  EXPECT_TRUE(All.DeleteAll());
  EXPECT_TRUE(All.DeleteAll());
  EXPECT_FALSE(All.Exists(""));
}

TEST(Wildcard, Matches) {
  // "?" takes a whole character, so it covers the two bytes of "ç". A star may have to try again
  // further on: in "aéé1" the first "é" leaves "é1" for one "?", and only the second one fits.
  // Dots and brackets stand for themselves.
  struct {
    const char *pattern, *name;
    bool matches;
  } cases[] = {
      {"*", "", true},          {"?", "", false},      {"?", "ç", true},     {"a*c", "abcbc", true},
      {"a*c", "abcb", false},   {"*é?", "aéé1", true}, {"**a", "bba", true}, {"a.?", "a.txt", false},
      {"(45)*", "(45)x", true}, {"", "a", false},
  };
  for (auto [pattern, name, matches] : cases) EXPECT_EQ(MatchesWildcard(pattern, name), matches) << pattern << name;
}

TEST_F(FilesTest, SecretsAreTheOwnersAlone) {
  using std::filesystem::perms;
  Files secrets(Folder / "secrets", Access::OwnerOnly);
  ASSERT_TRUE(secrets.WriteText("player/token", "x"));
  // Leaves only the bits that group and others have, so the owner's own rights don't matter. The
  // folders made on the way are checked as well as the file.
  auto forOthers = [&](const char* path) {
    return std::filesystem::status(Folder / path).permissions() & (perms::group_all | perms::others_all);
  };
  for (auto path : {"secrets", "secrets/player", "secrets/player/token"}) EXPECT_EQ(forOthers(path), perms::none);
}

TEST_F(FilesTest, AFolderIsCopiedWhereNothingStands) {
  All.WriteText("a", "1").value();
  All.WriteText("inner/b", "2").value();
  auto from = Folder / "app";
  // With false, files at the top are copied and "inner" is left out; the missing parent "flat" is
  // made on the way.
  CopyDirectory(from, Folder / "flat/copy", false);
  // The target lies inside the source, so a copy that read folders while filling them could go on
  // without end.
  CopyDirectory(from, from / "inner/copy", true);  // not a copy of the copy
  EXPECT_FALSE(std::filesystem::exists(Folder / "flat/copy/inner"));
  EXPECT_EQ(All.ReadText("inner/copy/inner/b").value(), "2");
  EXPECT_FALSE(All.Exists("inner/copy/inner/copy"));

  // An existing target is refused, not merged into. A missing source must fail before the target
  // is created.
  EXPECT_THROW(CopyDirectory(from, Folder / "flat/copy", false), std::filesystem::filesystem_error);
  EXPECT_THROW(CopyDirectory(Folder / "none", Folder / "x", true), std::filesystem::filesystem_error);
  EXPECT_FALSE(std::filesystem::exists(Folder / "x"));
}

TEST_F(FilesTest, InTheBackgroundTheLastWriteWins) {
  Engine running;
  BackgroundFiles later(All);
  // Nobody waits for these writes. The read is asked for after all 200 of them and must therefore
  // see the last, "199".
  for (int i = 0; i < 200; i++) later.WriteText("save", std::to_string(i), Flush::Later).Detach();
  auto read = later.ReadText("save");
  // A refused path does not throw at the call. The PathError is kept in the task and comes out
  // when its result is taken.
  auto refused = later.ReadText("../save");
  while (!read.Done() || !refused.Done()) running.Frame(0.01f);
  EXPECT_EQ(*read.await_resume(), "199");
  EXPECT_THROW(refused.await_resume(), PathError);
}

TEST(ProgramFolders, PlayersThingsGoWhereTheyAreAsked) {
  TemporaryFolder home;
  setenv("XDG_DATA_HOME", home.Path.c_str(), 1);
  // Only the last part of the program's path names the folder, so "build/bin" plays no role.
  EXPECT_EQ(ProgramFolders::Find("build/bin/mirel").Data, home / "mirel");
  // A relative XDG_DATA_HOME is ignored and the folder below HOME is used instead.
  setenv("XDG_DATA_HOME", "relative", 1);
  setenv("HOME", home.Path.c_str(), 1);
  EXPECT_EQ(ProgramFolders::Find("mirel").Data, home / ".local/share/mirel");
  for (auto* typed : {"~/else", "$HOME/else"}) EXPECT_EQ(ProgramFolders::Typed(typed), home / "else");
  unsetenv("XDG_DATA_HOME");

  // A folder given by hand replaces Data as it is, without the program's name behind it. Assets
  // are still found, and compared as places on disk because their spelling may differ.
  auto folders = ProgramFolders::Find("mirel", "/tmp/else");
  EXPECT_EQ(folders.Data, "/tmp/else");
  EXPECT_TRUE(std::filesystem::equivalent(folders.Assets, ASSETS));

  EXPECT_EQ(PlayerFolder("data", ""), "data");
  EXPECT_EQ(PlayerFolder("data", "işil2"), "data/players/işil2");
}

}
