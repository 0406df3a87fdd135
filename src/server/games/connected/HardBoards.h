#pragma once
#include <array>

#include "server/games/connected/Board.h"

namespace Server::Connected {

using Foursome = std::array<const Group*, 4>;

// Four words of each group, with false trails among them. None if it is not found in so many tries.
std::optional<Board> MakeHard(Foursome, int tries, Random&);

// The groups that hard boards bring together, as "connected-hard.txt" lists them. A person has compared them: no
// word of theirs fits another of the four groups unless the groups' file says so.
class HardBoards {
public:
  static constexpr std::string_view File = "connected-hard.txt";

  HardBoards(const std::filesystem::path& languageFolder, const Groups&);

  // Adds a board of groups that no other has. False if they make none.
  bool Extend(const Groups&, Random&);

  std::vector<Foursome> All;  // without those whose groups have come to share too many words
};

}
