#include "server/games/crossword/Crossword.h"

#include "platform/text/Utf.h"
#include "server/content/Content.h"
#include "server/games/crossword/ClueTurns.h"
#include "server/games/crossword/Filler.h"
#include "server/games/crossword/Pack.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Crossword.h"

namespace Server::Crossword {

namespace {

Kind KindOf(Slot slot) {
  if (slot.Game == Wire::PuzzleType::MiniCrossword) return slot.Mode == Mode::Hard ? Kind::HardMini : Kind::Mini;
  return slot.Mode == Mode::Hard ? Kind::Hard : Kind::Regular;
}

Grid GridFor(Order& order, const ClueBank& bank) {
  auto kind = KindOf(order.Slot);
  if (order.Slot.IsDaily()) return order.Content.Load<Pack>(order.Language).On(order.Slot.Number, kind);
  return Fill(order.Content.Load<Recipe>(order.Language).PatternsOf(kind), WordIndex(bank), {}, order.Random);
}

// A daily puzzle's clues have their turns. An unlimited one takes the plainer of two. `entry` is the word's place among
// the grid's entries.
const std::string& PickClue(const CluedWord& word, std::size_t entry, Order& order) {
  if (order.Slot.IsDaily()) {
    const auto& turns = order.Content.Load<ClueTurns>(order.Language);
    return word.Clues[turns.On(order.Slot.Number, KindOf(order.Slot))[entry]];
  }
  int count = int(word.Clues.size());
  int first = order.Random.Below(count);
  int second = order.Random.Below(count);
  return word.Clues[std::min(first, second)];
}

Wire::CrosswordSize SizeOf(const Grid& grid) {
  using enum Wire::CrosswordSize;
  if (grid.Size <= 5) return Mini;
  return grid.Size <= 9 ? Medium : Large;
}

Wire::CrosswordModel Describe(const Grid& grid, Kind kind) {
  bool isHard = kind == Kind::HardMini || kind == Kind::Hard;
  return {
      .Grid = Guid::FromName(Guid::One, grid.Pattern().ToString()),
      .Dimensao = {.Width = grid.Size, .Height = grid.Size, .Tamanho = SizeOf(grid)},
      .Difficulty = isHard ? Wire::CrosswordDifficulty::Hard : Wire::CrosswordDifficulty::Easy,
  };
}

Wire::CrosswordModel Make(Order& order) {
  const auto& bank = order.Content.Load<ClueBank>(order.Language);
  auto grid = GridFor(order, bank);
  auto model = Describe(grid, KindOf(order.Slot));

  for (const auto& entry : grid.Entries()) {
    auto answer = ToUtf8(grid.WordAt(entry));
    const auto* word = bank.Find(grid.WordAt(entry));
    if (!word) throw std::runtime_error(fmt::format("{} has no clue: the pack must be mended", answer));

    auto direction = entry.IsAcross() ? Wire::DirectionModel::Horizontal : Wire::DirectionModel::Vertical;
    model.Cifras.push_back({
        .Id = Guid::FromName(model.Grid, answer),
        .Dica = PickClue(*word, model.Cifras.size(), order),
        .Resposta = answer,
        .RespostaNormalizada = answer,
        .Position = {.X = entry.FirstCell % grid.Size, .Y = entry.FirstCell / grid.Size, .Direction = direction},
    });
  }
  return model;
}

bool IsWon(const Wire::CrosswordModel& puzzle, const Wire::PlayerCrosswordPlay& play) {
  return std::ranges::all_of(puzzle.Cifras,
                             [&](const auto& entry) { return std::ranges::count(play.Cifras, entry.Id) > 0; });
}

// Of a puzzle that was given up only the right words count.
void Count(Wire::CrosswordStatisticsModel& statistics, const Wire::PlayerCrosswordPlay& play) {
  AddTo(statistics.Words, int(play.Cifras.size()));
  if (!play.GaveUp) AddTo(statistics.Tiles, play.Tiles);
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.Crossword = {.ShowTileNumbers = true, .PowerUpLetterBomb = {.Enabled = true, .DefaultSize = 5, .MiniSize = 3}};
}

Game GameOf(Wire::PuzzleType type, std::string_view mission, const Wire::PuzzleEndpoints& endpoints,
            Wire::CrosswordStatisticsModel Wire::PlayerStatisticsModel::* record) {
  return Game(Rules<Wire::CrosswordModel, Wire::PlayerCrosswordPlay, Wire::CrosswordStatisticsModel>{
      .Type = type,
      .Endpoints = &endpoints,
      .Record = record,
      .Content = Pack::FileName,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = mission,
      .Count = Count,
      .Configure = Configure,
  });
}

}

Game Traditional() {
  return GameOf(Wire::PuzzleType::RegularCrossword, "crossword", Wire::MirelApiEndpoint.CrosswordTradicional,
                &Wire::PlayerStatisticsModel::CrosswordTradicional);
}

Game Mini() {
  return GameOf(Wire::PuzzleType::MiniCrossword, "mini", Wire::MirelApiEndpoint.CrosswordMini,
                &Wire::PlayerStatisticsModel::CrosswordMini);
}

}
