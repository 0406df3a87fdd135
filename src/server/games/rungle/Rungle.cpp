/*
 * Turns a ladder of words into the puzzle for the player, and sets the condition for winning and
 * the limits of time, skips and mistakes. Make looks up the ladder's word numbers in the same
 * Ladders object that chose them, because they are only indexes into its Words.
 */
#include "server/games/rungle/Rungle.h"

#include "platform/text/Utf.h"
#include "server/content/Content.h"
#include "server/games/rungle/Ladders.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Rungle.h"

namespace Server::Rungle {

namespace {

Wire::RungleModel Make(Order& order) {
  const auto& ladders = order.Content.Load<Ladders>(order.Language);
  auto ladder = ladders.For(order);
  Wire::RungleModel model{.Tamanho = Length, .StarterWord = ladders.Words[ladder.Start].ToString()};
  // A rung stores only the position of the changed letter, so the letter itself is read from the
  // new word. Numero is worked out before the rung is added, and so counts from 1.
  for (const auto& [word, place, clue] : ladder.Rungs)
    model.Fases.push_back({
        .Numero = int(model.Fases.size()) + 1,
        .Dica = clue,
        .Resposta = ladders.Words[word].ToString(),
        .LetraTrocadaIndice = place,
        .LetraTrocada = ToUtf8(ladders.Words[word][place]),
    });
  return model;
}

// The count must equal the number of rungs, without the starter word: 10 in a hard daily game,
// otherwise 8.
bool IsWon(const Wire::RungleModel& puzzle, const Wire::PlayerRunglePlay& play) {
  return play.WordsCompleted == std::ssize(puzzle.Fases);
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.Rungle = {.TempoLimite = TimeSpan(0, 2, 0),
                   .MoreTime = TimeSpan(0, 0, 30),
                   .CooldownLetraTrocada = TimeSpan(0, 0, 10),
                   .SkipLimit = 3,
                   .SkipPenalty = TimeSpan(0, 0, 5)};
  config.RungleHard = {.TempoLimite = TimeSpan(0, 1, 40),
                       .MoreTime = TimeSpan(0, 0, 30),
                       .CooldownLetraTrocada = TimeSpan(0, 0, 15),
                       .SkipLimit = 2,
                       .SkipPenalty = TimeSpan(0, 0, 5)};
  config.RungleNew = {.Enabled = true, .MaxMistakes = 3, .MoreMistakes = 2};
}

}

Game TheGame() {
  return Game(Rules<Wire::RungleModel, Wire::PlayerRunglePlay, Wire::RungleStatisticsModel>{
      .Type = Wire::PuzzleType::Rungle,
      .Endpoints = &Wire::MirelApiEndpoint.Rungle,
      .Record = &Wire::PlayerStatisticsModel::Rungle,
      .Content = "clues/4.txt",
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "rungle",
      .Configure = Configure,
  });
}

}
