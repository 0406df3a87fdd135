/*
 * Sorts the words of a command line into a map of options and the list `Rest`, once, in the
 * constructor. The other methods look things up in that map and turn the texts into a date or the
 * game's options. They throw `std::invalid_argument` for a text that they can't read.
 */
#include "drive/Arguments.h"

#include "platform/files/ProgramFolders.h"

namespace Drive {

Arguments::Arguments(const std::vector<std::string>& words, const std::vector<std::string>& flags)
    : program_(words.at(0)) {
  for (std::size_t i = 1; i < words.size(); i++) {
    auto& word = words[i];
    // With "--log" as a flag, "--log --size 8x9 play" stores an empty text for "--log" and "8x9"
    // for "--size", and leaves "play" in `Rest`. An option at the very end gets an empty text,
    // too.
    if (!word.starts_with("--"))
      Rest.push_back(word);
    else if (std::ranges::find(flags, word) != flags.end() || i + 1 == words.size())
      options_[word] = "";
    else
      options_[word] = words[++i];
  }
}

std::string Arguments::Value(const std::string& name, const std::string& otherwise) const {
  auto found = options_.find(name);
  return found == options_.end() ? otherwise : found->second;
}

std::optional<DateTime> Arguments::Date() const {
  if (!Has("--date")) return {};
  auto date = DateTime::Parse(Value("--date"));
  if (!date) throw std::invalid_argument("A date looks like this: 2026-12-24.");
  return date;
}

Mirel::ProgramOptions Arguments::GameOptions(const std::string& defaultSize) const {
  auto folders = Platform::ProgramFolders::Find(program_, Value("--data"));
  Mirel::ProgramOptions options{.Assets = folders.Assets, .Data = folders.Data, .Hidden = true, .Quiet = !Has("--log")};
  options.Link = Value("--link");
  options.Theme = Mirel::Program::ThemeOf(Value("--theme"));
  if (Has("--theme") && !options.Theme)
    throw std::invalid_argument("The themes are light, dark, contrast and dark-contrast.");
  if (std::sscanf(Value("--size", defaultSize).c_str(), "%dx%d", &options.Width, &options.Height) != 2)
    throw std::invalid_argument("A size looks like this: 1080x1920.");
  return options;
}

}
