#include "mirel/play/completion/ShareText.h"

#include <map>

#include "mirel/play/Game.h"
#include "mirel/services/locale/DateWords.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/values/GameFacts.h"
#include "pelto/ui/Words.h"

namespace Mirel::Play {

// Two games have a title of their own for sharing.
static TextKey TitleOf(PuzzleType type) {
  static const std::map<PuzzleType, TextKey> own{
      {PuzzleType::RegularCrossword, TextKey::game_mode_crossword_traditional},
      {PuzzleType::WordChain, TextKey::game_mode_wordchain_title},
  };
  return own.contains(type) ? own.at(type) : FactsOf(type).Title;
}

static std::string TitleLine(const BasePuzzle& puzzle) {
  std::string title = "#" + Words(TitleOf(puzzle.Type()));
  if (!puzzle.IsDailyRegularOrHard()) return title;
  return title + " - " + DateWords(puzzle.Date, "d");
}

std::string ShareText(const Game& game, const BasePuzzleResult& result) {
  std::string text = " " + TitleLine(*result.BasePuzzle) + " \n";
  for (auto& line : game.ShareLines(result)) text += " " + line + " \n";
  std::string inARow = Words(TextKey::share_game_win_streak);
  return text + fmt::format(" {} {} {}", Emoji::Fire, result.Statistics.Streak, inARow);
}

std::string FromNumberToEmoji(int number) {
  return number >= 0 && number <= 9 ? fmt::format("{}\uFE0F\u20E3", number) : "";
}

}
