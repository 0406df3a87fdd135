/*
 * Keeps a table of commands by name and runs a line of words against it. `RegisterCommands` fills
 * the table, and `RunCommand` finds the first word there, compares the other words with the usage
 * text and calls the function.
 */
#include "drive/Commands.h"

#include <fmt/ranges.h>

#include <charconv>

namespace Drive {

namespace {

std::map<std::string, Command>& Registry() {
  // Created on first use, so that static objects of other files can register in whatever order
  // they are constructed.
  static std::map<std::string, Command> commands;
  return commands;
}

// For "drag A B [C...]" at least two operands are required, and the dots lift the upper limit of
// three.
bool Fits(const Operands& operands, const std::string& usage) {
  auto named = SplitLine(usage);
  named.erase(named.begin());
  auto required = std::ranges::count_if(named, [](auto& word) { return !word.starts_with('['); });
  return std::ssize(operands) >= required && (operands.size() <= named.size() || usage.contains("..."));
}

}

Operands SplitLine(const std::string& line) {
  Operands words;
  std::istringstream stream(line);
  for (std::string word; stream >> std::quoted(word);) words.push_back(word);
  return words;
}

std::string Joined(const Operands& words, std::size_t from) {
  return fmt::format("{}", fmt::join(std::span(words).subspan(from), " "));
}

int NumberOf(const std::string& word) {
  int number = 0;
  // The parser stops at the "a" of "12a", which `*end` then shows. After a whole number it is the
  // text's closing null.
  auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), number);
  if (error != std::errc() || *end || number < 0) Fail("\"{}\" is no number.", word);
  return number;
}

RegisterCommands::RegisterCommands(std::initializer_list<Command> commands) {
  for (auto& command : commands) Registry().emplace(SplitLine(command.Usage).front(), command);
}

void RunCommand(Play& play, Operands words) {
  auto found = Registry().find(words.at(0));
  if (found == Registry().end()) {
    std::string all;
    for (auto& [name, command] : Registry()) all += "\n    " + command.Usage;
    Fail("There is no such command. These are known:{}", all);
  }

  auto& command = found->second;
  words.erase(words.begin());
  if (!Fits(words, command.Usage)) Fail("It is written: {}", command.Usage);
  command.Run(play, words);
}

}
