/*
 * Checks a year of puzzles for the games made from written files, and how those files are read.
 * Repeats makes sure that a puzzle rests long enough, while CountSolutions and WinsByGuessing play
 * the Connected and WordChain puzzles to see that they can be solved. Tests over FoldersWith cover
 * each language that has the file, the rest use English. MistakeIn loads a file with one bad line
 * and returns the message about it.
 */
#include "platform/files/Files.h"
#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"
#include "server/games/connected/Connected.h"
#include "server/games/connected/Groups.h"
#include "server/games/consensus/Consensus.h"
#include "server/games/consensus/Questions.h"
#include "server/games/cryptogram/Cryptogram.h"
#include "server/games/cryptogram/Solver.h"
#include "server/games/wordchain/Links.h"
#include "server/games/wordchain/WordChain.h"
#include "tests/platform/TemporaryFolder.h"
#include "tests/server/Playing.h"
#include "tests/server/games/Year.h"
#include "wire/puzzle/Connected.h"
#include "wire/puzzle/Cryptogram.h"
#include "wire/puzzle/WordChain.h"

namespace Server {

namespace {

constexpr auto English = ASSETS "/server/en";

// Notes the daily puzzles of both modes, and fails if one returns too soon.
struct Repeats {
  void Note(const std::string& puzzle, int day) {
    // Each mode counts its days from 0, so the second year is compared with days on either side;
    // hence the absolute difference. The same puzzle in both modes on one day gives 0 and fails.
    for (int other : Days[puzzle]) EXPECT_GT(std::abs(day - other), Rest) << puzzle;
    Days[puzzle].push_back(day);
  }

