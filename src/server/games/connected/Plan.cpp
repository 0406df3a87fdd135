#include "server/games/connected/Plan.h"

#include "server/content/ContentFile.h"
#include "server/puzzles/Cycle.h"

namespace Server::Connected {

namespace {

using enum Level;

constexpr int LeastDays = 366;
constexpr Level Levels[] = {Wordplay, Sideways, Meaning, Plain};
constexpr int TriesPerRest = 3;
constexpr int UnlimitedRound = 22;  // a group returns after this many puzzles, which is a week at three a day
constexpr int TriesForHard = 5000;  // much more than any board needs

// Each hard board is used equally often in this time, so that the plan can begin again after its last day.
int DaysFor(std::size_t foursomes) {
  int round = int(foursomes);
  return (LeastDays + round - 1) / round * round;
}

}

Plan::Plan(const std::filesystem::path& languageFolder)
    : Groups(languageFolder), Foursomes(HardBoards(languageFolder, Groups).All), turns_(DaysFor(Foursomes.size())) {
  int days = DaysFor(Foursomes.size());
  for (int day = 0; day < days; ++day)
    for (const auto* group : Foursomes[day % Foursomes.size()]) turns_.Add(group, day);

  Random random("connected");
  for (int day = 0; day < days; ++day) {
    regular_.push_back(MakeRegular(day, random));
    for (const auto& row : regular_.back().Rows) turns_.Add(row.Group, day);
  }
}

Board Plan::For(Order& order) const {
  if (order.Slot.Mode == Mode::Hard)
    return MakeHard(Foursomes[order.Slot.Number % Foursomes.size()], TriesForHard, order.Random).value();
  if (order.Slot.Mode == Mode::Unlimited) return MakeUnlimited(order);
  return regular_[order.Slot.Number % regular_.size()];
}

// Returns the longest rest, before and after this day, for which every level still has a group. It is less than half a
// round of hard boards.
int Plan::LongestRest(int day) const {
  int longest = int(Foursomes.size()) / 2 - 1;
  for (auto level : Levels) {
    int ofLevel = 0;
    for (const auto* group : Groups.Between(level, level)) ofLevel = std::max(ofLevel, turns_.RestAround(group, day));
    longest = std::min(longest, ofLevel);
  }
  return longest;
}

Board Plan::MakeRegular(int day, Random& random) const {
  for (int rest = LongestRest(day); rest >= 0; --rest)
    for (int tried = 0; tried < TriesPerRest; ++tried)
      if (auto board = Complete({}, {.Day = day, .Days = rest}, random)) return *board;
  throw ContentError(fmt::format("{}: the groups are too few or too much alike", Groups::File));
}

// Adds a rested group for each missing level: the one that was used longest ago, if it brings no decoy.
std::optional<Board> Plan::Complete(const Board& board, Rest rest, Random& random) const {
  if (board.Rows.size() == std::size(Levels)) return board;

  auto level = Levels[board.Rows.size()];
  auto groups = Groups.Between(level, level);
  std::erase_if(groups, [&](const Group* group) { return turns_.RestAround(group, rest.Day) < rest.Days; });
  random.Shuffle(groups);
  std::ranges::stable_sort(groups, std::greater(),
                           [&](const Group* group) { return turns_.RestBefore(group, rest.Day); });
  for (const auto* group : groups) {
    auto larger = board.With(*group, 0, random);
    if (!larger || larger->CountDecoys() > 0) continue;
    if (auto whole = Complete(*larger, rest, random)) return whole;
  }
  return {};
}

// Adds a group of each level. It takes the first one in turn that fits the board and brings no decoy.
Board Plan::MakeUnlimited(Order& order) const {
  Board board;
  for (auto level : Levels) {
    auto groups = Groups.Between(level, level);
    auto restOf = [&](int index) { return turns_.RestAround(groups[index], order.Today); };
    auto turns = UnlimitedTurns(order.Slot.Number, UnlimitedRound, int(groups.size()), restOf);
    auto isTaken = [&](int index) {
      auto larger = board.With(*groups[index], 0, order.Random);
      if (!larger || larger->CountDecoys() > 0) return false;
      board = std::move(*larger);
      return true;
    };
    if (std::ranges::none_of(turns, isTaken))
      throw ContentError(fmt::format("{}: the groups are too few or too much alike", Groups::File));
  }
  return board;
}

}
