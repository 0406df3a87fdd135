#pragma once
#include <optional>

#include "server/games/connected/Groups.h"
#include "server/puzzles/Random.h"

namespace Server::Connected {

// A puzzle while its groups are chosen. It always has exactly one solution. A decoy is a word that also fits a group
// other than its own.
class Board {
public:
  struct Row {
    const Connected::Group* Group = nullptr;
    std::vector<std::string> Words;
  };

  // The board with four words of the group added, up to `decoys` of them decoys. None if they don't go together.
  std::optional<Board> With(const Group&, int decoys, Random&) const;

  int CountDecoys() const;

  std::vector<Row> Rows;

private:
  std::vector<std::string> PickWords(const Group&, int decoys, Random&) const;
  bool Shows(const std::string& word) const;
  int CountFits(const std::string& word) const;
  bool HasOneSolution() const;
};

}
