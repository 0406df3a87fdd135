/*
 * Makes a puzzle from a word ladder, and judges and counts the plays. Make goes through the start
 * words until Ladders finds a way that suits the mode and the slot. A play wins if its last word
 * is the goal, whichever way it took there.
 */
#include "server/games/tangle/Tangle.h"

#include "server/content/Content.h"
#include "server/content/ContentFile.h"
#include "server/games/tangle/Ladders.h"
#include "server/puzzles/Cycle.h"
#include "wire/puzzle/Tangle.h"

namespace Server::Tangle {

namespace {

// All four letters change, so a puzzle needs at least four steps. Each further step is a detour.
constexpr std::array RegularSteps{4, 4, 5}, HardSteps{5, 5, 6};

// The way must not be empty, as its last word becomes the goal. The start isn't part of it, so a
// ladder of four steps lists four words.
Wire::TangleModel Describe(const Ladders& ladders, int start, const std::vector<WordGraph::Step>& way) {
  Wire::TangleModel model{.PalavraInicial = ladders.Words[start].ToString()};
  for (auto [word, place] : way) model.CaminhoOtimo.push_back({ladders.Words[word].ToString(), place});
  model.PalavraFinal = model.CaminhoOtimo.back().Palavra;
  return model;
}

// If a start has no ladder of the chosen length, another length is tried, and then one with a single familiar way.
Wire::TangleModel Make(Order& order) {
  const auto& ladders = order.Content.Load<Ladders>(order.Language);
  // A copy, so that shuffling leaves the constants alone. The repeated number makes that length
  // come first in two of three shuffles.
  auto lengths = order.Slot.Mode == Mode::Hard ? HardSteps : RegularSteps;
  order.Random.Shuffle(lengths);
  // Two familiar ways are asked of the starts first; a single one is accepted only when that has
  // found nothing.
  for (int ways : {2, 1}) {
    auto puzzle = TryInTurn(order, ladders.Starts, [&](int start) -> std::optional<Wire::TangleModel> {
      for (int steps : lengths)
        if (auto way = ladders.Climb(start, {steps, ways}, order.Slot, order.Random))
          return Describe(ladders, start, *way);
      return {};
    });
    if (puzzle) return *puzzle;
  }
  // Reached only when neither demand gave a ladder.
  throw ContentError(fmt::format("{}/{}: the words make too few ladders", order.Language, Answers::File));
}

bool EndsOn(const std::string& goal, const Wire::PlayerTanglePlayRequest& play) {
  return !play.GaveUp && !play.Tentativas.empty() && play.Tentativas.back().Palavra == goal;
}

bool IsWon(const Wire::TangleModel& puzzle, const Wire::PlayerTanglePlayRequest& play) {
  return EndsOn(puzzle.PalavraFinal, play);
}

void Count(Wire::TangleStatisticsModel& statistics, const Wire::PlayerTanglePlayRequest& play) {
  // Only the play is at hand here, so the goal and the best way are taken from it. Neither list
  // counts the start word: four attempts match a best way of four steps.
  if (EndsOn(play.PalavraFinal, play) && play.Tentativas.size() <= play.CaminhoOtimo.size())
    ++statistics.OptimalSolutions;
  AddTo(statistics.TotalWords, int(play.Tentativas.size()));
  // GamesPlayed must be above zero here. The cast keeps the fraction: 9 words in 2 games give 4.5.
  statistics.WordsAveragePerGame = double(statistics.TotalWords) / statistics.GamesPlayed;
}

}

Game TheGame() {
  return Game(Rules<Wire::TangleModel, Wire::PlayerTanglePlayRequest, Wire::TangleStatisticsModel>{
      .Type = Wire::PuzzleType::Tangle,
      .Endpoints = &Wire::MirelApiEndpoint.Tangle,
      .Record = &Wire::PlayerStatisticsModel::Tangle,
      .Content = Answers::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "tangle",
      .Count = Count,
  });
}

}
