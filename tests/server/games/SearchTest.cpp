/*
 * Checks a year of word search puzzles by what the finished board spells, then how a play is
 * judged and counted. LinesOf flattens each puzzle into one string, in which the year test counts
 * hidden, blocked and unwanted words with Occurrences. RunsBackwards tells the hard mode from the
 * regular one. The judge test builds its puzzle and plays by hand.
 */
#include "server/games/search/Search.h"

#include "server/games/search/Themes.h"
#include "tests/server/games/Year.h"
#include "wire/puzzle/Search.h"

namespace Server::Search {

// Every row, column and diagonal of the puzzle, in both directions, with blanks between them.
static std::string LinesOf(const Wire::SearchModel& puzzle, int size) {
  // A cell that neither a word nor a loose letter fills keeps its question mark, which the year
  // test looks for.
  std::string cells(size * size, '?');
  auto write = [&](const Wire::SearchLetter& letter) {
    cells.at(letter.Posicao.Y * size + letter.Posicao.X) = letter.Letra[0];
  };
  for (const auto& word : puzzle.Words) std::ranges::for_each(word.Letras, write);
  std::ranges::for_each(puzzle.LooseLetters, write);

  // Rows take the first size slots, columns the next, and each kind of diagonal up to 2 * size - 1
  // more. With size 10, x + y gives slots 20 to 38 and x - y gives 41 to 59; slots 39 and 40 stay
  // empty.
  std::vector<std::string> lines(6 * size);
  for (int cell = 0; cell < size * size; ++cell) {
    int x = cell % size;
    int y = cell / size;
    for (int line : {y, size + x, 2 * size + x + y, 5 * size + x - y}) lines[line] += cells[cell];
  }
  auto forwards = fmt::format(" {} ", fmt::join(lines, " "));
  return forwards + std::string(forwards.rbegin(), forwards.rend());
}

static int Occurrences(std::string_view text, std::string_view word) {
  int count = 0;
  for (auto at = text.find(word); at != std::string_view::npos; at = text.find(word, at + 1)) ++count;
  return count;
}

static bool RunsBackwards(const Wire::SearchWord& word) {
  auto first = word.Letras.front().Posicao;
  auto last = word.Letras.back().Posicao;
  // Columns are compared before rows, so leftwards or straight up is backwards, but up and to the
  // right is not.
  return std::pair(last.X, last.Y) < std::pair(first.X, first.Y);
}

TEST(SearchMaker, HidesEachWordOnceAndSpellsNothingElseForAYear) {
  Themes themes(ASSETS "/server/en");
  EXPECT_GE(themes.All.size(), 200u);

  for (auto [mode, size] : {std::pair(Mode::Regular, 10), std::pair(Mode::Hard, 11)}) {
    std::map<std::string, int> lastDays;
    int day = 0;
    for (const auto& puzzle : YearOf<Wire::SearchModel>(TheGame(), mode)) {
      auto lines = LinesOf(puzzle, size);
      SCOPED_TRACE(puzzle.Theme + lines);
      EXPECT_FALSE(lines.contains('?'));
      EXPECT_EQ(puzzle.Words.size(), 10u);
      EXPECT_EQ(std::ranges::any_of(puzzle.Words, RunsBackwards), mode == Mode::Hard);
      EXPECT_GT(day - lastDays.try_emplace(puzzle.Theme, -365).first->second, 180);
      lastDays[puzzle.Theme] = day++;

      std::string hidden;
      for (const auto& word : puzzle.Words) {
        std::string reversed(word.Palavra.rbegin(), word.Palavra.rend());
        // The text holds each line both ways, so a palindrome turns up twice where another word
        // turns up once.
        EXPECT_EQ(Occurrences(lines, word.Palavra), word.Palavra == reversed ? 2 : 1) << word.Palavra;
        EXPECT_FALSE(lines.contains(word.Palavra + "S")) << word.Palavra;
        // An unwanted word may lie inside a hidden one. It may then appear on the board just as
        // often as the hidden words, read both ways, contain it.
        hidden += fmt::format("{} {} ", word.Palavra, reversed);
      }

      auto theme = std::ranges::find(themes.All, puzzle.Theme, &Theme::Title);
      for (const auto& unwanted : {themes.Blocked, theme->NeverHidden})
        for (const auto& letters : unwanted) {
          auto word = letters.ToString();
          EXPECT_EQ(Occurrences(lines, word), Occurrences(hidden, word)) << word;
        }
    }
  }
}

TEST(SearchJudge, WantsEveryWordAndCountsThoseFound) {
  using enum Wire::SearchSnakeColor;
  auto puzzle = ToWire(Wire::SearchModel{.Words = {{.Palavra = "OVEN"}, {.Palavra = "WHISK"}}});
  auto half = ToWire(Wire::PlayerSearchPlay{.Words = {{"OVEN", DeepLilac}, {"WHISK", None}}});
  auto whole = ToWire(Wire::PlayerSearchPlay{.Words = {{"OVEN", DeepLilac}, {"WHISK", PersianBlue}}});
  EXPECT_FALSE(TheGame().IsWon(puzzle, half).value());
  EXPECT_TRUE(TheGame().IsWon(puzzle, whole).value());

  Wire::PlayerStatisticsModel statistics;
  for (const auto& play : {half, whole}) TheGame().Count(statistics, play);
  // One word of the first play and two of the second; the one marked None doesn't count.
  EXPECT_EQ(statistics.WordSearch.TotalWords, 3);
}

}
