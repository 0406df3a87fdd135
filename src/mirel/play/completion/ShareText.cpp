/*
 * Builds the text a player shares after a puzzle: a hashtag title, the game's own lines, and the
 * current streak. A title set on the game wins over the general one, and only daily puzzles get a
 * date.
 */
#include "mirel/play/completion/ShareText.h"

#include "mirel/play/Game.h"
#include "mirel/services/locale/DateWords.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/values/GameFacts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"

namespace Mirel::Play {

static std::string TitleLine(const Game& game, const BasePuzzle& puzzle) {
  std::string title = "#" + Words(game.ShareTitle.value_or(FactsOf(puzzle.Type()).Title));
  if (!puzzle.IsDailyRegularOrHard()) return title;
  return title + " - " + DateWords(puzzle.Date);
}

std::string ShareText(const Game& game, const BasePuzzleResult& result) {
  std::string text = " " + TitleLine(game, *result.BasePuzzle) + " \n";
  for (auto& line : game.ShareLines(result)) text += " " + line + " \n";
  std::string inARow = Words(TextKey::share_game_win_streak);
  return text + fmt::format(" {} {} {}", Emoji::Fire, result.Statistics->CurrentWinSequence, inARow);
}

// 7 becomes the digit, a variation selector and the enclosing keycap sign; 10 gives an empty text.
std::string FromNumberToEmoji(int number) {
  return number >= 0 && number <= 9 ? fmt::format("{}\uFE0F\u20E3", number) : "";
}

}
