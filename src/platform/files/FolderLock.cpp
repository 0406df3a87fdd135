/*
 * Locks a folder with flock on a handle of its own and keeps the lock until the destructor closes
 * that handle. The public constructor waits for its turn, while Try adds LOCK_NB and returns null
 * at once if another holds the lock.
 */
#include "platform/files/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

namespace Platform {

FolderLock::FolderLock(const std::filesystem::path& folder) : FolderLock(folder, LOCK_EX) {}

std::unique_ptr<FolderLock> FolderLock::Try(const std::filesystem::path& folder) {
  std::unique_ptr<FolderLock> lock(new FolderLock(folder, LOCK_EX | LOCK_NB));
  return lock->taken_ ? std::move(lock) : nullptr;
}

// A network file system without locks reports success but locks nothing.
FolderLock::FolderLock(const std::filesystem::path& folder, int how)
    : handle_(::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)) {
  int error = 0;
  // A signal can interrupt the wait with EINTR, so the call is repeated.
  while ((error = ::flock(handle_, how) == 0 ? 0 : errno) == EINTR) {}
  taken_ = error != EWOULDBLOCK;
}

FolderLock::~FolderLock() {
  if (handle_ >= 0) ::close(handle_);
}

}
