#pragma once
#include <array>

#include "server/games/connected/Board.h"
#include "server/puzzles/Game.h"
#include "server/puzzles/Turns.h"

namespace Server::Connected {

// The boards of a language. A hard one takes four groups that are listed together in "connected-hard.txt", where they
// have been read against each other: no word of theirs fits another group unless the groups' file says so. A regular
// one takes the groups whose turns are furthest away, so that each rests between its uses.
class Plan {
public:
  static constexpr std::string_view HardFile = "connected-hard.txt";
  using Foursome = std::array<const Group*, 4>;

  explicit Plan(const std::filesystem::path& languageFolder);

  Board For(Order&) const;

  const Connected::Groups Groups;
  const std::vector<Foursome> Foursomes;

private:
  Board MakeRegular(int day, Random&) const;
  Board MakeUnlimited(Order&) const;

  Turns<const Group*> turns_;
  std::vector<Board> regular_;  // by day
};

}
