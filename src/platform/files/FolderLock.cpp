#include "platform/files/FolderLock.h"

#include <sys/file.h>

namespace Platform {

FolderLock::FolderLock(const std::filesystem::path& folder) : FolderLock(folder, LOCK_EX) {}

std::unique_ptr<FolderLock> FolderLock::Try(const std::filesystem::path& folder) {
  std::unique_ptr<FolderLock> lock(new FolderLock(folder, LOCK_EX | LOCK_NB));
  return lock->taken_ ? std::move(lock) : nullptr;
}

// On a network file system without locks this succeeds and locks nothing.
FolderLock::FolderLock(const std::filesystem::path& folder, int how) : OpenFolder(folder) {
  int error = 0;
  while ((error = ::flock(Handle, how) == 0 ? 0 : errno) == EINTR) {}
  taken_ = error != EWOULDBLOCK;
}

}
