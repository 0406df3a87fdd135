#pragma once
#include <functional>
#include <string>
#include <vector>

#include "drive/Drive.h"

namespace Drive {

class Play;

// The words of a line: separated by blanks, or "in quotes".
using Operands = std::vector<std::string>;
Operands SplitLine(const std::string& line);
std::string Joined(const Operands&, std::size_t from = 0);  // with blanks between them
int NumberOf(const std::string& word);                      // fails the step for anything but digits

// One thing that a script can ask for.
struct Command {
  // The name and the operands, whose number is checked: "drag A B [C...]". Those in brackets may be left out, and dots
  // stand for any number.
  std::string Usage;
  std::function<void(Play&, const Operands&)> Run;
};

// Announces the commands of one subject when the program starts. Each file in `commands/` has one.
struct RegisterCommands {
  RegisterCommands(std::initializer_list<Command>);
};

void RunCommand(Play&, Operands words);  // the first word is its name

}
