#include "grids/Packer.h"

#include "grids/Filler.h"

namespace Grids {

namespace {

constexpr int RestDays = 7;  // for words with four letters or more
constexpr int Month = 31;

// `ClueRest` is in days. The first rest with which a grid can be made is used.
struct Effort {
  int ClueRest, Attempts;
};
constexpr Effort Efforts[] = {{Month, 400}, {21, 400}, {14, 400}, {RestDays + 1, 20'000}};

constexpr int DaysRemembered = 60;  // a use of the word within this number of days makes it less likely
constexpr int PenaltyPerUse = 12;
constexpr int TriesPerRest = 20;
constexpr int MostSharedInAMonth = 2;  // how many words two grids of the same kind may have in common

}

Packer::Packer(Pack& pack, const std::filesystem::path& languageFolder)
    : pack_(pack),
      bank_(languageFolder),
      recipe_(languageFolder),
      index_(bank_, languageFolder),
      words_(pack.Days.size()) {
  for (int kind = 0; kind < KindCount; ++kind)
    for (std::size_t day = 0; day < pack.Days.size(); ++day)
      if (auto grid = Grid::Parse(pack.Days[day][kind])) words_[day][kind] = WordsOf(*grid);
}

void Packer::Make(int day, Kind kind) {
  Random random(fmt::format("pack/{}/{}", day, int(kind)));
  for (auto [clueRest, attempts] : Efforts) {
    auto penalties = PenaltiesOn(day, kind, clueRest);
    for (int tried = 0; tried < TriesPerRest; ++tried) {
      auto grid = Fill(recipe_.PatternsOf(kind), index_, penalties, attempts, random);
      if (!grid) break;
      auto words = WordsOf(*grid);
      if (IsNearCopy(words, day, kind)) continue;
      pack_.Days[day][int(kind)] = grid->ToString();
      words_[day][int(kind)] = words;
      return;
    }
  }
  throw std::runtime_error(
      fmt::format("The words are too few for the {} crossword of day {}", KindNames[int(kind)], day));
}

Packer::Words Packer::WordsOf(const Grid& grid) const {
  Words words;
  std::set<std::string_view> stems;
  for (const auto& entry : grid.Entries()) {
    const auto* word = bank_.Find(grid.WordAt(entry));
    if (!word) return {};
    int id = int(word - bank_.Words.data());
    if (!stems.insert(index_.Stems[id]).second) return {};
    words.push_back(id);
  }
  std::ranges::sort(words);
  return words;
}

// Within `clueRest` days a word is used at most as often as it has clues.
std::vector<int> Packer::PenaltiesOn(int day, Kind kind, int clueRest) const {
  std::vector<int> penalties(bank_.Words.size()), usesOfClues(bank_.Words.size());
  for (int other = 0; other < std::ssize(words_); ++other) {
    int distance = DaysBetween(day, other);
    if (distance > DaysRemembered) continue;
    for (int otherKind = 0; otherKind < KindCount; ++otherKind) {
      if (IsDaily(Kind(otherKind)) != IsDaily(kind)) continue;
      for (int word : words_[other][otherKind]) {
        bool isShort = bank_.Words[word].Word.size() == ClueBank::Shortest;
        penalties[word] += distance <= (isShort ? recipe_.RestDays : RestDays) ? Barred : PenaltyPerUse;
        if (!isShort && distance < clueRest) ++usesOfClues[word];
      }
    }
  }
  for (std::size_t word = 0; word < penalties.size(); ++word)
    if (usesOfClues[word] >= std::ssize(bank_.Words[word].Clues)) penalties[word] += Barred;
  return penalties;
}

// After the last day the first one follows again.
int Packer::DaysBetween(int day, int other) const {
  int days = std::abs(day - other);
  return std::min(days, int(words_.size()) - days);
}

bool Packer::IsNearCopy(const Words& words, int day, Kind kind) const {
  std::vector<char> isUsed(bank_.Words.size());
  for (int word : words) isUsed[word] = 1;
  for (int other = 0; other < std::ssize(words_); ++other) {
    auto shared = std::ranges::count_if(words_[other][int(kind)], [&](int word) { return isUsed[word]; });
    bool isOfMonth = DaysBetween(day, other) <= Month;
    if (shared > (isOfMonth ? MostSharedInAMonth : std::ssize(words) / 2)) return true;
  }
  return false;
}

}
