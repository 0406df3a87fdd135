#pragma once
#include <filesystem>
#include <memory>

namespace Platform {

// An exclusive lock, also against other locks in this program. The system releases it after a crash too.
class FolderLock {
public:
  explicit FolderLock(const std::filesystem::path&);
  static std::unique_ptr<FolderLock> Try(const std::filesystem::path&);  // null if the folder is locked
  ~FolderLock();
  FolderLock(const FolderLock&) = delete;

private:
  FolderLock(const std::filesystem::path&, int how);

  const int handle_;
  bool taken_ = true;
};

}
