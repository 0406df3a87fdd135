/*
 * Copies a folder in two steps: it first lists the entries, then makes the folders and copies the
 * files. The walk lists a folder before its contents, so each parent exists by the time its files
 * are copied. An error ends the copy by an exception and leaves what was copied until then.
 */
#include "platform/files/CopyDirectory.h"

#include <vector>

namespace Platform {

using namespace std::filesystem;

void CopyDirectory(const path& sourceDir, const path& destinationDir, bool recursive) {
  if (!is_directory(sourceDir))
    throw filesystem_error("Source directory not found: " + absolute(sourceDir).string(),
                           std::make_error_code(std::errc::no_such_file_or_directory));

  // The list is complete before anything is written, since the copy may lie inside the folder.
  std::vector<directory_entry> entries;
  for (recursive_directory_iterator at(sourceDir), end; at != end; ++at) {
    entries.push_back(*at);
    if (!recursive) at.disable_recursion_pending();
  }

  create_directories(destinationDir);
  for (auto& entry : entries) {
    // With the source "a", the entry "a/b/c.txt" goes to "b/c.txt" below the destination.
    auto to = destinationDir / entry.path().lexically_relative(sourceDir);
    if (!entry.is_directory())
      copy_file(entry.path(), to);
    else if (recursive)
      create_directories(to);
  }
}

}
