/*
 * Turns a finished Permuto into what follows the game: board pictures and found words for the
 * result page, lines of emoji to share, a counter for analytics and the bonus. The public
 * functions receive a general result and reach the Permuto data through Own. They read the played
 * puzzle without changing it; the solved board is drawn from a copy.
 */
#include "mirel/games/permuto/PermutoGame.h"

#include "mirel/games/permuto/PermutoBoardController.h"
#include "mirel/games/permuto/PermutoBonusWords.h"
#include "mirel/games/permuto/PermutoService.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/play/completion/ShareText.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Permuto {

namespace {

namespace Emoji = Play::Emoji;

// Throws std::bad_cast if the result belongs to another game.
const PermutoResult& Own(const BasePuzzleResult& result) { return dynamic_cast<const PermutoResult&>(result); }

// Fits the longer side to the page width. The scale is also passed as the upper limit, since the
// default of 1.35 could keep a small grid from filling the space reserved for it.
void AddBoard(Builder& column, const PermutoGrid& grid, PermutoColor color) {
  Vec2 size = PermutoBoardController::SizeOf(grid);
  float scale = Play::ResultPage::Width / std::max(size.X, size.Y);
  PermutoBoardController::In(column.Child("Board", {.Height = size.Y * scale}))
      .DrawBoard(grid, PermutoColors(color), scale);
}

// Found answers come first, in the puzzle's order and in their display spelling, though they are
// matched by the normalized one. Bonus words follow. Without any words there is no card.
void DrawWordsFound(Builder& column, const PermutoResult& result) {
  std::vector<PermutoWordFound> words;
  for (auto& answer : result.Puzzle().CorrectWords)
    if (std::ranges::count(result.Play.Words, answer.NormalizedWord)) words.push_back({answer.Word});
  for (auto& word : result.Play.BonusWords) words.push_back({word, /*IsBonus=*/true});
  if (words.empty()) return;

  auto card = column.Panel("card", {.Spacing = 14, .Padding = Margins::Of(20, 20)});
  card.Text("card", TextKey::permuto_puzzle_complete_words_found);
  AddWordsFound(card, words);
}

// Uses the regional indicator symbols, which lie in alphabetical order: C is 2 after A and becomes
// U+1F1E8. Other letters turn into a blue sign.
std::string FromLetterToEmoji(const std::string& letter) {
  auto capital = ToCultureUpper(letter);
  // The size counts bytes, so an accented capital, which takes more than one in UTF-8, is not
  // plain.
  bool isPlain = capital.size() == 1 && capital[0] >= 'A' && capital[0] <= 'Z';
  return isPlain ? ToUtf8(char32_t(U'\U0001F1E6' + (capital[0] - 'A'))) : Emoji::Blue;
}

// Draws the letters (*) on white (.) inside a ring (#).
std::vector<std::string> WheelInEmoji(const std::vector<std::string>& letters) {
  // Each pattern must have as many stars as its key says, because every star takes the next
  // letter. For 5 letters the rows hold 1 + 2 + 2.
  static const std::map<std::size_t, std::array<std::string_view, 3>> middles = {
      {4, {"#..*..#", "#.*.*.#", "#..*..#"}},
      {5, {"#..*..#", "#.*.*.#", "#.*.*.#"}},
      {6, {"#.*.*.#", "#.*.*.#", "#.*.*.#"}},
      {7, {"#.*.*.#", "#*.*.*#", "#.*.*.#"}},
  };
  auto middle = middles.find(letters.size());
  if (middle == middles.end()) throw std::logic_error(fmt::format("Permuto cannot have {} letters", letters.size()));

  auto& [upper, centre, lower] = middle->second;
  auto letter = letters.begin();
  std::vector<std::string> lines;
  for (auto row : std::array<std::string_view, 7>{"..###..", ".#...#.", upper, centre, lower, ".#...#.", "..###.."}) {
    auto& line = lines.emplace_back();
    for (char sign : row)
      line += sign == '*' ? FromLetterToEmoji(*letter++) : sign == '#' ? Emoji::Green : Emoji::White;
  }
  return lines;
}

// The case with both rewards is tested first, or the coin line would hide the XP. One word picks
// the singular text, and without any reward the line is empty.
Words BonusLine(int words, int coins, int xp) {
  using enum TextKey;
  auto by = [words](TextKey singular, TextKey plural) { return words == 1 ? singular : plural; };
  if (coins > 0 && xp > 0)
    return Filled(by(bonus_permuto_puzzle_complete_xp_gold_singular, bonus_permuto_puzzle_complete_xp_gold_plural),
                  Play::CoinAmount(coins), Play::XpAmount(xp), words);
  if (coins > 0)
    return Filled(by(bonus_permuto_puzzle_complete_gold_singular, bonus_permuto_puzzle_complete_gold_plural),
                  Play::CoinAmount(coins), words);
  if (xp > 0)
    return Filled(by(bonus_permuto_puzzle_complete_xp_singular, bonus_permuto_puzzle_complete_xp_plural),
                  Play::XpAmount(xp), words);
  return {};
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  auto& puzzle = Own(played).Puzzle();
  AddBoard(page.Player, puzzle, puzzle.Color);
  DrawWordsFound(page.Extras, Own(played));
  // After a win the player's own board is already the solution.
  if (played.Vitoria) return;

  PermutoGrid solved = puzzle;
  for (auto& tile : solved.Tiles) tile.Filled = true;
  AddBoard(page.Solution, solved, puzzle.Color);
}

// The total is written digit by digit, so 12 words give the signs for 1 and 2. Each bonus word
// adds a star, and a zero sign stands in when there are none. These two lines go above the seven
// of the wheel.
std::vector<std::string> ShareLines(const BasePuzzleResult& played) {
  auto& play = Own(played).Play;
  std::string found, stars;
  for (char digit : std::to_string(play.Words.size() + play.BonusWords.size()))
    found += Play::FromNumberToEmoji(digit - '0');
  for (std::size_t i = 0; i < play.BonusWords.size(); i++) stars += Emoji::Star;
  if (stars.empty()) stars = Play::FromNumberToEmoji(0);

  auto lines = WheelInEmoji(Own(played).Puzzle().LetterList());
  lines.insert(lines.begin(), {Words(TextKey::share_permuto_words_found) + " " + found,
                               Words(TextKey::share_permuto_bonus_words) + " " + stars});
  return lines;
}

void AddCounters(const BasePuzzleResult& played, Analytics::PuzzleOutcome& outcome) {
  outcome.PermutoBonusClicked = Own(played).Puzzle().BonusWordClickNumber;
}

// Giving up forfeits the bonus, and without bonus words there is none. Otherwise 3 words at 5
// coins with a factor of 2 give 30, the same number in the text and in Coins. The XP appears only
// in the text.
Play::ResultBonus BonusOf(const BasePuzzleResult& played, const Play::BonusTerms& terms) {
  auto& play = Own(played).Play;
  if (play.GaveUp || play.BonusWords.empty()) return {};
  int coins = CoinsFor(play.BonusWords.size(), terms.Config.Permuto) * terms.Factor;
  return {.Line = BonusLine(int(play.BonusWords.size()), coins, terms.Xp), .Coins = coins};
}

}
