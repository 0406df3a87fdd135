/*
 * Hides words in a square of letters and finds words that can be read in it. Hide gathers the runs
 * that Fits allows and writes the word into one of them. Fill comes after the last Hide, since it
 * leaves no cell empty, and SpellsByAccident then searches the finished grid.
 */
#include "server/games/search/Grid.h"

#include <algorithm>

namespace Server::Search {

// True if two words overlap along one line. A player who finds them would see them as one word.
static bool OverlapInLine(Run a, Run b) {
  bool parallel = a.Step.X * b.Step.Y == a.Step.Y * b.Step.X;
  // If neither end of b lies in a, they can only overlap if a lies inside b, and then b covers a's
  // first cell.
  return parallel && (a.Covers(b.First) || a.Covers(b.Last()) || b.Covers(a.First));
}

bool Run::Covers(Point cell) const {
  // This is the only place at which the run could reach the cell. For a run from {2, 3} with step
  // {1, 0}, the cell {0, 3} gives 2, but place 2 is {4, 3}, so the cell isn't covered.
  int place = std::max(std::abs(cell.X - First.X), std::abs(cell.Y - First.Y));
  return place < Length && (*this)[place] == cell;
}

bool Grid::Hide(const Letters& word, Point step, Random& random) {
  std::vector<Run> runs;
  std::vector<Run> crossings;
  for (int cell = 0; cell < Size * Size; ++cell) {
    Run run{.First = {cell % Size, cell / Size}, .Step = step, .Length = word.Count()};
    if (!Fits(word, run)) continue;
    runs.push_back(run);
    if (Crosses(run)) crossings.push_back(run);
  }
  if (runs.empty()) return false;

  bool cross = !crossings.empty() && random.Below(3) > 0;
  auto run = random.Pick(cross ? crossings : runs);
  for (int place = 0; place < run.Length; ++place) cells_[run[place].Y * Size + run[place].X] = word[place];
  Words.push_back({word, run});
  return true;
}

void Grid::Fill(Random& random) {
  // The copy keeps repeated letters, so letters that are frequent in the words are picked more
  // often. At least one word must be hidden already, or there is nothing to pick from.
  auto letters = cells_;
  std::erase(letters, Empty);
  for (auto& cell : cells_)
    if (cell == Empty) cell = random.Pick(letters);
}

bool Grid::SpellsByAccident(const Letters& word) const {
  for (auto cell = cells_.find(word[0]); cell != std::u32string::npos; cell = cells_.find(word[0], cell + 1)) {
    for (auto step : Directions) {
      Run run{.First = {int(cell) % Size, int(cell) / Size}, .Step = step, .Length = word.Count()};
      auto includes = [&](const HiddenWord& hidden) {
        return hidden.Run.Covers(run.First) && hidden.Run.Covers(run.Last());
      };
      if (Reads(word, run) && std::ranges::none_of(Words, includes)) return true;
    }
  }
  return false;
}

int Grid::WordsAlong(Point step) const {
  return int(std::ranges::count(Words, step, [](const HiddenWord& hidden) { return hidden.Run.Step; }));
}

bool Grid::Holds(Point cell) const { return cell.X >= 0 && cell.X < Size && cell.Y >= 0 && cell.Y < Size; }

bool Grid::Reads(const Letters& word, Run run) const {
  // Callers start runs inside the grid, so if the last cell is inside too, all cells between them
  // are.
  if (!Holds(run.Last())) return false;
  for (int place = 0; place < run.Length; ++place)
    if (At(run[place]) != word[place]) return false;
  return true;
}

bool Grid::Fits(const Letters& word, Run run) const {
  if (!Holds(run.Last())) return false;
  for (int place = 0; place < run.Length; ++place)
    if (At(run[place]) != Empty && At(run[place]) != word[place]) return false;
  return std::ranges::none_of(Words, [&](const HiddenWord& hidden) { return OverlapInLine(hidden.Run, run); });
}

bool Grid::Crosses(Run run) const {
  for (int place = 0; place < run.Length; ++place)
    if (At(run[place]) != Empty) return true;
  return false;
}

}
