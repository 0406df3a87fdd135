/*
 * Fills one place of the pack at a time, steering away from words used on nearby days. `words_`
 * mirrors the pack as sorted word numbers, and `Make` updates both together, so that the next call
 * sees the new grid.
 */
#include "server/games/crossword/Packer.h"

#include "server/games/crossword/Filler.h"

namespace Server::Crossword {

namespace {

constexpr int DaysRemembered = 60;  // each use of a word within so many days makes it less likely
constexpr int PenaltyPerUse = 12;
constexpr int MostRefills = 20;  // of a near copy

}

Packer::Packer(Pack& pack, const ClueBank& bank, const Recipe& recipe)
    : pack_(pack), recipe_(recipe), index_(bank), words_(pack.Days.size()) {
  for (int kind = 0; kind < KindCount; ++kind)
    for (std::size_t day = 0; day < pack.Days.size(); ++day)
      if (auto grid = Grid::Parse(pack.Days[day][kind])) words_[day][kind] = WordsOf(*grid);
}

void Packer::Make(int day, Kind kind) {
  // The seed depends only on day and kind, so the same pack, bank and recipe give the same grid
  // again.
  Random random(fmt::format("pack/{}/{}", day, int(kind)));
  auto penalties = PenaltiesOn(day);
  auto fill = [&] { return Fill(recipe_.PatternsOf(kind), index_, penalties, random); };

  auto grid = fill();
  // Each refill draws on from the same random sequence. After 20 the last grid is kept, even if it
  // is still a near copy.
  for (int refills = 0; refills < MostRefills && IsNearCopy(WordsOf(grid), kind); ++refills) grid = fill();
  pack_.Days[day][int(kind)] = grid.ToString();
  words_[day][int(kind)] = WordsOf(grid);
}

Packer::Words Packer::WordsOf(const Grid& grid) const {
  Words words;
  for (const auto& entry : grid.Entries()) {
    const auto* word = index_.Bank.Find(grid.WordAt(entry));
    // A grid with an unknown word counts as having no words, so it bars nothing.
    if (!word) return {};
    words.push_back(int(word - index_.Bank.Words.data()));
  }
  std::ranges::sort(words);
  return words;
}

std::vector<int> Packer::PenaltiesOn(int day) const {
  std::vector<int> penalties(index_.Bank.Words.size());
  int days = int(words_.size());
  for (int other = 0; other < days; ++other) {
    // The pack repeats, so its ends are neighbours: of 100 days, 2 and 98 are 4 apart.
    int distance = std::min(std::abs(other - day), days - std::abs(other - day));
    if (distance > DaysRemembered) continue;
    // Uses of all kinds add up: three beyond the rest days make 36.
    for (const auto& grid : words_[other])
      for (int word : grid) penalties[word] += distance <= recipe_.RestDays ? Barred : PenaltyPerUse;
  }
  return penalties;
}

// Whether another grid of the kind has more than half of the words.
bool Packer::IsNearCopy(const Words& words, Kind kind) const {
  std::vector<char> isUsed(index_.Bank.Words.size());
  for (int word : words) isUsed[word] = 1;
  return std::ranges::any_of(words_, [&](const auto& day) {
    // Of 10 words, 6 shared ones make a copy and 5 don't.
    return 2 * std::ranges::count_if(day[int(kind)], [&](int word) { return isUsed[word]; }) > std::ssize(words);
  });
}

}
