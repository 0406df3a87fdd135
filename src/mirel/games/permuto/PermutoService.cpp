/*
 * Converts between the wire models and the puzzle: a model with its answers becomes a board, the
 * progress of a player becomes a request, and a stored play fills the board of a result again.
 */
#include "mirel/games/permuto/PermutoService.h"

#include "pelto/util/Lists.h"

namespace Mirel::Permuto {

PermutoService::PermutoService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Permuto, Wire::MirelApiEndpoint.Permuto) {}

void PermutoService::ToDomain(const Wire::PermutoModel& model, PermutoPuzzle& puzzle) const {
  std::vector<PermutoWord> words;
  for (auto& answer : model.Respostas) {
    auto [x, y, direction] = answer.Posicao;
    words.push_back({answer.RespostaNormalizada, answer.Resposta, {x, y}, OrientationOf(direction)});
  }
  puzzle.Create(model.Seed, std::move(words), Rng());
}

Wire::PlayerPermutoPlay PermutoService::PrepareCompleteRequestData(const PermutoPuzzle& puzzle) const {
  Wire::PlayerPermutoPlay play;
  play.Words = puzzle.FilledWords();
  // Only the text of a bonus word is sent, not the whole record that the puzzle keeps.
  for (auto& word : puzzle.FoundBonusWords) play.BonusWords.push_back(word.Word);
  play.NonValidatedWords = puzzle.InputInvalidWords;
  play.CompletedInOrder = puzzle.CompletedInOrder;
  return play;
}

void PermutoService::InitializePuzzleResult(Result& result) const {
  auto& puzzle = result.Puzzle();
  puzzle.GaveUp = result.Play.GaveUp;
  puzzle.FillOnly(result.Play.Words);
  // This has to come after FillOnly(), because the victory is worked out from the filled puzzle
  // and is not read from the play.
  result.Vitoria = puzzle.Vitoria();
}

}
