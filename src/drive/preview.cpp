/*
 * Command-line tool that draws a named preview into a picture file or lists the names. Draw checks
 * the arguments before it starts the game, waits for the preview scene and takes the picture.
 * Failures travel as exceptions to main, which prints the message and returns 1.
 */
#include <iostream>

#include "drive/Arguments.h"
#include "drive/Driver.h"
#include "drive/TextFit.h"
#include "drive/previews/Previews.h"

namespace {

constexpr const char* Usage =
    "preview NAME out.png [--theme light|dark|contrast|dark-contrast] [--size 1080x1920] [--lang de]\n"
    "preview --list";

int Draw(const Drive::Arguments& arguments) {
  if (arguments.Has("--list")) {
    for (auto& preview : Drive::AllPreviews()) std::cout << preview.Name << "\n";
    return 0;
  }
  if (arguments.Rest.size() != 2) throw std::invalid_argument(Usage);

  // The list is kept in a local because preview points into it and is still used for the options.
  auto all = Drive::AllPreviews();
  auto preview = std::ranges::find(all, arguments.Rest[0], &Drive::Preview::Name);
  if (preview == all.end()) throw std::invalid_argument("There is no preview of that name; see --list.");

  auto options = arguments.GameOptions("1080x1920");
  if (!options.Theme) options.Theme = Pelto::ColorModes::DefaultMode;
  options.Preview = preview->Build;
  options.PreviewLanguage = arguments.Value("--lang", "en");
  Mirel::Program game(options);
  Drive::Driver driver;
  driver.WaitForScene("Preview");
  driver.Seconds(2);
  driver.Shoot(arguments.Rest[1]);
  // Texts that don't fit are printed, but they don't make the run fail.
  for (auto& unfit : Drive::UnfitTexts()) std::cout << unfit << "\n";
  return 0;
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
