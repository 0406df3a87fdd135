#pragma once
#include "server/calendar/Day.h"
#include "server/content/Content.h"
#include "server/puzzles/Game.h"

namespace Server {

// The folders of the languages that have the file.
inline std::vector<std::filesystem::path> FoldersWith(std::string_view file) {
  std::vector<std::filesystem::path> folders;
  for (const auto& folder : std::filesystem::directory_iterator(ASSETS "/server"))
    if (std::filesystem::exists(folder.path() / file)) folders.push_back(folder);
  return folders;
}

// A game's English puzzles for 366 days running, or as many of its unlimited series.
template <class Puzzle>
std::vector<Puzzle> YearOf(const Game& game, Mode mode) {
  static const Content content(ASSETS "/server");
  int first = mode == Mode::Unlimited ? 0 : DayOf(DateTime(2027, 1, 1));
  std::vector<Puzzle> puzzles;
  for (int number = first; number < first + 366; ++number) {
    Order order{.Slot = {game.Type, mode, number},
                .Language = "en",
                .Content = content,
                .Random = Random(fmt::format("{}/{}", int(mode), number))};
    puzzles.push_back(FromWire<Puzzle>(game.Make(order)).value());
  }
  return puzzles;
}

}
