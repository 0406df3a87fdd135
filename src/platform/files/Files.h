#pragma once
#include <filesystem>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

#include "platform/files/AtomicFile.h"
#include "platform/files/FileResult.h"

namespace Platform {

// Thrown for a path that leads out of the root, before any file is touched.
struct PathError : std::invalid_argument {
  using std::invalid_argument::invalid_argument;
};

enum class Depth { Folder = 0, Tree = 1 };

// Paths are relative to the root, or lead into it. Files are written completely or not at all, from any thread.
class Files {
public:
  explicit Files(const std::filesystem::path& root, Access = Access::Usual);

  [[nodiscard]] FileResult<std::string> ReadBytes(std::string_view path) const;
  // Bytes that aren't UTF-8 become U+FFFD.
  [[nodiscard]] FileResult<std::string> ReadText(std::string_view path) const;

  // Writing makes missing folders, but fails if the folder that contains the root is missing.
  [[nodiscard]] FileResult<> WriteBytes(std::string_view path, std::string_view, Flush = Flush::Now) const;
  [[nodiscard]] FileResult<> WriteText(std::string_view path, std::string_view, Flush = Flush::Now) const;

  bool Exists(std::string_view path) const;                        // a file or a folder
  [[nodiscard]] FileResult<> Delete(std::string_view path) const;  // deletes a folder with everything in it
  [[nodiscard]] FileResult<> DeleteAll() const;

  // Returns full paths, sorted, or nothing if there is no such folder. "*" stands for any characters, "?" for one.
  std::optional<std::vector<std::string>> List(std::string_view folder, std::string_view pattern = "*",
                                               Depth = Depth::Folder) const;

  std::filesystem::path FullPath(std::string_view path) const;
  const std::filesystem::path& Root() const { return root_; }

private:
  std::filesystem::path root_, realRoot_;  // the root as it was given, and with its links followed
  Access access_;
};

}
