/*
 * Plays word chains through key strings and compares the row that the player would see. Chain
 * builds a puzzle whose first and last words stand solved, Type turns keys into calls, Send also
 * submits and clears the attempt, and Row writes the current word with its cursor. Much of this
 * checks how typed letters fit those already shown, since a player may type the whole word or just
 * the rest. InitPuzzle runs after the words are set, and may run again on a begun game, which
 * keeps its progress.
 */
#include "mirel/games/wordchain/WordChainPuzzle.h"

#include <gtest/gtest.h>

#include <random>

#include "pelto/json/NodraConverter.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::WordChain {

namespace {

using enum PuzzlePlayMode;
using Result = WordChainInputResult;

constexpr Wire::WordChainConfigModel Limits{.MaxMistakes = 3, .MoreMistakes = 2, .LettersToShowByMistake = 2};

WordChainPuzzle Chain(PuzzlePlayMode mode, std::string language = "en",
                      std::vector<std::string> words = {"tree", "house", "boat", "race", "horse"}) {
  WordChainPuzzle puzzle;
  puzzle.PuzzlePlayMode = mode;
  puzzle.Language = language;
  for (auto& word : words) puzzle.WordsList.push_back({.W = word, .N = word});
  puzzle.InitPuzzle(Limits);
  return puzzle;
}

// '<' erases, '>' is Enter, '?' buys a letter, and a digit selects that tile.
void Type(WordChainPuzzle& puzzle, std::string_view keys) {
  for (char key : keys) {
    if (std::isalpha(key)) puzzle.InputLetter({key});
    if (std::isdigit(key)) puzzle.SelectTile(key - '0', puzzle.GetCurrentWord().WordIndex);
    if (key == '<') puzzle.EraseLetter();
    if (key == '>') puzzle.InputAnswer();
    if (key == '?') puzzle.WordsList[puzzle.RevealLetters(1).WordIndex].EraseAttempt();
  }
}

Result Send(WordChainPuzzle& puzzle, std::string_view keys) {
  Type(puzzle, keys);
  auto result = puzzle.InputAnswer();
  // Goes by the index in the result, because a right answer has already moved the current word on.
  // A short row keeps its letters, so that more can be typed.
  if (result.Result != Result::NotFullWord) puzzle.WordsList[result.WordIndex].EraseAttempt();
  return result.Result;
}

// The current row: revealed letters are capitals, typed ones small, open tiles '_'; '|' stands before the cursor.
std::string Row(const WordChainPuzzle& puzzle) {
  std::string row;
  auto& word = puzzle.GetCurrentWord();
  for (auto& tile : word.Tiles) {
    if (&tile == puzzle.CurrentTile()) row += '|';
    if (tile.IsRevealed) row += tile.N;
    if (word.TakesLetter(tile)) row += tile.InputLetter.empty() ? "_" : tile.InputLetter;
  }
  return row;
}

}

TEST(WordChainPuzzle, TypesAndErases) {
  // Regular games show the first letter and the word's length, hard ones eight open tiles. In a
  // full row the cursor stays on the last tile, so the x of ousex replaces the e. Erasing clears
  // the letter under the cursor, or the one before it if that tile is open.
  struct {
    PuzzlePlayMode mode;
    const char *keys, *row;
    bool canSubmit;
  } cases[] = {
      {DailyRegular, "", "H|____", true},      {DailyRegular, "ou", "Hou|__", true},
      {DailyRegular, "ousex", "Hous|x", true}, {DailyRegular, "ouse<", "Hous|_", true},
      {DailyRegular, "ou<", "Ho|___", true},   {DailyRegular, "o<<", "H|____", true},
      {DailyHard, "", "|________", false},     {DailyHard, "houses", "houses|__", true},
  };
  for (auto [mode, keys, row, canSubmit] : cases) {
    auto puzzle = Chain(mode);
    Type(puzzle, keys);
    EXPECT_EQ(Row(puzzle), row) << keys;
    EXPECT_EQ(puzzle.CanSubmitInput(), canSubmit) << keys;
  }
}

