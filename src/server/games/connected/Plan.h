#pragma once
#include "server/games/connected/HardBoards.h"
#include "server/puzzles/Game.h"
#include "server/puzzles/Turns.h"

namespace Server::Connected {

// Hard boards are used in turn. A regular one takes the groups whose other uses are furthest from its day.
class Plan {
public:
  explicit Plan(const std::filesystem::path& languageFolder);

  Board For(Order&) const;

  const Connected::Groups Groups;
  const std::vector<Foursome> Foursomes;

private:
  struct Rest {
    int Day = 0;
    int Days = 0;  // the shortest rest before and after that day
  };

  int LongestRest(int day) const;
  Board MakeRegular(int day, Random&) const;
  std::optional<Board> Complete(const Board&, Rest, Random&) const;
  Board MakeUnlimited(Order&) const;

  Turns<const Group*> turns_;
  std::vector<Board> regular_;  // one for each day
};

}
