/*
 * Replaces files by writing a temporary one and renaming it over the target, and also makes
 * folders and reads whole files. The first failure is kept, later steps are skipped, and `Commit`
 * reports it.
 */
#include "platform/files/AtomicFile.h"

#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

namespace Platform {

namespace {

std::error_code LastError() { return {errno, std::generic_category()}; }

// A renamed file is safe on the disk only after its folder was flushed.
std::error_code FlushFolder(const std::filesystem::path& folder) {
  int handle = ::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
  if (handle < 0) return LastError();
  // Read before `close`, which may change errno.
  auto error = ::fsync(handle) == 0 ? std::error_code() : LastError();
  ::close(handle);
  return error;
}

// Stays in the target's folder, because a rename can't cross file systems. `save.json` becomes
// `.save.json~0`, the form that `IsUnfinished` looks for.
std::filesystem::path Beside(const std::filesystem::path& target) {
  static std::atomic<unsigned> count = 0;
  return target.parent_path() / fmt::format(".{}~{}", target.filename().string(), count++);
}

}

AtomicFile::AtomicFile(std::filesystem::path path, Access access) : target_(std::move(path)) {
  mode_t mode = access == Access::OwnerOnly ? 0600 : 0666;
  do {
    temporary_ = Beside(target_);
    handle_ = ::open(temporary_.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, mode);
  } while (handle_ < 0 && errno == EEXIST);  // another program may be using that name
  Check(handle_ >= 0);
}

AtomicFile::~AtomicFile() {
  // `Commit` closes the handle, so an open one means that the file was abandoned.
  if (handle_ < 0) return;
  Close();
  ::unlink(temporary_.c_str());
}

void AtomicFile::Write(std::string_view bytes) {
  while (!bytes.empty() && !failure_) {
    auto written = ::write(handle_, bytes.data(), bytes.size());
    // A write may take just some of the bytes; the loop goes on with the rest.
    if (written > 0)
      bytes.remove_prefix(written);
    else
      Check(errno == EINTR);
  }
}

FileResult<> AtomicFile::Commit(Flush flush) {
  // The data must reach the disk before the rename, or a power cut could leave the new name with
  // incomplete content.
  if (!failure_ && flush == Flush::Now) Check(::fdatasync(handle_) == 0);
  if (handle_ >= 0) Close();
  // Asked before the rename, after which the target always exists.
  bool isNew = ::access(target_.c_str(), F_OK) != 0;
  if (!failure_) Check(::rename(temporary_.c_str(), target_.c_str()) == 0);
  if (failure_) {
    ::unlink(temporary_.c_str());
    return std::unexpected(failure_);
  }
  if (isNew && flush == Flush::Now) failure_ = FlushFolder(target_.parent_path());
  return failure_ ? FileResult<>(std::unexpected(failure_)) : FileResult<>();
}

bool AtomicFile::IsUnfinished(const std::filesystem::path& path) {
  auto name = path.filename().string();
  auto end = name.find_last_not_of("0123456789");
  return name.starts_with('.') && end != name.npos && name[end] == '~';
}

void AtomicFile::Check(bool success) {
  if (!success && !failure_) failure_ = LastError();
}

// The handle is cleared first, so it is never closed twice. An error here counts as a failed
// write.
void AtomicFile::Close() { Check(::close(std::exchange(handle_, -1)) == 0); }

std::error_code MakeFolder(const std::filesystem::path& folder, Access access,
                           const std::filesystem::path& mustBeThere) {
  auto make = [&] { return ::mkdir(folder.c_str(), access == Access::OwnerOnly ? 0700 : 0777) == 0; };
  if (make()) return FlushFolder(folder.parent_path());
  if (errno == EEXIST) return {};
  auto above = folder.parent_path();
  // Only a missing parent is worth another try, and never above `mustBeThere`.
  if (errno != ENOENT || !folder.has_relative_path() || above == mustBeThere) return LastError();

  if (auto error = MakeFolder(above, access, mustBeThere)) return error;
  if (make()) return FlushFolder(folder.parent_path());
  // Something else may have made the folder in the meantime.
  return errno == EEXIST ? std::error_code() : LastError();
}

FileResult<std::string> ReadWholeFile(const std::filesystem::path& path) {
  int handle = ::open(path.c_str(), O_RDONLY | O_CLOEXEC);
  if (handle < 0) return std::unexpected(LastError());

  struct stat facts{};
  // The spare byte lets the last read find the end: 100 bytes get a buffer of 101. With no room
  // left, `read` would return 0 as if the file had ended.
  std::string bytes(::fstat(handle, &facts) == 0 ? facts.st_size + 1 : 1, '\0');
  size_t size = 0;
  ssize_t got = 0;
  while ((got = ::read(handle, bytes.data() + size, bytes.size() - size)) > 0 || (got < 0 && errno == EINTR)) {
    size += std::max<ssize_t>(got, 0);
    if (size == bytes.size()) bytes.resize(size * 2);  // the file grows, or its size wasn't known before
  }
  auto error = LastError();
  ::close(handle);
  if (got < 0) return std::unexpected(error);
  bytes.resize(size);
  return bytes;
}

}
