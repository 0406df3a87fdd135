#pragma once
#include <memory>

#include "platform/files/OpenFolder.h"

namespace Platform {

// An exclusive lock on a folder, against other programs and other locks in this one. The system releases it when the
// program ends, also after a crash.
class FolderLock : public OpenFolder {
public:
  explicit FolderLock(const std::filesystem::path&);
  static std::unique_ptr<FolderLock> Try(const std::filesystem::path&);  // null if the folder is locked

private:
  FolderLock(const std::filesystem::path&, int how);

  bool taken_ = true;
};

}
