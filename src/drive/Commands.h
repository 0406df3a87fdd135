#pragma once
#include <functional>
#include <string>
#include <vector>

#include "drive/Drive.h"

namespace Drive {

class Play;

// Quotes keep several words of a line together.
using Operands = std::vector<std::string>;
Operands SplitLine(const std::string& line);
std::string Joined(const Operands&, std::size_t from = 0);
int NumberOf(const std::string& word);  // fails the step if the word has other characters than digits

struct Command {
  // An example is "drag A B [C...]". Operands in brackets are optional, and dots stand for any number of them.
  std::string Usage;
  std::function<void(Play&, const Operands&)> Run;
};

// Registers the commands of one subject when the program starts. Each file in `commands/` has one of these.
struct RegisterCommands {
  RegisterCommands(std::initializer_list<Command>);
};

void RunCommand(Play&, Operands words);  // the first word is the command's name

}
