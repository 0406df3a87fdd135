#pragma once
#include <filesystem>

#include "platform/files/FileResult.h"

namespace Platform {

// Stays with a folder when it is renamed and another one takes its name.
class OpenFolder {
public:
  explicit OpenFolder(std::filesystem::path);
  ~OpenFolder();
  OpenFolder(const OpenFolder&) = delete;
  OpenFolder& operator=(const OpenFolder&) = delete;

  bool WasReplaced() const;  // false while nothing has its name
  FileResult<std::string> Read(const std::string& fileName) const;

protected:
  const int Handle;  // while it is open, no other folder gets its number

private:
  const std::filesystem::path path_;
};

}