TEST(WordChainPuzzle, TypesOverLettersThatStandAlready) {
  // After ? the row shows HO. A typed H may be the third letter or the start of the whole word, so
  // it waits on the third tile with the cursor still before it. An O then reads as typing HO again
  // and takes its place, while an A leaves the H and follows it. Erasing a later letter reopens
  // the question, so ?HX<A and ?HX<OU go different ways.
  struct {
    const char *keys, *row;
  } cases[] = {
      {"?H", "HO|H__"},       {"?HO", "HO|O__"},   {"?HOU", "HOU|__"},      {"?HA", "HOHA|_"},
      {"?HX<", "HO|H__"},     {"?HX<A", "HOHA|_"}, {"?HX<OU", "HOU|__"},    {"?HX<HOU", "HOU|__"},
      {"?HX<<US", "HOUS|_"},  {"?HOX<", "HO|___"}, {"?HOUX<", "HOU|__"},    {"?UX<", "HOU|__"},
      {"?UX<HOUS", "HOUS|_"}, {"HO?H", "HO|H__"},  {"ORSE1ORSE", "HORS|E"}, {"ORSE1U<", "HU|_SE"},
      {"OX>A<", "HOX|__"},    {"ORT<", "HOR|__"},
  };
  for (auto [keys, row] : cases) {
    auto puzzle = Chain(DailyRegular);
    Type(puzzle, keys);
    EXPECT_EQ(Row(puzzle), row) << keys;
  }
}

TEST(WordChainPuzzle, TheArrowKeysFindTheLowestWordWhereItCanBeGuessed) {
  for (std::string language : {"en", "de"}) {
    auto puzzle = Chain(DailyRegular, language);
    puzzle.SelectNextWord(-1);
    EXPECT_EQ(puzzle.GetCurrentWord().WordIndex, 1);
    puzzle.SelectNextWord(+1);
    // Word 3 touches the solved last word, which is enough in English, while the German chain is
    // guessed from the top. Word 2 has no solved neighbour and is passed over.
    EXPECT_EQ(puzzle.GetCurrentWord().WordIndex, language == "en" ? 3 : 1);
    puzzle.SelectNextWord(-1);
    EXPECT_EQ(puzzle.GetCurrentWord().WordIndex, 1);
  }
}

TEST(WordChainPuzzle, ARowWithAGapCannotBeSent) {
  auto puzzle = Chain(DailyRegular);
  // The first letter of an empty row goes to the first open tile, whatever tile is selected. Once
  // the o is in, the selection holds and the s leaves a gap before it.
  puzzle.SelectTile(3, 1);
  Type(puzzle, "o");
  EXPECT_EQ(Row(puzzle), "Ho|___");
  puzzle.SelectTile(3, 1);
  Type(puzzle, "s");
  EXPECT_FALSE(puzzle.CanSubmitInput());
  puzzle.SelectTile(3, 3);
  Type(puzzle, "a");
  EXPECT_EQ(Row(puzzle), "Ra|__");
}

TEST(WordChainPuzzle, JudgesARow) {
  // A wrong answer shows two more letters: H becomes HOU, and the hard row, which showed none,
  // becomes HO and shrinks to the word's five tiles. Empty and short rows cost nothing, and
  // PlayTest counts no mistakes.
  struct {
    PuzzlePlayMode mode;
    const char* keys;
    Result result;
    const char* row;
    int mistakes;
  } cases[] = {
      {DailyRegular, "ouse", Result::Correct, "B|___", 0},    {DailyRegular, "", Result::Empty, "H|____", 0},
      {DailyRegular, "ou", Result::NotFullWord, "Hou|__", 0}, {DailyRegular, "edge", Result::Wrong, "HOU|__", 1},
      {DailyHard, "house", Result::Correct, "|________", 0},  {DailyHard, "top", Result::Wrong, "HO|___", 1},
      {DailyHard, "houses", Result::Wrong, "HO|___", 1},      {PlayTest, "edge", Result::Wrong, "HOU|__", 0},
  };
  for (auto [mode, keys, result, row, mistakes] : cases) {
    auto puzzle = Chain(mode);
    EXPECT_EQ(Send(puzzle, keys), result) << keys;
    EXPECT_EQ(Row(puzzle), row) << keys;
    EXPECT_EQ(puzzle.CurrentMistakes, mistakes) << keys;
  }
}

