#include <fstream>
#include <iostream>

#include "drive/Play.h"

int main(int count, char** values) {
  try {
    Drive::Arguments arguments({values, values + count}, {"--log"});
    Drive::Play play(arguments);
    if (arguments.Rest.empty()) return play.Run(std::cin) ? 0 : 1;

    std::ifstream script(arguments.Rest[0]);
    if (!script) throw std::invalid_argument("There is no script " + arguments.Rest[0] + ".");
    return play.Run(script) ? 0 : 1;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
