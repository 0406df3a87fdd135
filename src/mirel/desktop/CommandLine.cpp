#include "mirel/desktop/CommandLine.h"

#include "platform/files/ProgramFolders.h"

namespace Mirel::Desktop {

const char* const CommandLine::Help = R"(Mirel: word and number puzzles, new every day.

  --data DIR   keep the player's things in this folder
  --join DIR   play with the friend whose game runs with that folder
  --log        tell everything that the game does, not only errors
  --help       show this
  LINK         follow an invitation
)";

CommandLine::CommandLine(std::span<const char* const> arguments) {
  std::set<std::string_view> given;
  for (auto next = arguments.begin(); next != arguments.end(); ++next) {
    std::string_view argument = *next;
    if (argument.starts_with("https://") || argument.starts_with("http://")) {
      Link = argument;
      continue;
    }
    if (argument == "--log") {
      LogsEverything = true;
      continue;
    }
    if (argument == "--help" || argument == "-h") {
      AsksForHelp = true;
      continue;
    }

    auto equals = argument.find('=');
    auto option = argument.substr(0, equals);
    if (option != "--data" && option != "--join")
      throw std::runtime_error(fmt::format("Mirel doesn't know \"{}\". --help shows what it knows.", argument));
    if (!given.insert(option).second) throw std::runtime_error(fmt::format("{} can be given only once.", option));
    std::string_view folder;
    if (equals != argument.npos)
      folder = argument.substr(equals + 1);
    else if (next + 1 != arguments.end())
      folder = *++next;
    if (folder.empty() || folder.starts_with("--")) throw std::runtime_error(fmt::format("{} needs a folder.", option));
    if (option == "--join") Host = Platform::ProgramFolders::Typed(folder);
  }
}

}