// '.' leaves the puzzle and comes back.
TEST(WordChainPuzzle, ChargesNoRightWordAfterAShortOne) {
  struct {
    const char* word;
    std::vector<const char*> keys;
  } cases[] = {
      {"HOUSE", {"OUS>E>", "OUS>HOUSE>", "OUS>OUSE>", "OU>SE>", "OU><USE>", "H>OUSE>"}},
      {"HOTEL", {"OUS>HOTEL>", "OUS>OTEL>", "AND>HAND>HOTEL>"}},
      {"HOLIDAY", {"AND>HOLIDAY>", "AND>OLIDAY>", "OLI>DAY>"}},
      {"BARCO", {"AR.BARCO>", "AR>.BARCO>", "AR>.ARCO>", "ALSO.BARCO>"}},
  };
  // One word stands between the solved ends, so the right answer wins at once. OUS>E> completes
  // the short row, while OUS>HOUSE> types the whole word over the letters that it kept.
  for (auto& [word, allKeys] : cases)
    for (std::string_view keys : allKeys) {
      auto puzzle = Chain(DailyRegular, "en", {"tree", word, "horse"});
      for (char key : keys) {
        Type(puzzle, {&key, 1});
        if (key != '.') continue;
        // The game goes through its saved form and needs its limits again. What was typed before
        // must not spoil the word typed after.
        puzzle = *NodraConverter().ToObject<WordChainPuzzle>(NodraConverter().ToNodra(puzzle));
        puzzle.InitPuzzle(Limits);
      }
      EXPECT_TRUE(puzzle.Vitoria()) << keys;
      EXPECT_TRUE(puzzle.NoMistakes()) << keys;
    }
}

TEST(WordChainPuzzle, TakesTheWholeWordAndItsMissingLetters) {
  // Repeated letters can be read in two ways. PAPA with one letter bought shows PA, and a typed PA
  // has to count as the rest, not as the beginning again. In LEPHANXT the X lands on the last tile
  // and the T replaces it.
  struct {
    PuzzlePlayMode mode;
    const char* word;
    int lettersPaidFor;
    std::vector<const char*> keys;
  } cases[] = {
      {DailyRegular, "HOLIDAY", 0, {"HOLIDAY", "OLIDAY", "HO<OLIDAY"}},
      {DailyRegular, "HOLIDAY", 2, {"HOLIDAY", "IDAY"}},
      {DailyRegular, "AARDE", 0, {"AARDE", "ARDE"}},
      {DailyRegular, "EEN", 0, {"EEN", "EN"}},
      {DailyRegular, "EEND", 0, {"EY<END"}},
      {DailyRegular, "CAMP", 0, {"CAN<CAMP", "CAN<MP", "CAN<<CAMP"}},
      {DailyRegular, "PAPA", 1, {"PAPA", "PA"}},
      {DailyHard, "AARDE", 0, {"AARDE"}},
      {DailyHard, "AARDE", 1, {"AARDE", "ARDE"}},
      {DailyRegular, "HOUSE", 1, {"HXS<<OUSE"}},
      {DailyRegular, "BUTTON", 2, {"BUTOA<<TON"}},
      {DailyRegular, "ELEPHANT", 0, {"LEPHANXT"}},
      {DailyRegular, "AARDE", 1, {"AA<AARDE"}},
      {DailyRegular, "PAPIER", 3, {"PAREI<<PAPIER"}},
      {DailyHard, "NIGHT", 2, {"NX<NIGHT"}},
      {DailyHard, "BILL", 3, {"BILL", "L"}},
      {DailyHard, "BILL", 0, {"BI???BILL"}},
  };
  for (auto& [mode, word, lettersPaidFor, allKeys] : cases)
    for (auto* keys : allKeys) {
      auto puzzle = Chain(mode, "en", {"tree", word, "horse"});
      if (lettersPaidFor) puzzle.RevealLetters(lettersPaidFor);
      EXPECT_EQ(Send(puzzle, keys), Result::Correct) << word << ' ' << keys;
    }

  auto art = Chain(DailyHard, "en", {"tree", "ART", "horse"});
  // The answer at the end of a longer word is not enough, as no letters were shown before it.
  EXPECT_EQ(Send(art, "HEART"), Result::Wrong);
}

