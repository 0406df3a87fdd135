/*
 * Builds the crosswords that are sent to the game and supplies the rules for both sizes of puzzle.
 * `Make` takes a finished grid from the pack and joins each entry with its word in the clue bank
 * and the clue number chosen for that day. The grid and the clue numbers must be fetched for the
 * same number and kind, because they are matched only by the order of the entries. The two games
 * share all functions and differ in type, mission, endpoints and statistics record.
 */
#include "server/games/crossword/Crossword.h"

#include "platform/text/Utf.h"
#include "server/content/ClueBank.h"
#include "server/content/Content.h"
#include "server/games/crossword/ClueTurns.h"
#include "server/games/crossword/Pack.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Crossword.h"

namespace Server::Crossword {

namespace {

// The slot's game gives the size and its mode the series, which together name one column of the
// pack.
Kind KindOf(Slot slot) {
  bool isMini = slot.Game == Wire::PuzzleType::MiniCrossword;
  switch (slot.Mode) {
    case Mode::Regular: return isMini ? Kind::Mini : Kind::Regular;
    case Mode::Hard: return isMini ? Kind::HardMini : Kind::Hard;
    case Mode::Unlimited: return isMini ? Kind::UnlimitedMini : Kind::Unlimited;
  }
  throw std::invalid_argument("There is no such mode");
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
  auto kind = KindOf(order.Slot);
  auto grid = order.Content.Load<Pack>(order.Language).On(order.Slot.Number, kind);
  const auto& clues = order.Content.Load<ClueTurns>(order.Language).On(order.Slot.Number, kind);
  auto model = Describe(grid, kind);

  for (const auto& entry : grid.Entries()) {
    auto answer = ToUtf8(grid.WordAt(entry));
    const auto* word = bank.Find(grid.WordAt(entry));
    // The bank may have changed since the pack was written, so a word can be missing here.
    if (!word) throw std::runtime_error(fmt::format("{} has no clue: the pack must be mended", answer));

    auto direction = entry.IsAcross() ? Wire::DirectionModel::Horizontal : Wire::DirectionModel::Vertical;
    // The number of entries added so far is the index of the next clue. The identifier depends on
    // pattern and answer, and `IsWon` looks for it in the play. In a grid of size 5, cell 7 is at
    // X 2, Y 1.
    model.Cifras.push_back({
        .Id = Guid::FromName(model.Grid, answer),
        .Dica = word->Clues[clues[model.Cifras.size()]],
        .Resposta = answer,
        .RespostaNormalizada = answer,
        .Position = {.X = entry.FirstCell % grid.Size, .Y = entry.FirstCell / grid.Size, .Direction = direction},
    });
  }
  return model;
}

// Each entry must be among those the player solved; their order doesn't matter.
bool IsWon(const Wire::CrosswordModel& puzzle, const Wire::PlayerCrosswordPlay& play) {
  return std::ranges::all_of(puzzle.Cifras,
                             [&](const auto& entry) { return std::ranges::count(play.Cifras, entry.Id) > 0; });
}

// If the puzzle was given up, only the right words count.
void Count(Wire::CrosswordStatisticsModel& statistics, const Wire::PlayerCrosswordPlay& play) {
  // The words are counted in either case, but the tiles only if the player didn't give up.
  AddTo(statistics.Words, int(play.Cifras.size()));
  if (!play.GaveUp) AddTo(statistics.Tiles, play.Tiles);
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.Crossword = {.ShowTileNumbers = true, .PowerUpLetterBomb = {.Enabled = true, .DefaultSize = 5, .MiniSize = 3}};
}

// `record` points to the member of the player's statistics that this game updates, so both sizes
// can use the same rules without mixing their numbers.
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
