#include <fstream>
#include <iostream>

#include "drive/Arguments.h"
#include "drive/Driver.h"

int main(int count, char** values) {
  try {
    Drive::Arguments arguments(count, values);
    Mirel::Program game(arguments.GameOptions());
    Drive::Driver driver(game);
    if (arguments.Rest.empty()) return driver.Play(std::cin) ? 0 : 1;

    std::ifstream script(arguments.Rest[0]);
    if (!script) throw std::invalid_argument("There is no script " + arguments.Rest[0] + ".");
    return driver.Play(script) ? 0 : 1;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
