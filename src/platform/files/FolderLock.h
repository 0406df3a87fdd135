#pragma once
#include <filesystem>
#include <memory>

namespace Platform {

// Keeps a folder to whoever has it: other programs that want it wait, as do other locks in this one. It goes with the
// program, however that ends.
class FolderLock {
public:
  explicit FolderLock(const std::filesystem::path&);
  static std::unique_ptr<FolderLock> Try(const std::filesystem::path&);  // nothing where somebody has it
  ~FolderLock();
  FolderLock(const FolderLock&) = delete;
  FolderLock& operator=(const FolderLock&) = delete;

private:
  FolderLock(const std::filesystem::path&, int how);

  int Handle;
  bool Taken = true;
};

}
