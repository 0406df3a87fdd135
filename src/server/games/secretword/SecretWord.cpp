/*
 * Builds the secret word puzzle from the language's plan, decides whether a play has won, and
 * counts the wins. TheGame hands these functions to the server as one set of rules. Guesses and
 * the secret are compared by their typed keys, while the shown names serve for display and
 * sorting.
 */
#include "server/games/secretword/SecretWord.h"

#include "platform/text/Culture.h"
#include "server/content/Content.h"
#include "server/games/secretword/Plan.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/SecretWord.h"

namespace Server::SecretWord {

namespace {

// The members are in alphabetical order, so that the player knows where to search.
Wire::SecretWordModel Make(Order& order) {
  // The category is a pointer into the loaded plan, and the secret is the key of one of its
  // members.
  auto [category, secret] = order.Content.Load<Plan>(order.Language).For(order);

  Wire::SecretWordModel model{
      .Tema = category->Title,
      .PalavraSecreta = {.R = category->Members.at(secret), .Rn = secret},
      .PalavrasAlternativas = {category->Spellings.begin(), category->Spellings.end()},
  };
  for (const auto& [key, shown] : category->Members) model.Palavras.push_back({.R = shown, .Rn = key});
  // The map gave the members in the order of their keys. The player sees the shown names, so these
  // are sorted again by the rules of the language.
  std::ranges::sort(model.Palavras, Culture::Of(order.Language, "").Before(), [](const auto& word) { return word.R; });
  return model;
}

bool IsWon(const Wire::SecretWordModel& puzzle, const Wire::PlayerSecretWordPlay& play) {
  // Only the last attempt decides, and a play without attempts isn't won.
  return !play.Attempts.empty() && play.Attempts.back().Word == puzzle.PalavraSecreta.Rn;
}

// The chart and the average have only the games that were won.
void Count(Wire::SecretWordStatisticsModel& statistics, const Wire::PlayerSecretWordPlay& play) {
  // The puzzle isn't at hand here, so a distance of 0 in the last attempt stands for a win.
  if (play.GaveUp || play.Attempts.empty() || play.Attempts.back().Distance != 0) return;
  auto& wins = statistics.WinsByAttempts.value();
  // A win at the third attempt adds one to entry 3. The average is then worked out anew from the
  // whole chart.
  ++wins[int(play.Attempts.size())];
  statistics.AverageAttempts = AverageOf(wins);
}

void Configure(Wire::PuzzleConfigModel& config) {
  // Both modes share the similarity limit; the hard one has fewer moves and doesn't show the
  // possible letters.
  config.SecretWord = {.MaxMoves = 10, .MoreMoves = 5, .MinSimilarityPercentage = 0.82, .ShowPossibleLetters = true};
  config.SecretWordHard = {
      .MaxMoves = 8, .MoreMoves = 4, .MinSimilarityPercentage = 0.82, .ShowPossibleLetters = false};
}

}

Game TheGame() {
  return Game(Rules<Wire::SecretWordModel, Wire::PlayerSecretWordPlay, Wire::SecretWordStatisticsModel>{
      .Type = Wire::PuzzleType::SecretWord,
      .Endpoints = &Wire::MirelApiEndpoint.SecretWord,
      .Record = &Wire::PlayerStatisticsModel::SecretWord,
      .Content = Categories::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "secretword",
      .Count = Count,
      .Configure = Configure,
  });
}

}
