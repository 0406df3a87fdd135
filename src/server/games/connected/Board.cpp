/*
 * Grows a board by one group at a time and refuses a group that would let words trade places. A
 * new row is tried on a copy, so a refused group leaves the board as it was and the caller can go
 * on with another.
 */
#include "server/games/connected/Board.h"

namespace Server::Connected {

std::optional<Board> Board::With(const Group& group, int decoys, Random& random) const {
  // This also keeps the same group from being added twice.
  if (std::ranges::any_of(Rows, [&](const Row& row) { return row.Group->Family == group.Family; })) return {};
  auto words = PickWords(group, decoys, random);
  if (words.size() < GroupSize) return {};

  Board larger = *this;
  larger.Rows.push_back({.Group = &group, .Words = std::move(words)});
  if (!larger.HasOneSolution()) return {};
  return larger;
}

int Board::CountDecoys() const {
  int decoys = 0;
  // A word always fits its own group, so a decoy fits at least two. Words of earlier rows count
  // too, if a later group accepts them.
  for (const auto& row : Rows)
    decoys += int(std::ranges::count_if(row.Words, [&](const auto& word) { return CountFits(word) > 1; }));
  return decoys;
}

// Takes up to `decoys` words that fit a group already on the board, then fills up to four with
// words that fit none. The result is shorter if too few such words are left.
std::vector<std::string> Board::PickWords(const Group& group, int decoys, Random& random) const {
  auto candidates = group.Words;
  random.Shuffle(candidates);

  std::vector<std::string> words, plain;
  for (auto& word : candidates) {
    if (Shows(word)) continue;
    if (CountFits(word) == 0)
      plain.push_back(std::move(word));
    else if (std::ssize(words) < decoys)
      words.push_back(std::move(word));
  }
  for (auto& word : plain)
    if (words.size() < GroupSize) words.push_back(std::move(word));
  return words;
}

// Also true if the board shows the word's plural or singular.
bool Board::Shows(const std::string& word) const {
  auto isSame = [&](const std::string& shown) { return shown == word || shown == word + 'S' || shown + 'S' == word; };
  return std::ranges::any_of(Rows, [&](const Row& row) { return std::ranges::any_of(row.Words, isSame); });
}

int Board::CountFits(const std::string& word) const {
  return int(std::ranges::count_if(Rows, [&](const Row& row) { return row.Group->Fits(word); }));
}

// If only four of the remaining words fit a group, they belong to it. Otherwise words could trade places.
bool Board::HasOneSolution() const {
  std::vector<const Row*> open;
  for (const auto& row : Rows) open.push_back(&row);

  // A row is settled if no word of the other open rows fits its group.
  auto isSettled = [&](const Row* row) {
    auto fits = [&](const std::string& word) { return row->Group->Fits(word); };
    return std::ranges::none_of(
        open, [&](const Row* other) { return other != row && std::ranges::any_of(other->Words, fits); });
  };
  while (!open.empty()) {
    auto settled = std::ranges::find_if(open, isSettled);
    if (settled == open.end()) return false;
    // Taking a settled row away can settle others. If a word of A also fits B, but none of B fits
    // A, then A goes first and B follows. If each has a word that fits the other, neither can go.
    open.erase(settled);
  }
  return true;
}

}
