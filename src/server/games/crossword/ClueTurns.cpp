/*
 * Decides in advance which clue each word gets on each day, by playing through the whole pack in
 * order and noting when each clue was last used. The days must run upwards, since each choice
 * depends on the ones before.
 */
#include "server/games/crossword/ClueTurns.h"

#include "server/content/ClueBank.h"

namespace Server::Crossword {

namespace {

constexpr int RestDays = 31;
// Lets an unused clue count as rested on day 0: 0 - (-31) is 31.
constexpr int Never = -RestDays;

using LastDays = std::vector<int>;

// If no clue has rested long enough, the one unused for longest is taken.
int PickClue(const LastDays& lastDays, int day, bool isHard) {
  int count = int(lastDays.size());
  for (int turn = 0; turn < count; ++turn) {
    int clue = isHard ? count - 1 - turn : turn;
    if (day - lastDays[clue] >= RestDays) return clue;
  }
  return int(std::ranges::min_element(lastDays) - lastDays.begin());
}

}

ClueTurns::ClueTurns(const std::filesystem::path& languageFolder) {
  ClueBank bank(languageFolder);
  Pack pack(languageFolder);
  std::vector<LastDays> daily;
  for (const auto& word : bank.Words) daily.emplace_back(word.Clues.size(), Never);
  auto unlimited = daily;

  days_.resize(pack.Days.size());
  for (int day = 0; day < std::ssize(days_); ++day)
    for (int kind = 0; kind < KindCount; ++kind) {
      bool isHard = Kind(kind) == Kind::Hard || Kind(kind) == Kind::HardMini;
      auto grid = pack.On(day, Kind(kind));
      for (const auto& entry : grid.Entries()) {
        const auto* word = bank.Find(grid.WordAt(entry));
        if (!word) throw std::runtime_error("A word has no clue: the pack must be mended");
        // Daily and unlimited puzzles keep separate histories, so neither uses up the other's
        // clues.
        auto& lastDays = (IsDaily(Kind(kind)) ? daily : unlimited)[word - bank.Words.data()];
        int clue = PickClue(lastDays, day, isHard);
        lastDays[clue] = day;
        days_[day][kind].push_back(std::uint8_t(clue));
      }
    }
}

}
