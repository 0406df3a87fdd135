/*
 * Checks a year of daily puzzles for five word games, the word files behind them, and the
 * statistics and coins that finished plays bring. The year tests take each puzzle apart with small
 * helpers that search by brute force: CellsOf lays words on a board, RunsIn reads them back,
 * FewestSwaps and HasTwin try swaps, and Neighbors walks from word to word. The WordGames tests go
 * through the server instead: Finish fetches today's puzzle, sends a play for it and returns the
 * statistics.
 */
#include "server/content/Answers.h"
#include "server/content/ContentFile.h"
#include "server/content/Dictionary.h"
#include "server/content/Language.h"
#include "server/games/hashtag/Hashtag.h"
#include "server/games/password/Password.h"
#include "server/games/permuto/Permuto.h"
#include "server/games/permuto/Wheels.h"
#include "server/games/rungle/Rungle.h"
#include "server/games/tangle/Tangle.h"
#include "tests/server/Playing.h"
#include "tests/server/games/Year.h"
#include "wire/puzzle/Hashtag.h"
#include "wire/puzzle/Password.h"
#include "wire/puzzle/Permuto.h"
#include "wire/puzzle/Rungle.h"
#include "wire/puzzle/Tangle.h"

namespace Server {

namespace {

constexpr Mode DailyModes[] = {Mode::Regular, Mode::Hard};
constexpr auto English = ASSETS "/server/en";

std::set<std::string> AnswersOf(int length, std::initializer_list<WordKind> kinds) {
  std::set<std::string> words;
  for (const auto& answer : Answers(English).Of(length, kinds)) words.insert(answer.Word.ToString());
  return words;
}

// The exchange puts the new letter into the copy and returns the old one, which must differ. The
// patched copy must then equal the other word: "cold" to "cord" at 2 swaps l for r and matches,
// while "cold" to "card" at 2 gives "cord" and fails.
bool DiffersOnlyAt(int place, std::string before, const std::string& after) {
  return std::exchange(before[place], after[place]) != after[place] && before == after;
}

// The letters of a board, by x and y. Words must agree where they cross.
using Cells = std::map<std::pair<int, int>, char>;

Cells CellsOf(const auto& words) {
  Cells cells;
  for (const auto& word : words) {
    auto [x, y, direction] = word.Posicao;
    for (char letter : word.RespostaNormalizada) {
      // Where a word crosses an earlier one, try_emplace keeps the letter that is there and
      // returns it, so a clash shows up here.
      EXPECT_EQ(cells.try_emplace({x, y}, letter).first->second, letter) << word.RespostaNormalizada;
      ++(direction == Wire::DirectionModel::Horizontal ? x : y);
    }
  }
  return cells;
}

// Every row of two letters or more, across and down.
std::multiset<std::string> RunsIn(const Cells& cells) {
  std::multiset<std::string> runs;
  for (auto [dx, dy] : {std::pair(1, 0), {0, 1}})
    for (auto [first, letter] : cells) {
      auto [x, y] = first;
      // A cell with a neighbour before it belongs to a run that starts earlier. Skipping it reads
      // each run once, from its first letter.
      if (cells.contains({x - dx, y - dy})) continue;
      std::string run;
      for (; cells.contains({x, y}); x += dx, y += dy) run += cells.at({x, y});
      // A letter of an across word with nothing above or below it is a run of one going down, and
      // no word.
      if (run.size() > 1) runs.insert(run);
    }
  return runs;
}

void EraseConnected(Cells& cells, int x, int y) {
  // Erasing doubles as marking the cell visited. A cell that is empty or already erased ends the
  // recursion.
  if (!cells.erase({x, y})) return;
  for (auto [dx, dy] : {std::pair(1, 0), {-1, 0}, {0, 1}, {0, -1}}) EraseConnected(cells, x + dx, y + dy);
}

// By trying every tile that has the first missing letter. More than any board allows if the letters are not all there.
int FewestSwaps(std::string board, std::string_view solution) {
  // Everything before this tile is right already, so only later tiles need trying. For board "abc"
  // and solution "bca", the b comes forward to give "bac", then the c to give "bca": two swaps.
  auto wrong = std::ranges::mismatch(board, solution).in1 - board.begin();
  if (wrong == std::ssize(board)) return 0;
  int fewest = 99;
  for (auto other = wrong + 1; other < std::ssize(board); ++other) {
    // A tile that is already in its place is left there, even if it has the wanted letter.
    if (board[other] != solution[wrong] || board[other] == solution[other]) continue;
    std::swap(board[wrong], board[other]);
    fewest = std::min(fewest, 1 + FewestSwaps(board, solution));
    // Puts the tiles back before the next candidate is tried from the same board.
    std::swap(board[wrong], board[other]);
  }
  return fewest;
}

// Whether two letters can trade places so that every row is a word again.
bool HasTwin(const std::vector<Wire::HashtagWordModel>& solution, const std::set<std::string>& words) {
  // The loops below hold references into this map, so a swap there changes what rowsAreWords
  // reads.
  auto cells = CellsOf(solution);
  auto rowsAreWords = [&] {
    return std::ranges::all_of(RunsIn(cells), [&](const auto& run) { return words.contains(run); });
  };
  for (auto& [a, first] : cells)
    for (auto& [b, second] : cells) {
      // Takes each pair of cells once, and skips equal letters, whose swap would give the solution
      // itself and pass for a twin.
      if (a >= b || first == second) continue;
      std::swap(first, second);
      if (rowsAreWords()) return true;
      std::swap(first, second);
    }
  return false;
}

// The map is ordered by x and then y, so the letters come column by column. Two boards of the same
// shape give strings that can be compared place by place.
std::string LettersOf(const Cells& cells) {
  std::string letters;
  for (auto [cell, letter] : cells) letters += letter;
  return letters;
}

// The four-letter words of the dictionary, searched without the maker's graph.
class Neighbors {
public:
  Neighbors() {
    for (const auto& word : Dictionary(English).TypedWords(4)) isWord_[Code(word.ToString())] = true;
  }

