#pragma once
#include <filesystem>
#include <string_view>

#include "platform/files/FileResult.h"

namespace Platform {

enum class Access { Usual, OwnerOnly };

// What a power cut leaves of a file that was just written. `Now`: all of it or, for a few seconds, the one that it
// replaced. `Later`: perhaps nothing, which is fine for what can be fetched again.
enum class Flush { Now, Later };

// A new file that takes the place of the old one when it is complete. Until then, and when anything fails, the old one
// stays as it is.
class AtomicFile {
public:
  explicit AtomicFile(std::filesystem::path, Access = Access::Usual);
  ~AtomicFile();
  AtomicFile(const AtomicFile&) = delete;
  AtomicFile& operator=(const AtomicFile&) = delete;

  void Write(std::string_view);
  [[nodiscard]] FileResult<> Commit(Flush = Flush::Now);  // tells of errors in writing, too

  static bool IsUnfinished(const std::filesystem::path&);  // left behind by a crash

private:
  void Check(bool success);
  void Close();

  std::filesystem::path target_, temporary_;
  int handle_ = -1;
  std::error_code failure_;
};

// With all missing folders above it, up to the one that must be there.
std::error_code MakeFolder(const std::filesystem::path&, Access = Access::Usual,
                           const std::filesystem::path& mustBeThere = "/");

FileResult<std::string> ReadWholeFile(const std::filesystem::path&);

}
