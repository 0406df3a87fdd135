/*
 * Makes a puzzle from the question whose turn it is, and decides when a play of it is won.
 * Questions and phrasing are both loaded for the language of the order, so that the text and its
 * wording match. The rest supplies the settings and the rules that the shared game code calls.
 */
#include "server/games/consensus/Consensus.h"

#include "server/content/Content.h"
#include "server/games/consensus/Questions.h"
#include "server/puzzles/Cycle.h"
#include "wire/config/PuzzleConfig.h"

namespace Server::Consensus {

namespace {

// A hard puzzle is made in the same way. The game then shows no first letters, and its configuration has fewer hints.
Wire::ConsensusModel Make(Order& order) {
  const auto& questions = order.Content.Load<Questions>(order.Language).All;
  const auto& question = questions[TurnOf(order, int(questions.size()))];
  return Ask(question, order.Content.Load<Phrasing>(order.Language));
}

// The sizes are compared first, because a play without answers would otherwise pass as fully
// revealed.
bool IsWon(const Wire::ConsensusModel& puzzle, const Wire::BaseConsensusPlay& play) {
  return play.Respostas.size() == puzzle.Respostas.size() &&
         std::ranges::all_of(play.Respostas, &Wire::PlayerConsensusPlayResposta::Revealed);
}

// Puts the question's text into the play, taken from the puzzle.
void Amend(Json& play, const Wire::ConsensusModel& puzzle) { play["Pergunta"] = puzzle.Pergunta; }

void Configure(Wire::PuzzleConfigModel& config) {
  config.Consensus = {.MaxMistakes = 5,
                      .MoreMistakes = 2,
                      .MinSimilarityPercentage = 0.8,
                      .LettersToShowByCorrectAnswer = 1,
                      .LettersToShowByMistake = 1};
  // Differs from the normal mode in one value: a correct answer shows no letters, instead of one.
  config.ConsensusHard = {.MaxMistakes = 5,
                          .MoreMistakes = 2,
                          .MinSimilarityPercentage = 0.8,
                          .LettersToShowByCorrectAnswer = 0,
                          .LettersToShowByMistake = 1};
  config.ConsensusSurvey = {.Enabled = true};
}

}

Game TheGame() {
  return Game(Rules<Wire::ConsensusModel, Wire::BaseConsensusPlay, Wire::PlayerConsensusStats>{
      .Type = Wire::PuzzleType::Consensus,
      .Endpoints = &Wire::MirelApiEndpoint.Consensus,
      .Record = &Wire::PlayerStatisticsModel::Consensus,
      .Content = Questions::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "consensus",
      .Amend = Amend,
      .Configure = Configure,
  });
}

}
