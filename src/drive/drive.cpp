/*
 * Runs a script file, or commands from the standard input if no file is named. The exit code is 0
 * if the play succeeds and 1 if it fails or an exception gets here.
 */
#include <fstream>
#include <iostream>

#include "drive/Commands.h"
#include "drive/Play.h"

namespace {

const std::vector<std::string> Flags = {"--dev", "--log"};

int RunFile(std::vector<std::string> words, const std::filesystem::path& file) {
  std::ifstream script(file);
  if (!script) throw std::invalid_argument("There is no script " + file.string() + ".");

  // The first line of a script may contain options. Those on the command line replace them.
  std::string firstLine;
  // Only looks at the first character, so a first line without options stays in the stream as a
  // command.
  if (script.peek() == '-') std::getline(script, firstLine);
  auto own = Drive::SplitLine(firstLine);
  // The first word is the program's name, so the script's options go right behind it and ahead of
  // the command line's.
  words.insert(words.begin() + 1, own.begin(), own.end());

  Drive::Play play(Drive::Arguments(words, Flags));
  return play.Run(script, file.stem()) ? 0 : 1;
}

}

int main(int count, char** values) {
  try {
    std::vector<std::string> words(values, values + count);
    // Read here to find the file. RunFile reads the words again together with the script's own
    // options.
    Drive::Arguments arguments(words, Flags);
    if (!arguments.Rest.empty()) return RunFile(words, arguments.Rest[0]);
    return Drive::Play(arguments).Run(std::cin, "drive") ? 0 : 1;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