TEST(WordChainPuzzle, ChargesNoRightWordOfAFastTypist) {
  for (std::string word : {"ACCOUNT", "BEACH", "DINNER", "ELBOW"})
    for (unsigned seed = 0; seed < 200; seed++) {
      // The same seed gives the same game on each run, so a failure can be replayed.
      std::mt19937 random(seed);
      auto puzzle = Chain(DailyRegular, "en", {"tree", word, "horse"});
      if (random() % 2) Send(puzzle, "ZZZZZZZ");
      if (random() % 2) puzzle.RevealLetters(1);

      // Typing starts at 0 for the whole word, or after the shown letters for the rest alone.
      // ACCOUNT after a wrong row shows ACC: 7 - 4 = 3.
      auto shown = word.size() - puzzle.GetCurrentWord().HiddenLetters(), start = random() % 2 ? shown : 0;
      if (random() % 2) Type(puzzle, word.substr(start, shown - start) + "ZZ");  // another word comes to mind first
      while (puzzle.GetCurrentWord().IsTyped()) puzzle.EraseLetter();

      std::string keys;
      for (auto i = start; i < word.size(); i++) {
        char slip = word[random() % word.size()];
        // A slip differs from the right letter and is erased at once, so what remains still spells
        // the word.
        if (slip != word[i] && random() % 5 == 0) keys += {slip, '<'};
        keys += word[i];
      }
      ASSERT_EQ(Send(puzzle, keys), Result::Correct) << word << ' ' << keys;
    }
}

TEST(WordChainPuzzle, TakesTheWordAsItsExpressionsInflectIt) {
  struct {
    const char *word, *above, *below;  // the answer, and how the two expressions write it
    std::vector<const char*> right, wrong;
  } cases[] = {
      {"мысль", "мыслей", "мысли", {"МЫСЛЬ", "МЫСЛИ", "МЫСЛЕЙ"}, {"ЧТЕНИЕ", "ВСЛУХ", "МЫС"}},
      {"ropa", "la ropa", "ropa de", {"ROPA"}, {"LA", "DE", "ROPADE"}},
      {"casa", "casa", "casa de", {"CASA"}, {"CASACO"}},
      {"acqua", "acqua calda", "acque", {"ACQUA", "ACQUE"}, {"CALDA"}},
  };
  for (auto& [word, above, below, right, wrong] : cases) {
    auto send = [&](const char* keys) {
      WordChainPuzzle puzzle;
      // A hard row is not cut to the answer's length, so longer forms fit: МЫСЛЕЙ has six letters,
      // the answer five.
      puzzle.PuzzlePlayMode = DailyHard;
      puzzle.Language = Letters(word)[0] > U'z' ? "ru" : "es";
      for (auto* each : {"first", word, "last"}) puzzle.WordsList.push_back({.W = each, .N = each});
      puzzle.ExpressionsList = {{"first", above}, {below, "last"}};
      puzzle.InitPuzzle(Limits);
      // Type works byte by byte and would split Cyrillic letters, so these go in as whole code
      // points.
      for (char32_t letter : Letters(keys)) puzzle.InputLetter(ToUtf8(letter));
      return puzzle.InputAnswer().Result;
    };
    for (auto* keys : right) EXPECT_EQ(send(keys), Result::Correct) << keys;
    for (auto* keys : wrong) EXPECT_EQ(send(keys), Result::Wrong) << keys;
  }
}

