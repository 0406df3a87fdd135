#pragma once
#include <map>
#include <string>
#include <vector>

#include "mirel/app/Program.h"
#include "platform/time/DateTime.h"

namespace Drive {

using namespace Platform;

// A command line has options ("--theme dark"), flags and words. Of two equal options the later one counts.
class Arguments {
public:
  // The first word is the program's name. `flags` are the options without a value.
  explicit Arguments(const std::vector<std::string>& words, const std::vector<std::string>& flags = {});

  std::string Value(const std::string& name, const std::string& otherwise = "") const;
  bool Has(const std::string& name) const { return options_.contains(name); }

  std::optional<DateTime> Date() const;  // --date 2026-12-24
  Mirel::ProgramOptions GameOptions(const std::string& defaultSize) const;

  std::vector<std::string> Rest;

private:
  std::string program_;
  std::map<std::string, std::string> options_;
};

}
