/*
 * Turns a board from the plan into the puzzle that is sent to the player, and judges and counts
 * the finished plays. Groups are numbered from 1 in order of level, and that number ties
 * everything together: each tile carries it, and a play is won once its moves contain all four
 * numbers.
 */
#include "server/games/connected/Connected.h"

#include "platform/text/Culture.h"
#include "server/content/Content.h"
#include "server/games/connected/Plan.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Connected.h"

namespace Server::Connected {

namespace {

using enum Wire::ConnectedTileColor;

constexpr int GroupCount = 4;
// From the plainest group to the trickiest.
constexpr Wire::ConnectedTileColor Colors[GroupCount] = {Yellow, Green, Blue, Purple};

// Steps through the tiles four at a time, so their number must be a multiple of four.
bool HasGroupInOneRow(const std::vector<Wire::ConnectedWordModel>& words) {
  for (auto row = words.begin(); row != words.end(); row += GroupSize)
    if (std::ranges::count(row, row + GroupSize, row->Grupo, &Wire::ConnectedWordModel::Grupo) == GroupSize)
      return true;
  return false;
}

// The words arrive group by group, so they are shuffled at least once, and again until no row
// gives a group away. Place 6 then becomes column 2 of row 1, both counted from 0.
void LayOut(std::vector<Wire::ConnectedWordModel>& words, Random& random) {
  while (HasGroupInOneRow(words)) random.Shuffle(words);
  for (int place = 0; place < std::ssize(words); ++place) {
    words[place].X = place % GroupSize;
    words[place].Y = place / GroupSize;
  }
}

Wire::ConnectedModel Make(Order& order) {
  auto board = order.Content.Load<Plan>(order.Language).For(order);
  // Colors go by place, not by level, because a hard board can have two groups of the same level.
  // Each color is still used once.
  std::ranges::stable_sort(board.Rows, {}, [](const Board::Row& row) { return row.Group->Level; });

  Wire::ConnectedModel model;
  for (int number = 1; auto& [group, words] : board.Rows) {
    std::ranges::sort(words, Culture::Of(order.Language, "").Before());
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

// Counts only wins without giving up, by the number of moves. A win needs four different numbers,
// so the lowest possible entry is 4. The average is taken after the new win has been added.
void Count(Wire::ConnectedStatisticsModel& statistics, const Wire::PlayerConnectedPlay& play) {
  if (play.GaveUp || !FindsAllGroups(play)) return;
  if (!statistics.WinsByMoves) statistics.WinsByMoves.emplace();
  AddTo((*statistics.WinsByMoves)[int(play.Moves.size())], 1);
  statistics.AverageMoves = AverageOf(*statistics.WinsByMoves);
}

// Both modes have the same limits. What makes the hard one harder is its boards.
void Configure(Wire::PuzzleConfigModel& config) {
  config.Connected = {.MaxMoves = 4, .MoreMoves = 2};
  config.ConnectedHard = {.MaxMoves = 4, .MoreMoves = 2};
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
      .Mission = "connected",
      .Count = Count,
      .Configure = Configure,
  });
}

}
