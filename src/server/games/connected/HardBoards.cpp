/*
 * Finds out which foursomes of groups can make a hard board, and makes those boards. The
 * constructor keeps the foursomes of the file that still work, and Extend searches the unused
 * groups for another. Both rely on MakeHard, which tries random orders and words until a board has
 * enough decoys.
 */
#include "server/games/connected/HardBoards.h"

#include "server/content/ContentFile.h"

namespace Server::Connected {

namespace {

// The first limit holds for each group as it is added, the second for the whole board.
constexpr int MostDecoysOfAGroup = 2, FewestDecoys = 3;
constexpr int TriesToProve = 100;
constexpr int TriesToExtend = 20'000;

Foursome ReadFoursome(const ContentFile& file, const ContentFile::Line& line, const Groups& groups) {
  Foursome foursome;
  if (line.Fields.size() != foursome.size()) file.Fail(line, "a hard board has four themes");
  for (std::size_t index = 0; index < foursome.size(); ++index) {
    auto group = std::ranges::find(groups.All, line.Fields[index], &Group::Theme);
    if (group == groups.All.end()) file.Fail(line, fmt::format("no group has the theme \"{}\"", line.Fields[index]));
    foursome[index] = &*group;
  }
  return foursome;
}

}

std::optional<Board> MakeHard(Foursome groups, int tries, Random& random) {
  for (int tried = 0; tried < tries; ++tried) {
    // The order matters, because a group's decoys are chosen against the rows before it. The first
    // group finds an empty board and can choose none.
    random.Shuffle(groups);
    std::optional board = Board();
    for (const auto* group : groups)
      if (board) board = board->With(*group, MostDecoysOfAGroup, random);
    if (board && board->CountDecoys() >= FewestDecoys) return board;
  }
  return {};
}

HardBoards::HardBoards(const std::filesystem::path& languageFolder, const Groups& groups) {
  ContentFile file(languageFolder / File);
  Random random("hard boards");
  for (const auto& line : file.Lines) {
    auto foursome = ReadFoursome(file, line, groups);
    // The board itself is dropped. It only proves that the foursome works.
    if (MakeHard(foursome, TriesToProve, random)) All.push_back(foursome);
  }
  // Plan divides by the number of foursomes, so the list must not be empty.
  if (All.empty()) throw ContentError(fmt::format("{}: the groups make no board", File));
}

bool HardBoards::Extend(const Groups& groups, Random& random) {
  auto free = groups.Between(Level::Meaning, Level::Wordplay);
  // Groups of a foursome that the constructor left out are free again.
  std::erase_if(free, [&](const Group* group) {
    return std::ranges::any_of(All, [&](const auto& foursome) { return std::ranges::count(foursome, group) > 0; });
  });
  for (int tried = 0; tried < TriesToExtend && free.size() >= 4; ++tried) {
    random.Shuffle(free);
    Foursome foursome{free[0], free[1], free[2], free[3]};
    // The single try is quick and passes only foursomes that make a board readily. The second call
    // uses the constructor's limit.
    if (!MakeHard(foursome, /*tries=*/1, random) || !MakeHard(foursome, TriesToProve, random)) continue;
    All.push_back(foursome);
    return true;
  }
  return false;
}

}
