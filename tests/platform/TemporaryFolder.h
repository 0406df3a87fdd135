/*
 * Gives a test a fresh folder below the system's temporary directory and removes it with its
 * contents on destruction.
 */
#pragma once
#include <cstdlib>
#include <filesystem>
#include <string>

namespace Platform {

// A folder of a test's own, gone with the test.
class TemporaryFolder {
public:
  TemporaryFolder() {
    // mkdtemp writes the chosen name over the X's, so it needs a buffer of its own.
    auto name = (std::filesystem::temp_directory_path() / "mirel-test-XXXXXX").string();
    Path = mkdtemp(name.data());
  }
  ~TemporaryFolder() { std::filesystem::remove_all(Path); }
  TemporaryFolder(const TemporaryFolder&) = delete;

  std::filesystem::path operator/(const std::filesystem::path& below) const { return Path / below; }

  std::filesystem::path Path;
};

}
