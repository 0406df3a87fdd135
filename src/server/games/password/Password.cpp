/*
 * Runs the password game, in which a play is won if its last guess is the answer. Make takes the
 * five-letter word whose turn it is, a rare one in hard mode and a common one otherwise. IsWon
 * compares with the puzzle, and Count with the answer in the play itself.
 */
#include "server/games/password/Password.h"

#include "server/content/Answers.h"
#include "server/content/Content.h"
#include "server/puzzles/Cycle.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Password.h"

namespace Server::Password {

namespace {

constexpr int Length = 5;

Wire::PasswordModel Make(Order& order) {
  auto kind = order.Slot.Mode == Mode::Hard ? WordKind::Rare : WordKind::Common;
  auto answers = order.Content.Load<Answers>(order.Language).Of(Length, {kind});
  const auto& answer = answers[TurnOf(order, int(answers.size()))];
  // Guesses are compared with the second form, the typed one, and not with the word as shown.
  return {.Palavra = answer.Shown, .PalavraNormalizada = answer.Word.ToString()};
}

bool EndsOn(const std::string& answer, const Wire::PlayerPasswordPlay& play) {
  // The check for guesses must come first, as an empty list has no last one.
  return !play.GaveUp && !play.Tentativas.empty() && play.Tentativas.back() == answer;
}

bool IsWon(const Wire::PasswordModel& puzzle, const Wire::PlayerPasswordPlay& play) {
  return EndsOn(puzzle.PalavraNormalizada, play);
}

// The chart of guesses has only the games that were won.
void Count(Wire::PasswordStatisticsModel& statistics, const Wire::PlayerPasswordPlay& play) {
  // The right guess counts too, so a game won with the third guess adds to entry 3.
  if (EndsOn(play.PalavraNormalizada, play)) ++statistics.JogadasByTentativas[int(play.Tentativas.size())];
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.Password = {.UltimaAtualizacaoDicionarioUtc = DateTime(2024, 1, 1, {}, DateTimeKind::Utc)};
}

}

Game TheGame() {
  return Game(Rules<Wire::PasswordModel, Wire::PlayerPasswordPlay, Wire::PasswordStatisticsModel>{
      .Type = Wire::PuzzleType::Password,
      .Endpoints = &Wire::MirelApiEndpoint.Password,
      .Record = &Wire::PlayerStatisticsModel::Password,
      .Content = Answers::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "password",
      .Count = Count,
      .Configure = Configure,
  });
}

}
