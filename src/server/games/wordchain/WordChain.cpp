/*
 * Turns the chain for an order into the puzzle that is sent, decides when a play has won it, and
 * sets how many mistakes are allowed. `TheGame` bundles these functions into the rules through
 * which they are called.
 */
#include "server/games/wordchain/WordChain.h"

#include "server/content/Content.h"
#include "server/games/wordchain/Chains.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/WordChain.h"

namespace Server::WordChain {

namespace {

Wire::WordChainModel Make(Order& order) {
  const auto& chains = order.Content.Load<Chains>(order.Language);
  const auto& links = chains.Links;
  auto chain = chains.For(order);

  Wire::WordChainModel model;
  for (const auto& word : chain) model.Steps.push_back({.Resposta = links.Shown(word), .RespostaNormalizada = word});
  // Starts at the second word, as each expression joins a word to the one before it: six words
  // give five expressions.
  for (int link = 1; link < std::ssize(chain); ++link) {
    auto [firstPart, secondPart] = links.ExpressionOf(chain[link - 1], chain[link]);
    model.Expressions.push_back({firstPart, secondPart});
  }
  return model;
}

// The sizes are compared because `all_of` is also true for a play without any answers, or with
// only the first few.
bool IsWon(const Wire::WordChainModel& puzzle, const Wire::PlayerWordChainPlay& play) {
  return play.Respostas.size() == puzzle.Steps.size() &&
         std::ranges::all_of(play.Respostas, &Wire::PlayerWordChainPlayResposta::Revealed);
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.WordChain = {.MaxMistakes = 4, .MoreMistakes = 2, .LettersToShowByMistake = 1};
  config.WordChainHard = {.MaxMistakes = 6, .MoreMistakes = 2, .LettersToShowByMistake = 1};
}

}

Game TheGame() {
  return Game(Rules<Wire::WordChainModel, Wire::PlayerWordChainPlay, Wire::WordChainStatisticsModel>{
      .Type = Wire::PuzzleType::WordChain,
      .Endpoints = &Wire::MirelApiEndpoint.WordChain,
      .Record = &Wire::PlayerStatisticsModel::WordChain,
      .Content = Links::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "wordchain",
      .Configure = Configure,
  });
}

}