TEST(WordChainPuzzle, MistakesNeverGiveTheLastLetterAndCanBeBought) {
  auto puzzle = Chain(DailyRegular);
  EXPECT_THROW(puzzle.GetMoreAttempts(), std::logic_error);
  // Two letters are due each time, but the last one stays hidden: HOU, then HOUS, then nothing
  // new. The third mistake reaches the limit.
  for (auto* row : {"HOU|__", "HOUS|_", "HOUS|_"}) {
    Send(puzzle, "xxxx");
    EXPECT_EQ(Row(puzzle), row);
  }
  EXPECT_TRUE(puzzle.Finished());

  auto underLowerLimit = puzzle;
  // The new limits make 1 + 1 = 2, less than the three mistakes already made, yet buying must
  // still reopen the game.
  underLowerLimit.InitPuzzle({.MaxMistakes = 1, .MoreMistakes = 1});
  underLowerLimit.GetMoreAttempts();
  EXPECT_FALSE(underLowerLimit.Finished());

  puzzle.GetMoreAttempts();
  EXPECT_EQ(puzzle.MaximumMistakes(), 5);
}

TEST(WordChainPuzzle, OnlyWordsNextToSolvedOnesAreSelected) {
  using enum WordChainTileSelectionResult;
  // Here x is the tile and y the word. Word 3 leans on the solved last word, which counts in
  // English but not in Portuguese.
  struct {
    const char* language;
    int x, y;
    WordChainTileSelectionResult result;
  } cases[] = {
      {"en", 2, 1, Valid},    {"en", 1, 3, Valid}, {"pt", 1, 3, WrongWord},  {"en", 1, 2, WrongWord},
      {"en", 0, 1, Revealed}, {"en", 6, 1, None},  {"en", 1, 0, WordSolved},
  };
  for (auto [language, x, y, result] : cases)
    EXPECT_EQ(Chain(DailyRegular, language).SelectTile(x, y), result) << language << x << y;
}

TEST(WordChainPuzzle, IsWonFromBothEndsAndByPowerUps) {
  auto puzzle = Chain(DailyRegular);
  puzzle.SelectTile(1, 3);
  EXPECT_EQ(puzzle.RevealLetters(1).TotalRevealed, 1);
  // RA stands already, so two of the three letters can be shown. That solves race, and the turn
  // passes to boat beside it.
  EXPECT_EQ(puzzle.RevealLetters(3).TotalRevealed, 2);
  EXPECT_EQ(Row(puzzle), "B|___");
  EXPECT_TRUE(puzzle.OnlyPowerUps);

  Send(puzzle, "oat");
  Send(puzzle, "ouse");
  EXPECT_TRUE(puzzle.Vitoria());
  EXPECT_FALSE(puzzle.OnlyPowerUps);
  // The two purchases showed 1 + 2 = 3 letters, but the count is 2.
  EXPECT_EQ(puzzle.RevealedLetters, 2);
  EXPECT_EQ(puzzle.CurrentTile(), nullptr);
  Type(puzzle, "x");
  EXPECT_EQ(std::ranges::count(puzzle.GetCurrentWord().Tiles, "x", &WordChainTile::InputLetter), 0);
}

TEST(WordChainPuzzle, ASolvedWordFollowsTheTextThatIsShown) {
  using enum WordChainTileType;
  auto puzzle = Chain(DailyRegular);
  puzzle.WordsList[1] = {.W = "pão de", .N = "pao"};
  // Chain had set up the tiles for the old word, so they are built again.
  puzzle.InitPuzzle(Limits);
  EXPECT_EQ(Send(puzzle, "ao"), Result::Correct);

  auto& tiles = puzzle.WordsList[1].Tiles;
  EXPECT_EQ(tiles[1].W, "Ã");
  // The player typed pao, but the row shows the whole text: three green letters, a dark tile for
  // the space, D and E in white, and two dark tiles that fill up the eight.
  EXPECT_TRUE(std::ranges::equal(tiles, std::array{Green, Green, Green, Dark, White, White, Dark, Dark}, {},
                                 &WordChainTile::Type));
}

}
