#include "server/games/connected/Plan.h"

#include "server/content/ContentFile.h"

namespace Server::Connected {

namespace {

using enum Level;

constexpr int LeastDays = 366;
constexpr int MostDecoysOfAGroup = 2, FewestDecoys = 3;
constexpr int TriesToProve = 100, TriesToMake = 5000;  // what passes the first is sure to pass the second

// Four words of each group, with false trails among them.
std::optional<Board> MakeHard(Plan::Foursome groups, int tries, Random& random) {
  for (int tried = 0; tried < tries; ++tried) {
    random.Shuffle(groups);
    std::optional board = Board();
    for (const auto* group : groups)
      if (board) board = board->With(*group, MostDecoysOfAGroup, random);
    if (board && board->CountDecoys() >= FewestDecoys) return board;
  }
  return {};
}

Plan::Foursome ReadFoursome(const ContentFile& file, const ContentFile::Line& line, const std::vector<Group>& groups) {
  Plan::Foursome foursome;
  if (line.Fields.size() != foursome.size()) file.Fail(line, "a hard board has four themes");
  for (std::size_t index = 0; index < foursome.size(); ++index) {
    auto group = std::ranges::find(groups, line.Fields[index], &Group::Theme);
    if (group == groups.end()) file.Fail(line, fmt::format("no group has the theme \"{}\"", line.Fields[index]));
    foursome[index] = &*group;
  }
  return foursome;
}

// Groups that have come to share too many words make no board any more, and are passed over.
std::vector<Plan::Foursome> ReadFoursomes(const std::filesystem::path& path, const std::vector<Group>& groups) {
  ContentFile file(path);
  Random random("foursomes");
  std::vector<Plan::Foursome> foursomes;
  for (const auto& line : file.Lines) {
    auto foursome = ReadFoursome(file, line, groups);
    if (MakeHard(foursome, TriesToProve, random)) foursomes.push_back(foursome);
  }
  if (foursomes.empty()) throw ContentError(fmt::format("{}: the groups make no hard board", path.string()));
  return foursomes;
}

// Whole rounds of the hard boards, so that the plan can begin again after its last day.
int DaysFor(std::size_t foursomes) {
  int round = int(foursomes);
  return (LeastDays + round - 1) / round * round;
}

// Adds the first of the groups that goes with the board and brings no decoy.
Board WithFirst(const Board& board, const std::vector<const Group*>& groups, Random& random) {
  for (const auto* group : groups)
    if (auto larger = board.With(*group, 0, random); larger && larger->CountDecoys() == 0) return *larger;
  throw ContentError(fmt::format("{}: the groups are too few or too much alike", Groups::File));
}

}

Plan::Plan(const std::filesystem::path& languageFolder)
    : Groups(languageFolder),
      Foursomes(ReadFoursomes(languageFolder / HardFile, Groups.All)),
      turns_(DaysFor(Foursomes.size())) {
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
    return MakeHard(Foursomes[order.Slot.Number % Foursomes.size()], TriesToMake, order.Random).value();
  if (order.Slot.Mode == Mode::Unlimited) return MakeUnlimited(order);
  return regular_[order.Slot.Number % regular_.size()];
}

// Of the groups that rest for nearly half a round of the hard boards, the one that was used longest ago.
Board Plan::MakeRegular(int day, Random& random) const {
  int enough = int(Foursomes.size()) / 2 - 1;
  auto merit = [&](const Group* group) {
    return std::pair(std::min(turns_.RestAround(group, day), enough), turns_.RestBefore(group, day));
  };
  Board board;
  for (auto level : {Wordplay, Sideways, Meaning, Plain}) {
    auto groups = Groups.Between(level, level);
    random.Shuffle(groups);
    std::ranges::stable_sort(groups, std::greater(), merit);
    board = WithFirst(board, groups, random);
  }
  return board;
}

// Goes round the third of each level that is furthest from its daily turns.
Board Plan::MakeUnlimited(Order& order) const {
  Board board;
  for (auto level : {Wordplay, Sideways, Meaning, Plain}) {
    auto groups = Groups.Between(level, level);
    std::ranges::stable_sort(groups, std::greater(),
                             [&](const Group* group) { return turns_.RestAround(group, order.Today); });
    int third = std::max(int(groups.size()) / 3, 1);
    std::sort(groups.begin(), groups.begin() + third);
    std::swap(groups.front(), groups[order.Slot.Number % third]);
    board = WithFirst(board, groups, order.Random);
  }
  return board;
}

}
