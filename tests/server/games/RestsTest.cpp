// How soon a part of a daily puzzle comes again, in the shipped content. Players remember parts, not whole puzzles.
#include "server/games/connected/Connected.h"
#include "server/games/consensus/Consensus.h"
#include "server/games/crossword/Crossword.h"
#include "server/games/cryptogram/Cryptogram.h"
#include "server/games/rungle/Rungle.h"
#include "server/games/search/Search.h"
#include "server/games/secretword/SecretWord.h"
#include "server/games/wordchain/WordChain.h"
#include "tests/server/games/Year.h"

namespace Server {

namespace {

constexpr int Days = 366;
const Day First = DayOf(DateTime(2027, 1, 1));

const Content& Shipped() {
  static const Content content(ASSETS "/server");
  return content;
}

Json Made(const Game& game, Slot slot, const std::string& language, Day today = 0) {
  Order order{.Slot = slot,
              .Language = language,
              .Content = Shipped(),
              .Random = Random(fmt::format("{}/{}", int(slot.Mode), slot.Number)),
              .Today = today};
  return game.Make(order);
}

using Parts = std::vector<std::string> (*)(const Json& puzzle);

std::vector<std::string> Themes(const Json& puzzle) {
  std::vector<std::string> themes;
  for (const auto& group : puzzle["Grupos"]) themes.push_back(group["Tema"]);
  return themes;
}

std::vector<std::string> Theme(const Json& puzzle) { return {puzzle["Tema"]}; }
std::vector<std::string> SearchTheme(const Json& puzzle) { return {puzzle["Theme"]}; }
std::vector<std::string> Question(const Json& puzzle) { return {puzzle["Pergunta"]}; }
std::vector<std::string> Sentence(const Json& puzzle) {
  std::string sentence;
  for (const auto& cell : puzzle["Cells"]) sentence += cell["Character"];
  return {sentence};
}

// Three words in a row, whichever way the ladder leads.
std::vector<std::string> Runs(const Json& puzzle) {
  std::vector<std::string> words{puzzle["StarterWord"]}, runs;
  for (const auto& rung : puzzle["Fases"]) words.push_back(rung["Resposta"]);
  for (std::size_t last = 2; last < words.size(); ++last) {
    auto [low, high] = std::minmax(words[last - 2], words[last]);
    runs.push_back(low + words[last - 1] + high);
  }
  return runs;
}

// The fewest days between two uses of a part, in whichever mode.
int ShortestRest(const Game& game, Parts partsOf, const std::string& language) {
  std::map<std::string, Day> lastDays;
  int shortest = Days;
  for (Day day = First; day < First + Days; ++day)
    for (auto mode : {Mode::Regular, Mode::Hard})
      for (const auto& part : partsOf(Made(game, {game.Type, mode, day}, language))) {
        auto [last, isNew] = lastDays.try_emplace(part, day);
        if (!isNew) shortest = std::min(shortest, day - std::exchange(last->second, day));
      }
  return shortest;
}

// The days until a daily puzzle has a part that today's first unlimited ones had.
int DaysUntilGivenAway(const Game& game, Parts partsOf, const std::string& language) {
  constexpr int Puzzles = 20;
  std::set<std::string> seen;
  for (int number = 0; number < Puzzles; ++number)
    for (const auto& part : partsOf(Made(game, {game.Type, Mode::Unlimited, number}, language, First)))
      seen.insert(part);
  for (int days = 0;; ++days)
    for (auto mode : {Mode::Regular, Mode::Hard})
      for (const auto& part : partsOf(Made(game, {game.Type, mode, First + days}, language)))
        if (seen.contains(part)) return days;
}

struct Rests : testing::TestWithParam<std::filesystem::path> {
  std::string Language = GetParam().filename();
  bool IsEnglish = Language == "en";
};

}

TEST_P(Rests, OfConnectedGroups) {
  EXPECT_GE(ShortestRest(Connected::TheGame(), Themes, Language), IsEnglish ? 45 : 21);
}

TEST_P(Rests, OfSecretWordThemes) {
  EXPECT_GE(ShortestRest(SecretWord::TheGame(), Theme, Language), IsEnglish ? 21 : 12);
}

TEST_P(Rests, OfThreeRungsInARow) { EXPECT_GE(ShortestRest(Rungle::TheGame(), Runs, Language), 30); }

TEST_P(Rests, OfWhatUnlimitedPuzzlesShow) {
  struct {
    Server::Game Game;
    Parts PartsOf;
    int InEnglish, Elsewhere;
  } cases[] = {
      {Consensus::TheGame(), Question, 60, 14}, {Cryptogram::TheGame(), Sentence, 60, 14},
      {Search::TheGame(), SearchTheme, 30, 10}, {SecretWord::TheGame(), Theme, 7, 4},
      {Connected::TheGame(), Themes, 20, 7},
  };
  for (const auto& [game, partsOf, inEnglish, elsewhere] : cases)
    EXPECT_GE(DaysUntilGivenAway(game, partsOf, Language), IsEnglish ? inEnglish : elsewhere) << int(game.Type);
}

TEST_P(Rests, OfUnlimitedWordChains) {
  constexpr int Puzzles = 40;
  auto game = WordChain::TheGame();
  std::set<std::string> seen;
  for (int number = 0; number < Puzzles; ++number)
    seen.insert(Made(game, {game.Type, Mode::Unlimited, number}, Language, First).dump());
  EXPECT_EQ(seen.size(), Puzzles);
}

INSTANTIATE_TEST_SUITE_P(, Rests, testing::ValuesIn(FoldersWith("phrases.txt")),
                         [](const auto& folder) { return folder.param.filename().string(); });

TEST(CrosswordClues, RarelyReturnWithinAMonth) {
  std::map<std::string, Day> lastDays;
  int clues = 0, repeated = 0;
  for (Day day = First - 30; day < First + Days; ++day)
    for (const auto& game : {Crossword::Mini(), Crossword::Traditional()})
      for (auto mode : {Mode::Regular, Mode::Hard})
        for (const auto& entry : Made(game, {game.Type, mode, day}, "en")["Cifras"]) {
          auto [last, isNew] = lastDays.try_emplace(entry["Dica"], day);
          bool isSoon = !isNew && day - std::exchange(last->second, day) <= 30;
          if (mode != Mode::Hard || day < First) continue;
          ++clues;
          if (isSoon) ++repeated;
        }
  EXPECT_LT(100.0 * repeated / clues, 8);
}

}
