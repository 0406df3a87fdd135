/*
 * Checks that a folder whose files can be written passes, and that a read-only file belonging to
 * someone else is named in the exception.
 */
#include "platform/files/RequireWritable.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <fstream>

#include "tests/platform/TemporaryFolder.h"

namespace Platform {

TEST(RequireWritable, NamesTheFileThatBelongsToAnotherUser) {
  constexpr uid_t Nobody = 65534;
  TemporaryFolder folder;
  auto file = folder.Path / "saved/coins";
  std::filesystem::create_directory(file.parent_path());
  std::ofstream(file) << 300;
  EXPECT_NO_THROW(RequireWritableFiles(folder.Path));

  // Root may change everything, so the test becomes somebody else for a while.
  std::filesystem::permissions(file, std::filesystem::perms::owner_read);
  bool isRoot = ::geteuid() == 0;
  if (isRoot) {
    // The folders change hands so that the other user can still reach the file, which itself stays
    // root's. This must come before seteuid, which gives up the right to chown; gid_t(-1) leaves
    // the group alone.
    for (auto& path : {folder.Path, file.parent_path()}) ASSERT_EQ(::chown(path.c_str(), Nobody, gid_t(-1)), 0);
    ASSERT_EQ(::seteuid(Nobody), 0);
  }
  std::string said;
  try {
    RequireWritableFiles(folder.Path);
  } catch (const std::exception& error) { said = error.what(); }
  if (isRoot) ASSERT_EQ(::seteuid(0), 0);
  EXPECT_TRUE(said.contains(file.string())) << said;
}

}
