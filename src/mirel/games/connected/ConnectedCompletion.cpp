/*
 * Turns a finished puzzle into the parts of the result page and into the text to share. Both start
 * from the attempt history, where a number names the group that was found and 0 stands for a
 * mistake. BuildBoard fills the page's summary, player, extras and solution areas, and it adds
 * missing words and the solution only after a loss.
 */
#include "mirel/games/connected/ConnectedGame.h"

#include "mirel/games/connected/ConnectedGroupView.h"
#include "mirel/games/connected/ConnectedService.h"
#include "mirel/play/completion/AttemptsChart.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/play/completion/ShareText.h"
#include "mirel/widgets/controls/GridLayoutGroupCustom.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Connected {

namespace {

constexpr float Gap = 8;

// Returns null for a mistake, since groups are numbered from 1, and also for a number that no
// group has.
const ConnectedGroup* GroupFoundBy(const ConnectedPuzzle& puzzle, int move) {
  auto group = std::ranges::find(puzzle.AllGroups(), move, &ConnectedGroup::Number);
  return group == puzzle.AllGroups().end() ? nullptr : &*group;
}

void AddAttempts(Builder& column, const ConnectedPuzzle& puzzle) {
  auto chips = column.Child("Attempts");
  chips.Add<GridLayoutGroupCustom>(GridLayoutGroupCustom::Options{.Columns = 8, .MaxSize = 44, .Spacing = {Gap, Gap}});
  for (int move : puzzle.AttemptHistory()) {
    auto chip = chips.Child("Attempt");
    if (auto* group = GroupFoundBy(puzzle, move))
      DrawMark(chip, group->Color);
    else
      chip.Boxed("pip").Filling("Cross", 10).Add<DsImage>("close").SetColor("bad");
  }
}

void AddBar(Builder& list, const ConnectedGroup& group) { DrawGroupBar(list.Child("Group", {.Height = 112}), group); }

Builder AddFoundGroups(Builder& column, const ConnectedPuzzle& puzzle) {
  auto list = column.Column({.Spacing = Gap});
  for (int number : puzzle.FoundGroupIds()) AddBar(list, puzzle.GroupOf(number));
  // The list is returned so that the caller can add more below the bars.
  return list;
}

void AddNotFoundWords(Builder& list, const ConnectedPuzzle& puzzle) {
  std::optional<Builder> row;
  for (int place = 0; auto& word : puzzle.AllWords()) {
    if (word.Found()) continue;
    // Only words not found are counted, so a row begins at the first, fifth and ninth of them.
    // Eight missing words make two rows.
    if (place++ % ConnectedPuzzle::GroupSize == 0) row.emplace(list.Row({.Height = 72, .Spacing = Gap}));
    row->Child("Word", {.Grow = 1}).Boxed("card").Letter("word-card", word.Word);
  }
}

void AddChart(Builder& column, const ConnectedResult& result) {
  // A win takes at least one attempt for each group, so a board of four groups cannot be won in
  // fewer than four.
  Play::AttemptsChart chart{.Title = TextKey::puzzle_complete_guesses, .First = 4, .Last = 8};
  if (result.Stats().WinsByMoves) chart.Wins = *result.Stats().WinsByMoves;
  // Only a win marks a column, the one for the number of moves just played.
  if (result.Vitoria) chart.JustWon = int(result.Play.Moves.size());
  Play::AddAttemptsChart(column, chart);
}

std::string GetResultEmoji(const ConnectedPuzzle& puzzle) {
  using namespace Play::Emoji;
  constexpr const char* Symbols[] = {Cross, Purple, Blue, Green, Yellow};  // in the order of ConnectedTileColor
  std::string line;
  for (int move : puzzle.AttemptHistory()) {
    auto* group = GroupFoundBy(puzzle, move);
    // Colour values start at 1, which leaves index 0 for the cross. A history of {2, 0}, where
    // group 2 has the colour value 2, gives Blue and then Cross.
    int color = group ? int(group->Color) : 0;
    // One unknown group or colour drops the whole line, so that a partial history is not shared.
    if ((move != 0 && !group) || color < 0 || color >= std::ssize(Symbols)) return "";
    line += Symbols[color];
  }
  return line;
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  // Throws std::bad_cast if the result belongs to another game.
  auto& result = dynamic_cast<const ConnectedResult&>(played);
  auto& puzzle = result.Puzzle();
  if (!puzzle.AttemptHistory().empty()) AddAttempts(page.Summary, puzzle);
  auto board = AddFoundGroups(page.Player, puzzle);
  AddChart(page.Extras, result);
  if (result.Vitoria) return;

  AddNotFoundWords(board, puzzle);
  // The solution repeats the found groups in the order of discovery, and the others follow in the
  // puzzle's order.
  auto solution = AddFoundGroups(page.Solution, puzzle);
  for (auto& group : puzzle.AllGroups())
    if (!group.Found) AddBar(solution, group);
}

std::vector<std::string> ShareLines(const BasePuzzleResult& played) {
  return {GetResultEmoji(dynamic_cast<const ConnectedResult&>(played).Puzzle()),
          Words(TextKey::share_connected_play_text)};
}

}