  int Rest = 180;
  std::map<std::string, std::vector<int>> Days;
};

// By trying every group for every word.
int CountSolutions(std::span<const Wire::ConnectedWordModel> words, std::map<const Connected::Group*, int>& room) {
  // Each word has found a group with room, which makes one complete solution.
  if (words.empty()) return 1;
  int solutions = 0;
  for (auto& [group, left] : room) {
    if (left == 0 || !group->Fits(words.front().Palavra)) continue;
    // The room is shared by the whole search, so the place taken here is given back after the
    // recursion, before the next group is tried.
    --left;
    solutions += CountSolutions(words.subspan(1), room);
    ++left;
  }
  return solutions;
}

}

TEST(Connected, HasOneSolutionAndDecoysOnlyWhenHard) {
  Connected::Groups groups(English);
  std::map<std::string, const Connected::Group*> byTheme;
  // Puzzles name their groups by theme alone, so two groups with the same theme couldn't be told
  // apart below.
  for (const auto& group : groups.All) EXPECT_TRUE(byTheme.emplace(group.Theme, &group).second) << group.Theme;

  Repeats repeats{.Rest = 120};
  for (auto mode : {Mode::Regular, Mode::Hard})
    for (int day = 0; const auto& puzzle : YearOf<Wire::ConnectedModel>(Connected::TheGame(), mode)) {
      std::string themes;
      std::map<const Connected::Group*, int> room;
      for (const auto& group : puzzle.Grupos) {
        themes += group.Tema + "; ";
        // Only the four groups of this puzzle are open to its words, with four places each, so
        // sixteen words fill them exactly.
        room[byTheme.at(group.Tema)] = 4;
      }
      repeats.Note(themes, day++);
      EXPECT_EQ(CountSolutions(puzzle.Palavras, room), 1) << themes;

      std::set<std::string> words;
      std::set<int> cells;
      int decoys = 0;
      for (const auto& word : puzzle.Palavras) {
        words.insert(word.Palavra);
        // Numbers the places of a board four wide, so that two words in one place leave fewer than
        // 16 numbers.
        cells.insert(4 * word.Y + word.X);
        // A decoy is a word that fits more than one of the puzzle's groups. Regular puzzles have
        // none, hard ones at least three.
        decoys += std::ranges::count_if(room, [&](auto entry) { return entry.first->Fits(word.Palavra); }) > 1;
      }
      EXPECT_TRUE(words.size() == 16 && cells.size() == 16) << themes;
      EXPECT_TRUE(mode == Mode::Hard ? decoys >= 3 : decoys == 0) << themes;
    }
}

TEST(WordChain, HasOneKnownWordForEachRow) {
  WordChain::Links links(English);
  Repeats repeats{.Rest = 90};
  for (auto mode : {Mode::Regular, Mode::Hard})
    for (int day = 0; const auto& puzzle : YearOf<Wire::WordChainModel>(WordChain::TheGame(), mode)) {
      WordChain::Chain chain;
      for (const auto& step : puzzle.Steps) chain.push_back(step.RespostaNormalizada);
      auto name = testing::PrintToString(chain);
      repeats.Note(name, day++);
      ASSERT_EQ(std::set(chain.begin(), chain.end()).size(), chain.size()) << name;
      EXPECT_EQ(puzzle.Expressions.size(), chain.size() - 1);
      for (const auto& [first, second] : puzzle.Expressions) EXPECT_TRUE(links.Has(first, second)) << name;

      // The first and last words are left out, as each row is judged by its neighbours. Writing
      // row + 1 on the left keeps the unsigned size from wrapping on an empty chain.
      for (std::size_t row = 1; row + 1 < chain.size(); ++row) {
        // In hard mode the one fitting word must link to the row above and the row below. In
        // regular mode it must follow the row above and share the answer's first letter and
        // length.
        auto fits = [&](const auto& word) {
          if (mode == Mode::Hard) return links.Has(word, chain[row + 1]);
          return word[0] == chain[row][0] && word.size() == chain[row].size();
        };
        EXPECT_EQ(std::ranges::count_if(links.After(chain[row - 1]), fits), 1) << name;
      }
    }
}

// Whoever says "torta di mele" sees "mele" on the tiles. Russian and Turkish are an exception: their cases would give
// every pair away. There the tiles show the base form, and the game takes both.
TEST(WordChain, AsksForWordsAsTheirExpressionsHaveThem) {
  for (const auto& folder : FoldersWith(WordChain::Links::File)) {
    auto language = folder.filename();
    if (language == "ru" || language == "tr") continue;
    auto spelling = SpellingOf(folder);
    WordChain::Links links(folder);
    for (const auto& line : ContentFile(folder / WordChain::Links::File).Lines) {
      auto first = spelling.Typed(line.Fields[0]).ToString();
      for (const auto& second : links.After(first)) {
        auto [firstPart, secondPart] = links.ExpressionOf(first, second);
        auto said = spelling.Typed(firstPart + " " + secondPart);
        // Signs without a key become spaces, so a word joined to another by such a sign still
        // stands alone.
        std::ranges::replace_if(said, [&](char32_t sign) { return !spelling.HasKey(sign); }, U' ');
        // The added spaces make this a match of whole words, also at either end: " torta di mele "
        // contains " mele ", but not " mel ".
        EXPECT_TRUE((" " + said.ToString() + " ").contains(" " + second + " ")) << firstPart << " " << secondPart;
      }
    }
  }
}

// How a hard puzzle goes for a player who knows every pair of the file, but guesses among them. A wrong guess shows the
// word's length and another letter of it.
static bool WinsByGuessing(const WordChain::Links& links, const std::vector<Wire::WordChainWordModel>& steps,
                           const Wire::WordChainConfigModel& limits, Random& random) {
  // Mistakes add up over the whole chain, while the letters shown start again with each row.
  int mistakes = 0;
  for (std::size_t row = 1; row + 1 < steps.size(); ++row) {
    const auto& answer = steps[row].RespostaNormalizada;
    auto candidates = links.After(steps[row - 1].RespostaNormalizada);
    // Starts with each word that follows the row above. The answer is like itself and so survives
    // the filter below, which keeps the list from running empty.
    std::vector<std::string> open(candidates.begin(), candidates.end());
    for (int shown = 0;;) {
      auto guess = random.Pick(open);
      if (guess == answer) break;
      if (++mistakes == limits.MaxMistakes) return false;

      Letters letters(answer);
      // The last letter is never shown, however many mistakes are made.
      shown = std::min(shown + limits.LettersToShowByMistake, letters.Count() - 1);
      // Keeps words of the answer's length that begin with the letters shown, without the guess
      // just made. If the answer is "cream" and one letter is shown, five-letter words with c
      // remain.
      std::erase_if(open, [&](const std::string& text) {
        Letters word(text);
        bool isLike = word.Count() == letters.Count() && word.Codes.starts_with(letters.Codes.substr(0, shown));
        return !isLike || text == guess;
      });
    }
  }
  return true;
}

TEST_F(Playing, HardWordChainIsWonByWhoeverKnowsThePairs) {
  const Content content(ASSETS "/server");
  // The limits come from the configuration a player gets at login, so the test follows what the
  // server really sends.
  auto limits = Login().Config.Puzzle.WordChainHard;
  // A fixed seed makes the guesses the same in each run.
  Random random("player");
  for (const auto& folder : FoldersWith(WordChain::Links::File)) {
    WordChain::Links links(folder);
    int won = 0;
    for (int day = 0; day < 366; ++day) {
      Order order{.Slot = {Wire::PuzzleType::WordChain, Mode::Hard, day},
                  .Language = folder.filename(),
                  .Content = content,
                  .Random = random};
      auto puzzle = FromWire<Wire::WordChainModel>(WordChain::TheGame().Make(order)).value();
      won += WinsByGuessing(links, puzzle.Steps, limits, random);
    }
    // 0.95 * 366 is 347.7, so at least 348 of the puzzles must be won in each language.
    EXPECT_GE(won, 0.95 * 366) << folder;
  }
}

TEST(Cryptogram, FollowsFromWhatIsShown) {
  Cryptogram::Sentences sentences(English);
  Repeats repeats;
  for (auto mode : {Mode::Regular, Mode::Hard})
    for (int day = 0; const auto& puzzle : YearOf<Wire::CryptogramModel>(Cryptogram::TheGame(), mode)) {
      std::string text;
      std::vector<bool> locked;
      std::map<int, char> letters;
      for (const auto& cell : puzzle.Cells) {
        // Only hard puzzles lock cells, and a locked cell is neither revealed nor directly after
        // another locked one.
        EXPECT_FALSE(cell.Locked && (cell.Revealed || locked.back() || mode != Mode::Hard)) << text;
        text += cell.Character;
        locked.push_back(cell.Locked);
        // Cells numbered 0 are outside the code. For the others, emplace keeps the first letter
        // seen for a number, and later cells with that number must show the same one.
        if (cell.Number != 0) { EXPECT_EQ(letters.emplace(cell.Number, text.back()).first->second, text.back()); }
      }
      repeats.Note(text, day++);

      std::u32string codes(text.begin(), text.end());
      const auto& sentence = *std::ranges::find(sentences.All, codes, &Cryptogram::Sentence::Text);
      Cryptogram::Solver solver(sentences, sentence, locked, {.PercentFilled = 50, .MostCandidates = 2});
      // Before any letter is given, the solver must still have empty cells, or the check after the
      // loop would prove nothing.
      EXPECT_FALSE(solver.EmptyCells().empty());
      // A letter revealed in several cells is given to the solver once, so the size of this set is
      // the number of different letters shown.
      std::set<char32_t> given;
      for (const auto& cell : puzzle.Cells)
        if (cell.Revealed && given.insert(codes[cell.Index]).second) solver.Give(codes[cell.Index]);
      EXPECT_TRUE(solver.EmptyCells().empty()) << text;
      // At least one numbered letter has to be left for the player to work out.
      EXPECT_LT(given.size(), letters.size()) << text;
    }
}

TEST(Consensus, RestsItsQuestions) {
  Repeats repeats;
  for (auto mode : {Mode::Regular, Mode::Hard})
    for (int day = 0; const auto& puzzle : YearOf<Wire::ConsensusModel>(Consensus::TheGame(), mode))
      repeats.Note(puzzle.Pergunta, day++);
}

TEST(Consensus, TakesWhatOnlyOneAnswerCouldMean) {
  TemporaryFolder folder;
  Files files(folder.Path / "en");
  ASSERT_TRUE(files.WriteText(Consensus::Questions::File, "Any? | eat * | 9 egg | 8 boxes | 7 pan | 6 pans\n"));
  // The table tells how to get the singular and plural of a word: by default the plural adds s,
  // while a word in -xes is a plural whose singular ends in -x. The last line adds a phrase for
  // the singular.
  ASSERT_TRUE(
      files.WriteText(Consensus::Phrasing::File, "forms | one | many\n- | + | +s\n-xes | -x | +\nsay one | a *\n"));
  Consensus::Questions questions(folder.Path / "en");
  auto answers = Ask(questions.All.at(0), Consensus::Phrasing(folder.Path / "en")).Respostas;
  // "pans" and "eat pans" could be meant for either pan or pans, so neither answer lists them.
  // "boxes" stands alone, so it also takes its singular, "box".
  const char* expected[] = {"a egg, eat egg, eat eggs, eggs", "a box, box, eat box, eat boxes", "a pan, eat pan",
                            "a pans, eat panss, panss"};
  for (int index = 0; const auto& answer : answers)
    EXPECT_EQ(fmt::format("{}", fmt::join(*answer.RespostasAlternativas, ", ")), expected[index++]);
}

template <class Written>
static std::string MistakeIn(std::string_view line) {
  TemporaryFolder folder;
  EXPECT_TRUE(Files(folder.Path).WriteText(Written::File, fmt::format("// How to add\n{}\n", line)));
  try {
    Written written(folder.Path);
  } catch (const ContentError& error) {
    std::string message = error.what();
    // Cuts off the path and the five characters of ".txt:", so that the message starts with the
    // line number and doesn't depend on the temporary folder.
    return message.substr(message.rfind(".txt:") + 5);
  }
  return "";
}

TEST(WrittenGames, NameTheLineOfAMistake) {
  // Each line breaks one rule of its file. The last one has shares of 50 + 40 + 9 + 9 = 108, and
  // the one before it leaves out the number in front of "cat".
  std::pair<std::string, const char*> cases[] = {
      {MistakeIn<Connected::Groups>("5 | Pets | cat, dog, fish, bird"), "2: the level is not 1, 2, 3 or 4"},
      {MistakeIn<Connected::Groups>("1 | Pets | cat, dog, fish"), "2: the group has fewer than four words"},
      {MistakeIn<WordChain::Links>("ice | cream cone"), "2: \"cream cone\" is no word of 2 to 10 letters"},
      {MistakeIn<Cryptogram::Sentences>("Pets | Too short."), "2: a sentence has 40 to 110 characters"},
      {MistakeIn<Consensus::Questions>("A pet? | 50 dog | cat"), "2: \"cat\" has no share"},
      {MistakeIn<Consensus::Questions>("A pet? | 50 dog | 40 cat | 9 fish | 9 bird"),
       "2: the shares add up to more than 100"},
  };
  for (const auto& [found, expected] : cases) EXPECT_EQ(found, expected);
}

}
