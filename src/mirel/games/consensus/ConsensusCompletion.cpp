/*
 * Draws the board of a finished Consensus game for the result page and gives the line to share.
 * The answers are rebuilt from the recorded play; after a loss the same list is drawn a second
 * time with its solutions.
 */
#include "mirel/games/consensus/ConsensusGame.h"

#include "mirel/games/consensus/ConsensusGuessItemController.h"
#include "mirel/games/consensus/ConsensusService.h"
#include "mirel/play/completion/ResultPage.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Consensus {

namespace {

std::vector<ConsensusWord> AnswersAsLeft(const ConsensusResult& result) {
  std::vector<ConsensusWord> answers;
  // Index is the size before the push, so the items are placed in the recorded order.
  for (auto& [text, revealed, percent] : result.Play.Respostas)
    answers.push_back({.Resposta = {text, text},
                       .Percent = percent,
                       .Revealed = revealed,
                       .Index = int(answers.size()),
                       .HardMode = result.Puzzle().IsDailyHard()});
  return answers;
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  // Throws if the result belongs to another game.
  auto& result = dynamic_cast<const ConsensusResult&>(played);
  auto answers = AnswersAsLeft(result);
  AddQuestion(page.Player, result.Puzzle().Theme);
  AddAnswerRows(page.Player, answers);
  if (result.Vitoria) return;
  for (auto& item : AddAnswerRows(page.Solution, answers)) item->ShowSolution();
}

std::vector<std::string> ShareLines(const BasePuzzleResult&) { return {Words(TextKey::share_consensus_play_text)}; }

}
