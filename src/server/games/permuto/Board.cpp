/*
 * Builds a board of crossing words, starting with one in the middle. Add tries each place where
 * the new word shares a letter with one on the board, Rate refuses or rates it, and Lay writes the
 * word at the best one. The board keeps pointers to the answers, so they must outlive it.
 */
#include "server/games/permuto/Board.h"

namespace Server::Permuto {

// A further crossing makes up for 12 more cells of area. One crossing on 6 by 7 cells rates -30
// and beats two on 8 by 7, which rate -32.
constexpr int CellsWorthACrossing = 12;

Wire::PermutoWordModel DescribeWord(const Answer& answer, Wire::PositionModel position) {
  return {
      .Resposta = answer.Shown,
      .RespostaNormalizada = answer.Word.ToString(),
      .Length = answer.Word.Count(),
      .Posicao = position,
  };
}

// The first step follows the word's direction and the second goes across it; both may be negative.
Board::Place Board::Place::Moved(int along, int aside) const {
  return IsAcross ? Place{X + along, Y + aside, IsAcross} : Place{X + aside, Y + along, IsAcross};
}

Board::Bounds Board::Bounds::With(Place first, int length) const {
  auto last = first.Moved(length - 1);
  return {std::min(Left, first.X), std::min(Top, first.Y), std::max(Right, last.X), std::max(Bottom, last.Y)};
}

Board::Board(const Answer& first) { Lay(first, {.X = Middle, .Y = Middle}); }

void Board::Add(const Answer& answer, Random& random) {
  std::vector<std::pair<int, Place>> rated;
  for (auto [other, start] : words_)
    for (int theirs = 0; theirs < other->Word.Count(); ++theirs)
      for (int ours = 0; ours < answer.Word.Count(); ++ours) {
        if (other->Word[theirs] != answer.Word[ours]) continue;
        // If the other word runs across from (10, 10) and its letter 2 matches our letter 1, they
        // cross at (12, 10) and ours runs down from (12, 9).
        auto crossing = start.Moved(theirs);
        crossing.IsAcross = !start.IsAcross;
        auto place = crossing.Moved(-ours);
        if (auto rating = Rate(answer.Word, place)) rated.emplace_back(*rating, place);
      }
  // A word without a place is left out, and the board stays as it was.
  if (rated.empty()) return;

  // The first of equally good places wins, so shuffling makes that choice random.
  random.Shuffle(rated);
  Lay(answer, std::ranges::max(rated, {}, &std::pair<int, Place>::first).second);
}

// Returns nothing if the word can't lie there.
std::optional<int> Board::Rate(const Letters& word, Place start) const {
  auto bounds = bounds_.With(start, word.Count());
  if (bounds.Width() > MaxSide || bounds.Height() > MaxSide) return {};
  // A letter right before or after the word would make it longer.
  if (At(start.Moved(-1)) || At(start.Moved(word.Count()))) return {};

  int crossings = 0;
  for (int along = 0; along < word.Count(); ++along) {
    auto cell = start.Moved(along);
    if (At(cell)) {
      // Two letters that follow each other would belong to a word in the same direction.
      if (At(cell) != word[along] || At(cell.Moved(1))) return {};
      ++crossings;
    } else if (At(cell.Moved(0, -1)) || At(cell.Moved(0, 1))) {
      // A new letter beside an old one would form a word that was never laid.
      return {};
    }
  }
  return crossings * CellsWorthACrossing - bounds.Width() * bounds.Height();
}

// Checks nothing itself. At a crossing it writes the same letter again, which Rate has made sure
// of.
void Board::Lay(const Answer& answer, Place start) {
  for (int along = 0; along < answer.Word.Count(); ++along) {
    auto cell = start.Moved(along);
    cells_[cell.Y][cell.X] = answer.Word[along];
  }
  bounds_ = bounds_.With(start, answer.Word.Count());
  words_.emplace_back(&answer, start);
}

// A crossing counts twice: words of 5 and 6 letters that cross give 11, on 10 cells.
int Board::LetterCount() const {
  int count = 0;
  for (auto [answer, start] : words_) count += answer->Word.Count();
  return count;
}

std::vector<Wire::PermutoWordModel> Board::Describe() const {
  std::vector<Wire::PermutoWordModel> words;
  for (auto [answer, start] : words_) {
    auto direction = start.IsAcross ? Wire::DirectionModel::Horizontal : Wire::DirectionModel::Vertical;
    // Counted from the corner of the used area: with Left at 8, a word at X 10 gets 2.
    words.push_back(DescribeWord(*answer, {start.X - bounds_.Left, start.Y - bounds_.Top, direction}));
  }
  return words;
}

}
