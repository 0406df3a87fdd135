#pragma once
#include <map>
#include <string>
#include <vector>

#include "mirel/app/Program.h"
#include "platform/time/DateTime.h"

namespace Drive {

using namespace Platform;

// What a program was started with: names with a value behind them ("--theme dark"), names alone, and the rest.
class Arguments {
public:
  // The first word is the program's name. `flags` have no value.
  explicit Arguments(const std::vector<std::string>& words, const std::vector<std::string>& flags = {});

  std::string Value(const std::string& name, const std::string& otherwise = "") const;
  bool Has(const std::string& name) const { return Named.contains(name); }

  std::optional<DateTime> Date() const;  // --date 2026-12-24
  // The game without a window, as --theme and --size say. With --log it tells what it does.
  Mirel::ProgramOptions GameOptions() const;

  std::vector<std::string> Rest;

private:
  std::string Program;
  std::map<std::string, std::string> Named;
};

}
