#pragma once
#include <sys/types.h>

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <vector>

namespace Outside {

// A program that a test has started. It ends with the test, whatever becomes of either.
class Process {
public:
  using Words = std::vector<std::string>;

  // What it says goes to two files. `environment` is added to the test's own.
  Process(const Words& command, const std::filesystem::path& output, const std::filesystem::path& errors,
          const std::map<std::string, std::string>& environment = {});
  ~Process();
  Process(const Process&) = delete;

  std::optional<int> ExitCode();  // none while it runs; the signal below zero if one has ended it
  void Signal(int);

private:
  pid_t id_;
  std::optional<int> exitCode_;
};

}
