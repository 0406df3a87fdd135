/*
 * Turns a Rungle result into the cards of the result page and into lines to share. Both split the
 * phases at WordsCompleted: the phases before it belong to the player, and the others go to the
 * solution or become black squares.
 */
#include "mirel/games/rungle/RungleGame.h"

#include <fmt/ranges.h>

#include "mirel/games/rungle/RungleLadder.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/play/completion/ShareText.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"

namespace Mirel::Rungle {

namespace {

const RunglePuzzle& PuzzleOf(const BasePuzzleResult& result) {
  // The cast is to a reference, so a result of another game throws std::bad_cast here.
  return dynamic_cast<const RunglePuzzle&>(*result.BasePuzzle);
}

Builder AddCard(Builder& column) { return column.Panel("card", {.Spacing = 10, .Padding = Margins::Of(18, 18)}); }

void AddStep(Builder& card, const RungleWord& word, const std::string& clue) {
  auto row = card.Row({.Spacing = 16, .Members = Align::Left, .Stretch = false}).Named("Step");
  AddWord(row, word);
  row.Text("small", clue, {.Grow = 1});
}

void CreateWordList(Builder card, std::span<const RungleFase> fases) {
  for (auto& fase : fases) AddStep(card, {.Word = fase.Resposta, .Changed = fase.LetraTrocadaIndice}, fase.Dica);
}

}

void BuildBoard(const BasePuzzleResult& result, Play::ResultPage& page) {
  auto& puzzle = PuzzleOf(result);
  std::span fases(puzzle.Fases);
  auto climbed = AddCard(page.Player);
  AddStep(climbed, {.Word = puzzle.StarterWord}, /*clue=*/"");
  // WordsCompleted must not be larger than the number of phases, or the spans would go past the
  // end. With 2 of 5 phases done, this card gets phases 0 and 1, and the solution gets 2 to 4.
  CreateWordList(climbed, fases.first(puzzle.WordsCompleted));
  if (!result.Vitoria) CreateWordList(AddCard(page.Solution), fases.subspan(puzzle.WordsCompleted));
}

std::vector<std::string> ShareLines(const BasePuzzleResult& result) {
  auto& puzzle = PuzzleOf(result);
  std::vector<std::string> squares;
  for (int i = 0; i < puzzle.PhaseCount(); i++)
    squares.push_back(i < puzzle.WordsCompleted ? Play::Emoji::Green : Play::Emoji::Black);
  return {fmt::format("{}/{}", puzzle.WordsCompleted, puzzle.PhaseCount()), fmt::format("{}", fmt::join(squares, " ")),
          ""};
}

}
