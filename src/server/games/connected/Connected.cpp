#include "server/games/connected/Connected.h"

#include "server/content/Content.h"
#include "server/games/connected/Board.h"
#include "server/puzzles/Cycle.h"
#include "wire/puzzle/Connected.h"

namespace Server::Connected {

namespace {

using enum Wire::ConnectedTileColor;

constexpr int GroupCount = 4;
constexpr int MostDecoysOfAGroup = 2;
constexpr Wire::ConnectedTileColor Colors[GroupCount] = {Yellow, Green, Blue, Purple};  // the plainest group first

// One group of each level, and no decoys.
Board MakeRegular(const Groups& groups, Order& order) {
  Board board;
  for (auto level : {Level::Plain, Level::Meaning, Level::Sideways, Level::Wordplay})
    board = MakeInTurn(order.Slot, groups.Between(level, level), [&](const Group* group) {
      auto larger = board.With(*group, 0, order.Random);
      return larger && larger->CountDecoys() == 0 ? larger : std::nullopt;
    });
  return board;
}

bool Overlaps(const Group& group, const Board::Row& row) {
  return std::ranges::any_of(group.Words, [&](const auto& word) { return row.Group->Fits(word); }) ||
         std::ranges::any_of(row.Words, [&](const auto& word) { return group.Fits(word); });
}

std::optional<Board> WithMoreDecoys(const Board& board, std::vector<const Group*> candidates, Random& random) {
  random.Shuffle(candidates);
  for (const auto* group : candidates) {
    if (std::ranges::none_of(board.Rows, [&](const auto& row) { return Overlaps(*group, row); })) continue;
    auto larger = board.With(*group, MostDecoysOfAGroup, random);
    int added = larger ? larger->CountDecoys() - board.CountDecoys() : 0;
    if (added > 0 && added <= MostDecoysOfAGroup) return larger;
  }
  return {};
}

// No plain group, and each group after the first brings a decoy.
Board MakeHard(const Groups& groups, Order& order) {
  auto candidates = groups.Between(Level::Meaning, Level::Wordplay);
  return MakeInTurn(order.Slot, groups.Between(Level::Sideways, Level::Wordplay), [&](const Group* first) {
    auto board = Board().With(*first, 0, order.Random);
    while (board && board->Rows.size() < GroupCount) board = WithMoreDecoys(*board, candidates, order.Random);
    return board;
  });
}

bool HasGroupInOneRow(const std::vector<Wire::ConnectedWordModel>& words) {
  for (auto row = words.begin(); row != words.end(); row += GroupSize)
    if (std::ranges::count(row, row + GroupSize, row->Grupo, &Wire::ConnectedWordModel::Grupo) == GroupSize)
      return true;
  return false;
}

void LayOut(std::vector<Wire::ConnectedWordModel>& words, Random& random) {
  while (HasGroupInOneRow(words)) random.Shuffle(words);
  for (int place = 0; place < std::ssize(words); ++place) {
    words[place].X = place % GroupSize;
    words[place].Y = place / GroupSize;
  }
}

Wire::ConnectedModel Make(Order& order) {
  const auto& groups = order.Content.Load<Groups>(order.Language);
  auto board = order.Slot.Mode == Mode::Hard ? MakeHard(groups, order) : MakeRegular(groups, order);
  std::ranges::stable_sort(board.Rows, {}, [](const Board::Row& row) { return row.Group->Level; });

  Wire::ConnectedModel model;
  for (int number = 1; auto& [group, words] : board.Rows) {
    std::ranges::sort(words);
    model.Grupos.push_back({.Numero = number, .Cor = Colors[number - 1], .Tema = group->Theme, .Palavras = words});
    for (const auto& word : words) model.Palavras.push_back({.Palavra = word, .Grupo = number});
    ++number;
  }
  LayOut(model.Palavras, order.Random);
  return model;
}

bool FindsAllGroups(const Wire::PlayerConnectedPlay& play) {
  return std::ranges::all_of(std::views::iota(1, GroupCount + 1),
                             [&](int number) { return std::ranges::count(play.Moves, number) > 0; });
}

bool IsWon(const Wire::ConnectedModel&, const Wire::PlayerConnectedPlay& play) { return FindsAllGroups(play); }

void Count(Wire::ConnectedStatisticsModel& statistics, const Wire::PlayerConnectedPlay& play) {
  if (play.GaveUp || !FindsAllGroups(play)) return;
  if (!statistics.WinsByMoves) statistics.WinsByMoves.emplace();
  AddTo((*statistics.WinsByMoves)[int(play.Moves.size())], 1);
  statistics.AverageMoves = AverageOf(*statistics.WinsByMoves);
}

}

Game TheGame() {
  return Game(Rules<Wire::ConnectedModel, Wire::PlayerConnectedPlay, Wire::ConnectedStatisticsModel>{
      .Type = Wire::PuzzleType::Connected,
      .Endpoints = &Wire::MirelApiEndpoint.Connected,
      .Record = &Wire::PlayerStatisticsModel::Connected,
      .Content = Groups::File,
      .Make = Make,
      .IsWon = IsWon,
      .Count = Count,
  });
}

}
