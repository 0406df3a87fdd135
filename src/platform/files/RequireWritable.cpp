/*
 * Turns two problems with a folder into messages for the player. RequireWritable writes a test
 * file and removes it again, and RequireUnused takes the folder's lock. The caller must keep the
 * returned lock, since it ends with its object.
 */
#include "platform/files/RequireWritable.h"

#include <thread>

#include "platform/files/AtomicFile.h"

namespace Platform {

static std::error_code TryToWrite(const std::filesystem::path& folder) {
  if (auto error = MakeFolder(folder, Access::OwnerOnly)) return error;
  auto name = folder / "write-test";
  AtomicFile file(name, Access::OwnerOnly);
  // An empty file can still be made on a full disk, so this writes 65,536 bytes.
  file.Write(std::string(1 << 16, ' '));
  if (auto written = file.Commit(Flush::Later); !written) return written.error();
  std::error_code error;
  std::filesystem::remove(name, error);
  return error;
}

void RequireWritable(const std::filesystem::path& folder) {
  auto error = TryToWrite(folder);
  if (!error) return;
  // A used-up quota counts as a full disk. std::errc has no name for it, hence the raw value.
  if (error == std::errc::no_space_on_device || error.value() == EDQUOT)
    throw std::runtime_error(fmt::format(
        "Mirel can't save in {}: the disk is full. Make some room on it and start Mirel again.", folder.string()));
  throw std::runtime_error(fmt::format(
      "Mirel can't save in {}. Allow it to write there, or choose another folder with --data.", folder.string()));
}

std::unique_ptr<FolderLock> RequireUnused(const std::filesystem::path& folder) {
  // 60 tries with 50 ms after each make about 3 seconds.
  constexpr int Tries = 60;
  for (int i = 0; i < Tries; i++) {
    if (auto lock = FolderLock::Try(folder)) return lock;
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
  }
  throw std::runtime_error("Mirel is already open in another window.");
}

}
