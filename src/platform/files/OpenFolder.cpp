/*
 * Holds a folder open and reads its files through the handle, so they come from the same folder
 * even when its name has passed to another. WasReplaced compares the device and inode of the
 * handle with those that the name has now.
 */
#include "platform/files/OpenFolder.h"

#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

#include "platform/files/AtomicFile.h"

namespace Platform {

// Handle is declared before path_, so it is opened before `folder` is moved away.
OpenFolder::OpenFolder(std::filesystem::path folder)
    : Handle(::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)), path_(std::move(folder)) {}

OpenFolder::~OpenFolder() {
  if (Handle >= 0) ::close(Handle);
}

bool OpenFolder::WasReplaced() const {
  struct stat opened{}, named{};
  if (::fstat(Handle, &opened) != 0 || ::stat(path_.c_str(), &named) != 0) return false;
  return std::pair(opened.st_dev, opened.st_ino) != std::pair(named.st_dev, named.st_ino);
}

FileResult<std::string> OpenFolder::Read(const std::string& fileName) const {
  // This path leads to the opened folder whatever its name is now. Without /proc, path_ is used.
  std::filesystem::path opened = fmt::format("/proc/self/fd/{}", Handle);
  std::error_code cannotLook;
  auto text = ReadWholeFile((std::filesystem::exists(opened, cannotLook) ? opened : path_) / fileName);
  // A file missing from the folder is a final answer. Other errors lead to a second try by name.
  if (text || text.error() == std::errc::no_such_file_or_directory) return text;
  return ReadWholeFile(path_ / fileName);  // its disk may have been away, and is mounted anew
}

}
