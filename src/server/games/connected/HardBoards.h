#pragma once
#include <array>

#include "server/games/connected/Board.h"

namespace Server::Connected {

using Foursome = std::array<const Group*, 4>;

// Some of the words are decoys. Returns nothing if no board is found within `tries`.
std::optional<Board> MakeHard(Foursome, int tries, Random&);

// The foursomes of "connected-hard.txt". A person has compared the groups of each, to find words that fit two.
class HardBoards {
public:
  static constexpr std::string_view File = "connected-hard.txt";

  HardBoards(const std::filesystem::path& languageFolder, const Groups&);

  // Adds a board with groups that no other board has. Returns false if there is none.
  bool Extend(const Groups&, Random&);

  std::vector<Foursome> All;  // leaves out boards whose groups now share too many words
};

}