  // Returns the codes of the words that can be reached in this many steps or fewer, the start
  // included. Each step replaces one letter's five bits with each of the 26 letters and keeps the
  // results that are words.
  std::set<int> Within(int steps, const std::string& start) const {
    std::set reached{Code(start)};
    // The inner loop runs over a copy, since reached grows meanwhile. Without the copy, words
    // found in this step could be followed further in the same step.
    for (int step = 0; step < steps; ++step)
      for (int word : std::vector(reached.begin(), reached.end()))
        for (int shift = 0; shift < 20; shift += 5)
          for (int letter = 0; letter < 26; ++letter)
            if (int next = (word & ~(31 << shift)) | (letter << shift); isWord_[next]) reached.insert(next);
    return reached;
  }

private:
  // Packs five bits a letter with a as 0, so "abcd" becomes (1 * 32 + 2) * 32 + 3 = 1091. Only
  // lowercase a to z fits this scheme.
  static int Code(std::string_view word) {
    int code = 0;
    for (char letter : word) code = code * 32 + (letter - 'a');
    return code;
  }

  // Four letters of five bits make 20 bits, so there is a slot for each possible code.
  std::vector<char> isWord_ = std::vector<char>(1 << 20);
};

}

TEST(Answers, TellTheLineOfAMistake) {
  TemporaryFolder assets;
  Files files(assets.Path);
  ASSERT_TRUE(files.WriteText("pelto/word-dictionaries/dictionary_en.csv", "#;en;1\ncafé;cafe\ndarn;darn\ntea;tea\n"));
  ASSERT_TRUE(files.WriteText("server/en/blocked.txt", "darn"));
  for (std::string mistake : {"tee", "darn", "café", "tea | odd"}) {
    ASSERT_TRUE(files.WriteText("server/en/answers.txt", "café\n" + mistake));
    try {
      Answers answers(assets.Path / "server/en");
      ADD_FAILURE() << mistake;
    } catch (const ContentError& error) {
      EXPECT_TRUE(std::string_view(error.what()).contains("answers.txt:2: ")) << error.what();
    }
  }
}

TEST(Dictionaries, HaveNoSlurs) {
  for (const auto& folder : FoldersWith("refused.txt")) {
    Dictionary dictionary(folder);
    auto spelling = SpellingOf(folder);
    // The refused word is first put into the form it has on tiles, so that it is looked up as a
    // player would enter it.
    for (const auto& line : ContentFile(folder / "refused.txt").Lines)
      EXPECT_FALSE(dictionary.Typed(spelling.OnTiles(line.Fields.front()).ToString())) << line.Fields.front();
  }
}

TEST(AYearOf, Password) {
  Dictionary dictionary(English);
  // Shared by both modes, so a regular answer may not return in the hard year either.
  std::set<std::string> seen;
  for (auto mode : DailyModes)
    for (const auto& puzzle : YearOf<Wire::PasswordModel>(Password::TheGame(), mode)) {
      EXPECT_EQ(puzzle.PalavraNormalizada.size(), 5) << puzzle.Palavra;
      EXPECT_EQ(dictionary.Typed(puzzle.Palavra), Letters(puzzle.PalavraNormalizada));
      EXPECT_TRUE(seen.insert(puzzle.Palavra).second) << puzzle.Palavra;
    }

  auto answers = AnswersOf(5, {WordKind::Common, WordKind::Rare});
  auto stems = AnswersOf(4, {WordKind::Common, WordKind::Rare});
  EXPECT_GE(answers.size(), 1200);
  for (const auto& word : answers) {
    // Catches a four-letter answer with an ending: "boats" is "boat" and s, "baked" is "bake" and
    // d. A word such as "glass" passes as long as "glas" is no answer.
    bool looksInflected = word.ends_with('s') || word.ends_with("ed");
    EXPECT_FALSE(looksInflected && stems.contains(word.substr(0, 4))) << word;
  }
}

TEST(AYearOf, Hashtag) {
  auto answers = AnswersOf(5, {WordKind::Common, WordKind::Rare});
  std::set<std::string> dictionary;
  for (const auto& word : Dictionary(English).TypedWords(5)) dictionary.insert(word.ToString());
  // Refused words count as words here, so a board that could also be solved with one of them is
  // reported as having a twin.
  for (const auto& line : ContentFile(ASSETS "/server/en/refused.txt").Lines) dictionary.emplace(line.Fields.front());
  std::set<std::string> seen;
  for (auto [mode, toSpare] : {std::pair(Mode::Regular, 5), {Mode::Hard, 3}})
    for (const auto& puzzle : YearOf<Wire::HashtagModel>(Hashtag::TheGame(), mode)) {
      auto solution = LettersOf(CellsOf(puzzle.Respostas));
      // Four words of five letters that cross in four cells leave 20 - 4 = 16 letters. The swap
      // search needs the two boards to be of equal length, so a wrong count ends the test.
      ASSERT_EQ(solution.size(), 16);
      EXPECT_TRUE(seen.insert(solution).second) << solution;
      for (const auto& word : puzzle.Respostas) EXPECT_TRUE(answers.contains(word.RespostaNormalizada)) << solution;
      EXPECT_FALSE(HasTwin(puzzle.Respostas, dictionary)) << solution;

      int swaps = FewestSwaps(LettersOf(CellsOf(puzzle.RespostasEmbaralhadas)), solution);
      // Even the best play needs six swaps, and it must leave five moves to spare in regular mode
      // and three in hard mode.
      EXPECT_LE(swaps + toSpare, Hashtag::MaxMoves) << solution;
      EXPECT_GE(swaps, 6) << solution;
    }
}

TEST(AYearOf, Tangle) {
  auto familiar = AnswersOf(4, {WordKind::Common, WordKind::Form});
  Neighbors neighbors;
  std::set<std::string> seen;
  for (auto mode : DailyModes)
    for (const auto& puzzle : YearOf<Wire::TangleModel>(Tangle::TheGame(), mode)) {
      auto name = puzzle.PalavraInicial + " to " + puzzle.PalavraFinal;
      EXPECT_TRUE(seen.insert(name).second) << name;
      // Follows the path from the first word. Each step must change one letter at the place it
      // names, and the last must arrive at the final word.
      auto word = puzzle.PalavraInicial;
      for (const auto& step : puzzle.CaminhoOtimo) {
        EXPECT_TRUE(DiffersOnlyAt(step.IndiceLetraTrocada, word, step.Palavra)) << name;
        EXPECT_TRUE(familiar.contains(step.Palavra)) << name;
        word = step.Palavra;
      }
      EXPECT_EQ(word, puzzle.PalavraFinal);

      // A shorter way would meet in the middle.
      int shorter = int(puzzle.CaminhoOtimo.size()) - 1;
      // For a path of six steps, shorter is 5: two steps from the start and three from the goal.
      // Steps work both ways and Within includes nearer words, so a common word would prove a way
      // of five steps or fewer.
      auto fromStart = neighbors.Within(shorter / 2, puzzle.PalavraInicial);
      auto fromGoal = neighbors.Within(shorter - shorter / 2, puzzle.PalavraFinal);
      EXPECT_TRUE(std::ranges::none_of(fromStart, [&](int middle) { return fromGoal.contains(middle); })) << name;
    }
}

TEST(AYearOf, Permuto) {
  std::set<std::string> common;
  for (int length = 3; length <= 6; ++length) common.merge(AnswersOf(length, {WordKind::Common}));
  std::set<std::string> seen;
  for (auto mode : DailyModes)
    for (const auto& puzzle : YearOf<Wire::PermutoModel>(Permuto::TheGame(), mode)) {
      SCOPED_TRACE(puzzle.Seed);
      EXPECT_TRUE(seen.insert(puzzle.Seed).second);
      std::multiset<std::string> answers;
      for (const auto& answer : puzzle.Respostas) {
        const auto& word = answer.RespostaNormalizada;
        EXPECT_FALSE(answers.contains(word));
        answers.insert(word);
        // A letter may not be used more often than the seed has it.
        for (char letter : word) EXPECT_LE(std::ranges::count(word, letter), std::ranges::count(puzzle.Seed, letter));
      }
      EXPECT_GE(answers.size(), mode == Mode::Hard ? 10 : 6);
      // The checks below, of the share of common words and of the board, are for regular puzzles
      // only.
      if (mode == Mode::Hard) continue;

      auto isFormed = [&](const std::string& word) { return Permuto::CanForm(word, puzzle.Seed); };
      // The answers must be more than half of the common words the seed can form: with 7 answers
      // there may be at most 13 such words.
      EXPECT_GT(2 * std::ssize(answers), std::ranges::count_if(common, isFormed));

      auto cells = CellsOf(puzzle.Respostas);
      // Holds only if each answer stands on the board and no letters that happen to touch spell
      // anything more.
      EXPECT_EQ(RunsIn(cells), answers);
      for (auto [x, y] : std::views::keys(cells)) EXPECT_TRUE(x >= 0 && x < 8 && y >= 0 && y < 8);
      // Has to be the last check, as it empties the board. Cells that remain belong to words that
      // don't connect to the first one.
      EraseConnected(cells, puzzle.Respostas[0].Posicao.X, puzzle.Respostas[0].Posicao.Y);
      EXPECT_TRUE(cells.empty());
    }
}

TEST(AYearOf, Rungle) {
  std::set<std::set<std::string>> seen;
  for (auto [mode, rungs] : {std::pair(Mode::Regular, 8), {Mode::Hard, 10}})
    for (const auto& puzzle : YearOf<Wire::RungleModel>(Rungle::TheGame(), mode)) {
      auto word = puzzle.StarterWord;
      std::set words{word};
      for (const auto& rung : puzzle.Fases) {
        // The starter word is in the set already, so the first rung is number 1. A word that came
        // back wouldn't enlarge the set, and the next number would be off.
        EXPECT_EQ(rung.Numero, words.size());
        EXPECT_TRUE(DiffersOnlyAt(rung.LetraTrocadaIndice, word, rung.Resposta)) << rung.Resposta;
        EXPECT_EQ(rung.LetraTrocada, rung.Resposta.substr(rung.LetraTrocadaIndice, 1));
        EXPECT_FALSE(rung.Dica.empty());
        word = rung.Resposta;
        words.insert(word);
      }
      EXPECT_EQ(words.size(), rungs + 1) << puzzle.StarterWord;
      // Sets are compared without regard to order, so the same ladder climbed from the other end
      // counts as a repeat.
      EXPECT_TRUE(seen.insert(words).second) << puzzle.StarterWord;
    }
}

struct WordGames : Playing {
  // Completes today's puzzle with the game's own members of a play, and returns the statistics.
  template <class Play>
  Json Finish(const Wire::PuzzleEndpoints& game, Difficulty difficulty, std::invocable<const Json&> auto playOf) {
    auto puzzle = Player.Ask<Json>(game.Get, Choice(Today, difficulty));
    auto play = ToWire(Play());
    // The default play is filled in first, so a test names only the members it cares about. The
    // puzzle's Id and Assinatura go in last, copied from the puzzle that was served.
    play.update(playOf(puzzle));
    play.update({{"Puzzle", puzzle["Id"]}, {"Assinatura", puzzle["Assinatura"]}, {"DataDoPlayer", Date(Today)}});
    return Player.Ask<Json>(game.Complete, {{"result", play}, {"difficulty", int(difficulty)}})["PlayResult"]["Stats"];
  }
};

TEST_F(WordGames, ChartsCountOnlyWins) {
  // Makes a play of two tries, the second of which is the answer itself when last is null.
  auto guess = [](const char* last) {
    return [last](const Json& puzzle) {
      const auto& answer = puzzle["PalavraNormalizada"];
      return Json{{"PalavraNormalizada", answer}, {"Tentativas", Json::array({"qualm", last ? Json(last) : answer})}};
    };
  };
  Finish<Wire::PlayerPasswordPlayRequest>(MirelApiEndpoint.Password, Regular, guess(nullptr));
  auto password = Finish<Wire::PlayerPasswordPlayRequest>(MirelApiEndpoint.Password, Hard, guess("xylem"));
  EXPECT_EQ(password["Wins"], 1);
  EXPECT_EQ(password["JogadasByTentativas"], Json({{"2", 1}}));

  // Makes a play with three moves left whose final state is the named board of the puzzle: the
  // shuffled one is a loss, the solved one a win.
  auto leave = [](const char* board) {
    return [board](const Json& puzzle) {
      return Json{{"Respostas", puzzle["Respostas"]}, {"EstadoFinal", puzzle[board]}, {"MovimentosRestantes", 3}};
    };
  };
  Finish<Wire::PlayerHashtagComplete>(MirelApiEndpoint.Hashtag, Regular, leave("RespostasEmbaralhadas"));
  auto hashtag = Finish<Wire::PlayerHashtagComplete>(MirelApiEndpoint.Hashtag, Hard, leave("Respostas"));
  EXPECT_EQ(hashtag["CurrentWinSequence"], 1);
  EXPECT_EQ(hashtag["AverageMoves"], 9);
  // The chart's key here is the number of moves left, 3, where the password chart above has the
  // number of tries, 2.
  EXPECT_EQ(hashtag["JogadasByTentativas"], Json({{"3", 1}}));
}

TEST_F(WordGames, ALadderThatWasGivenUpIsNoBestWay) {
  // Claims the best solution and gives up in the same play; giving up has to win. The climb below
  // makes no such claim, but its steps are those of the best way.
  auto giveUp = [](const Json& puzzle) {
    return Json{{"CaminhoOtimo", puzzle["CaminhoOtimo"]}, {"GaveUp", true}, {"SolucaoOtima", true}};
  };
  auto climb = [](const Json& puzzle) {
    const auto& way = puzzle["CaminhoOtimo"];
    return Json{{"CaminhoOtimo", way}, {"Tentativas", way}, {"PalavraFinal", puzzle["PalavraFinal"]}};
  };
  EXPECT_EQ(Finish<Wire::PlayerTanglePlayRequest>(MirelApiEndpoint.Tangle, Regular, giveUp)["OptimalSolutions"], 0);
  EXPECT_EQ(Finish<Wire::PlayerTanglePlayRequest>(MirelApiEndpoint.Tangle, Hard, climb)["OptimalSolutions"], 1);

  auto eightRungs = [](const Json&) { return Json{{"WordsCompleted", 8}}; };
  // Eight rungs fill a regular ladder, but a hard one has ten. The hard play goes first, so that
  // its count of 0 isn't hidden by the regular win.
  EXPECT_EQ(Finish<Wire::PlayerRunglePlay>(MirelApiEndpoint.Rungle, Hard, eightRungs)["Wins"], 0);
  EXPECT_EQ(Finish<Wire::PlayerRunglePlay>(MirelApiEndpoint.Rungle, Regular, eightRungs)["Wins"], 1);
}

TEST_F(WordGames, BonusWordsOfAWonPermutoArePaidOnceAndDoubledOnce) {
  auto unfinished = [](const Json&) { return Json{{"BonusWords", Json::array({"one", "two"})}}; };
  auto won = [&](const Json& puzzle) {
    auto play = unfinished(puzzle);
    // Adds the answers one by one; Words starts out absent and becomes an array with the first
    // push_back.
    for (const auto& answer : puzzle["Respostas"]) play["Words"].push_back(answer["RespostaNormalizada"]);
    return play;
  };
  int before = Coins();
  Finish<Wire::PlayerPermutoPlay>(MirelApiEndpoint.Permuto, Hard, unfinished);
  Finish<Wire::PlayerPermutoPlay>(MirelApiEndpoint.Permuto, Regular, won);
  Finish<Wire::PlayerPermutoPlay>(MirelApiEndpoint.Permuto, Regular, won);
  // The unfinished hard play brings nothing, and the win sent a second time adds nothing to the
  // four coins for its two bonus words.
  EXPECT_EQ(Coins(), before + 2 * 2);

  // Any other amount is a claim of free coins, of which the day has one.
  ASSERT_TRUE(Server.Configure("Ads.Rewarded.RewardedFreeCoinsPlacement.DailyLimit", "1"));
  auto isGranted = [&](const char* coins) {
    return Player.Ask(MirelApiEndpoint.PlayerReceiveFreeCoins.Uri, {{"coins", coins}})["Ok"] == true;
  };
  // Four is the amount just paid, so this claim doubles it. The 50 then uses up the day's one free
  // claim, and a second 4 finds neither left.
  EXPECT_TRUE(isGranted("4"));
  EXPECT_TRUE(isGranted("50"));
  EXPECT_FALSE(isGranted("4"));
  EXPECT_EQ(Coins(), before + 4 + 4 + 50);
}

}
