#pragma once
#include <optional>

#include "server/games/connected/Groups.h"
#include "server/puzzles/Random.h"

namespace Server::Connected {

// A puzzle that always has exactly one solution. A decoy is a word that also fits another group than its own.
class Board {
public:
  struct Row {
    const Connected::Group* Group = nullptr;
    std::vector<std::string> Words;
  };

  // Adds four words of the group, with at most `decoys` decoys. Returns nothing if that allows several solutions.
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
