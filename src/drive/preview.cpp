#include <iostream>

#include "drive/Arguments.h"
#include "drive/Driver.h"
#include "drive/previews/Previews.h"

namespace {

constexpr const char* Usage =
    "preview NAME out.png [--theme light|dark|contrast|dark-contrast] [--size 1080x1920]\n"
    "preview --list\n";

int Draw(const Drive::Arguments& arguments) {
  if (arguments.Has("--list")) {
    for (auto& preview : Drive::AllPreviews()) std::cout << preview.Name << "\n";
    return 0;
  }
  if (arguments.Rest.size() != 2) return std::cerr << Usage, 2;

  auto all = Drive::AllPreviews();
  auto preview = std::ranges::find(all, arguments.Rest[0], &Drive::Preview::Name);
  if (preview == all.end()) return std::cerr << "There is no preview of that name; see --list.\n", 2;

  auto options = arguments.GameOptions();
  options.Preview = preview->Build;
  Mirel::Program game(options);
  Drive::Driver driver(game);
  return driver.Do("wait Preview") && driver.Do("frames 60") && driver.Shoot(arguments.Rest[1]) ? 0 : 1;
}

}

int main(int count, char** values) {
  try {
    return Draw(Drive::Arguments({values, values + count}, {"--list", "--log"}));
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
