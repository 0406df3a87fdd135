#pragma once
#include <filesystem>
#include <string_view>

#include "platform/files/FileResult.h"

namespace Platform {

enum class Access { Usual, OwnerOnly };

// After a power cut `Now` leaves the new file, or for a few seconds the old one. `Later` may leave nothing.
enum class Flush { Now, Later };

// The new file replaces the old one when it is complete. If anything fails, the old file stays as it is.
class AtomicFile {
public:
  explicit AtomicFile(std::filesystem::path, Access = Access::Usual);
  ~AtomicFile();
  AtomicFile(const AtomicFile&) = delete;
  AtomicFile& operator=(const AtomicFile&) = delete;

  void Write(std::string_view);
  [[nodiscard]] FileResult<> Commit(Flush = Flush::Now);  // also returns the errors of earlier writes

  static bool IsUnfinished(const std::filesystem::path&);  // true for a file that a crash left behind

private:
  void Check(bool success);
  void Close();

  std::filesystem::path target_, temporary_;
  int handle_ = -1;
  std::error_code failure_;
};

// Makes the folder and all missing folders above it. Fails if `mustBeThere` is missing.
std::error_code MakeFolder(const std::filesystem::path&, Access = Access::Usual,
                           const std::filesystem::path& mustBeThere = "/");

FileResult<std::string> ReadWholeFile(const std::filesystem::path&);

}
