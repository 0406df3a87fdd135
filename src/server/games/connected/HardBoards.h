#pragma once
#include <array>

#include "server/games/connected/Board.h"

namespace Server::Connected {

using Foursome = std::array<const Group*, 4>;

// Returns a board with four words of each group, some of which are decoys. Returns nothing if it finds none within
// `tries`.
std::optional<Board> MakeHard(Foursome, int tries, Random&);

// The groups that are shown together on hard boards, as "connected-hard.txt" lists them. A person has compared them: if
// a word fits another of the four groups, the groups' file says so.
class HardBoards {
public:
  static constexpr std::string_view File = "connected-hard.txt";

  HardBoards(const std::filesystem::path& languageFolder, const Groups&);

  // Adds a board with groups that no other board has. Returns false if there is none.
  bool Extend(const Groups&, Random&);

  std::vector<Foursome> All;  // leaves out boards whose groups now share too many words
};

}
