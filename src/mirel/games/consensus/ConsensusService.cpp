#include "mirel/games/consensus/ConsensusService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Consensus {

ConsensusService::ConsensusService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Consensus, Wire::MirelApiEndpoint.Consensus) {}

void ConsensusService::ToDomain(const Wire::ConsensusModel& model, ConsensusPuzzle& puzzle) const {
  puzzle.Theme = model.Pergunta;
  // The answers are appended, so the puzzle must arrive without any. A missing list of other
  // wordings becomes an empty one.
  for (auto& [text, forms, percent] : model.Respostas)
    puzzle.Answers.push_back({.Resposta = {.Rn = text.RespostaNormalizada, .R = text.Resposta},
                              .Percent = percent,
                              .RespostasAlternativas = forms.value_or(std::vector<std::string>())});
}

void ConsensusService::InitializePuzzleDomain(ConsensusPuzzle& puzzle) {
  auto& config = GetService<Config::ConfigService>().Config().Puzzle;
  puzzle.InitPuzzle(puzzle.IsDailyHard() ? config.ConsensusHard : config.Consensus);
}

Wire::PlayerConsensusPlayRequest ConsensusService::PrepareCompleteRequestData(const ConsensusPuzzle& puzzle) const {
  Wire::PlayerConsensusPlayRequest play;
  for (auto& answer : puzzle.Answers) play.Respostas.push_back({answer.Resposta.R, answer.Revealed, answer.Percent});
  play.TotalMistakes = puzzle.CurrentMistakes;
  return play;
}

void ConsensusService::InitializePuzzleResult(Result& result) const {
  // The win is worked out from the found flags in the play, by the same rule as in the puzzle:
  // every answer must be revealed.
  result.Vitoria = std::ranges::all_of(result.Play.Respostas, &Wire::PlayerConsensusPlayResposta::Revealed);
}

}
