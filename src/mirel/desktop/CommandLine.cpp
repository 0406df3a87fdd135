/*
 * Parses the program's arguments in one pass from left to right and keeps the results as plain
 * fields. An unknown argument, a repeated option or a missing value throws a runtime_error whose
 * text is meant for the user.
 */
#include "mirel/desktop/CommandLine.h"

#include "platform/files/ProgramFolders.h"
#include "platform/text/Names.h"

namespace Mirel::Desktop {

const char* const CommandLine::Help = R"(Mirel: word and number puzzles, new every day.

  --player NAME   play as another player of this game
  --data DIR      play a game of its own, which is kept in this folder
  --log           tell everything that the game does, not only errors
  --help          show this
  LINK            follow an invitation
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
    // Parsing goes on after this, so a wrong argument behind --help still throws.
    if (argument == "--help" || argument == "-h") {
      AsksForHelp = true;
      continue;
    }

    // Without "=", find returns npos and the whole argument is the option. So "--data=x" and
    // "--data x" mean the same.
    auto equals = argument.find('=');
    auto option = argument.substr(0, equals);
    if (option != "--data" && option != "--player")
      throw std::runtime_error(fmt::format("Mirel doesn't know \"{}\". --help shows what it knows.", argument));
    if (!given.insert(option).second) throw std::runtime_error(fmt::format("{} can be given only once.", option));
    std::string_view value;
    if (equals != argument.npos)
      value = argument.substr(equals + 1);
    else if (next + 1 != arguments.end())
      value = *++next;
    // In "--data --log" the folder was forgotten, so the next option isn't taken for its value.
    if (value.starts_with("--")) value = {};
    if (option == "--data")
      Data = Platform::ProgramFolders::Typed(value);
    else
      Player = Platform::PlayerName(value);
    // Tested after the conversion, so a value that converts to nothing is refused too.
    if (option == "--data" ? Data.empty() : Player.empty())
      throw std::runtime_error(fmt::format("{} needs a {}.", option, option == "--data" ? "folder" : "name"));
  }
}

}
