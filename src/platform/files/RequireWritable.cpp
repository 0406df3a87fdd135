#include "platform/files/RequireWritable.h"

#include <fcntl.h>
#include <unistd.h>

#include <thread>

#include "platform/files/AtomicFile.h"

namespace Platform {

static std::error_code TryToWrite(const std::filesystem::path& folder) {
  if (auto error = MakeFolder(folder, Access::OwnerOnly)) return error;
  auto name = folder / "write-test";
  AtomicFile file(name, Access::OwnerOnly);
  file.Write(std::string(1 << 16, ' '));
  if (auto written = file.Commit(Flush::Later); !written) return written.error();
  std::error_code error;
  std::filesystem::remove(name, error);
  return error;
}

void RequireWritable(const std::filesystem::path& folder) {
  auto error = TryToWrite(folder);
  if (!error) return;
  if (error == std::errc::no_space_on_device || error.value() == EDQUOT)
    throw std::runtime_error(fmt::format(
        "Mirel can't save in {}: the disk is full. Make some room on it and start Mirel again.", folder.string()));
  throw std::runtime_error(fmt::format(
      "Mirel can't save in {}. Allow it to write there, or choose another folder with --data.", folder.string()));
}

static void RequireAccess(const std::filesystem::directory_entry& entry) {
  int rights = R_OK | W_OK | (entry.is_directory() ? X_OK : 0);
  if (::faccessat(AT_FDCWD, entry.path().c_str(), rights, AT_EACCESS) == 0 || errno == ENOENT) return;
  throw std::runtime_error(fmt::format(
      "Mirel isn't allowed to change some of its files, such as {}. Make them yours and writable, or choose another "
      "folder with --data.",
      entry.path().string()));
}

void RequireWritableFiles(const std::filesystem::path& folder) {
  std::filesystem::directory_entry top(folder);
  if (!top.exists()) return;
  RequireAccess(top);
  if (!top.is_directory()) return;
  for (auto& entry : std::filesystem::recursive_directory_iterator(folder)) RequireAccess(entry);
}

std::unique_ptr<FolderLock> RequireUnused(const std::filesystem::path& folder) {
  constexpr int Tries = 60;
  for (int i = 0; i < Tries; i++) {
    if (auto lock = FolderLock::Try(folder)) return lock;
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
  }
  throw std::runtime_error(fmt::format("Mirel is already open, and uses {}.", folder.string()));
}

}
