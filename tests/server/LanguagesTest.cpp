/*
 * Checks the content of each language and what happens when a player changes between them. The
 * parameterised tests run once for each language folder: they make a month of puzzles, compare the
 * structure of the texts with the English ones and sample the dictionary. The Languages tests play
 * on a running server and set Player.Language between calls. They show that unlimited series are
 * kept apart by language, while a day's puzzle is rewarded once for all of them.
 */
#include "platform/files/AtomicFile.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"
#include "server/games/Games.h"
#include "tests/server/Playing.h"
#include "tests/server/games/Year.h"
#include "wire/puzzle/Password.h"

namespace Server {

namespace {

namespace fs = std::filesystem;

const fs::path English = ASSETS "/server/en";

struct EveryLanguage : testing::TestWithParam<fs::path> {
  // The folder's name is the language's code: server/en gives en, which also picks
  // dictionary_en.csv.
  std::string Language = GetParam().filename();
};

// What a player would know again.
std::string GistOf(Wire::PuzzleType game, const Json& puzzle) {
  using enum Wire::PuzzleType;
  // The multiset sorts the members and keeps duplicates, so two puzzles with the same entries in
  // another order have the same gist. The answers B, A, B give "A""B""B".
  auto all = [&](const char* list, const char* member) {
    std::multiset<std::string> members;
    for (const auto& item : puzzle[list]) members.insert(item[member].dump());
    return fmt::format("{}", fmt::join(members, ""));
  };
  if (game == RegularCrossword || game == MiniCrossword) return all("Cifras", "Resposta");
  if (game == Connected) return all("Grupos", "Tema");
  if (game == Cryptogram) return all("Cells", "Character");
  if (game == Search) return puzzle["Theme"];
  if (game == Permuto) return puzzle["Seed"];
  if (game == Hashtag) return puzzle["Respostas"].dump();
  // Any other game is compared as a whole and counts as repeated only if every field is the same.
  return puzzle.dump();
}

// Its lines without the wording: the first `count` fields of each.
std::vector<std::vector<std::string>> SkeletonOf(const fs::path& file, std::size_t count) {
  std::vector<std::vector<std::string>> lines;
  // resize cuts off the wording at the end of a line, and fills up a line that is too short with
  // empty fields.
  for (auto& line : ContentFile(file).Lines) lines.emplace_back(std::move(line.Fields)).resize(count);
  return lines;
}

}

TEST_P(EveryLanguage, HasAMonthOfEachGameWithoutARepeat) {
  Content content(ASSETS "/server");
  for (const auto& game : Games()) {
    // A game that names no content is passed over, and so is one for which this language has none.
    if (game.Content.empty() || !content.Has(game.Content, Language)) continue;
    // One set serves both modes, so a hard puzzle may not repeat a regular one either.
    std::set<std::string> gists;
    for (int day = 0; day < 31; ++day)
      for (auto mode : {Mode::Regular, Mode::Hard}) {
        Slot slot{game.Type, mode, DayOf(DateTime(2027, 1, 1)) + day};
        // The seed consists of mode and day alone and is thus the same in each run.
        Order order{slot, Language, content, Random(fmt::format("{}/{}", int(mode), day))};
        auto gist = GistOf(game.Type, game.Make(order));
        EXPECT_TRUE(gists.insert(gist).second) << gist;
      }
  }
}

TEST_P(EveryLanguage, SaysAllThatTheEnglishSays) {
  for (const auto& page : fs::directory_iterator(English / "pages"))
    EXPECT_TRUE(fs::exists(GetParam() / "pages" / page.path().filename())) << page;

  using File = std::pair<const char*, std::size_t>;
  // The number says how many leading fields must agree with the English. Whole lists are compared,
  // so a line that is missing, added or moved fails too.
  for (auto [file, count] : {File{"missions.txt", 5}, {"seasons.txt", 5}, {"news.txt", 3}, {"phrases.txt", 1}})
    EXPECT_EQ(SkeletonOf(GetParam() / file, count), SkeletonOf(English / file, count)) << file;
}

TEST_P(EveryLanguage, HasADictionaryThatIsSpelledAsItsPuzzlesAre) {
  constexpr std::size_t Stride = 7;
  auto spelling = SpellingOf(GetParam());
  auto text = ReadWholeFile(fmt::format(ASSETS "/pelto/word-dictionaries/dictionary_{}.csv", Language)).value();
  auto lines = ContentFile::Split(text, '\n');
  EXPECT_GT(lines.size(), 20'000u);
  for (std::size_t index = 1; index + 1 < lines.size(); index += Stride) {
    auto word = ContentFile::Split(lines[index], ';');
    // The first field must pass OnTiles unchanged, and the second must be what Typed makes of the
    // first. ASSERT ends the test at the first bad line instead of reporting thousands.
    ASSERT_EQ(spelling.OnTiles(word[0]), Letters(word[0])) << lines[index];
    ASSERT_EQ(spelling.Typed(word[0]), Letters(word[1])) << lines[index];
    ASSERT_TRUE(spelling.CanType(word[1])) << lines[index];
  }
}

// The folder's name becomes part of the test's name, where googletest allows only letters, digits
// and underscores.
INSTANTIATE_TEST_SUITE_P(, EveryLanguage, testing::ValuesIn(FoldersWith("phrases.txt")),
                         [](const auto& folder) { return folder.param.filename().string(); });

struct Languages : Playing {
  // Today's Password, won or given up.
  auto EndPassword(const char* language, bool won = true) {
    auto& calls = MirelApiEndpoint.Password;
    // Stays set after the return, so the test's next calls are in this language too until it is
    // changed.
    Player.Language = language;
    auto puzzle = Player.Ask<Wire::PasswordModel>(calls.Get, Choice(Today, Regular));
    Wire::PlayerPasswordPlayRequest play;
    play.Puzzle = puzzle.Id;
    play.Assinatura = puzzle.Assinatura;
    play.Date = play.DataDoPlayer = DateTimeOffset::Parse(Date(Today)).value();
    play.PalavraNormalizada = puzzle.PalavraNormalizada;
    // The right word is sent as the only attempt even for a lost game; GaveUp alone makes the
    // difference.
    play.Tentativas = {puzzle.PalavraNormalizada};
    play.GaveUp = !won;
    return Player.Ask<Wire::PlayerPasswordCompleteDailyResult>(calls.Complete, {{"result", ToWire(play)}});
  }
};

TEST_F(Languages, EachHasItsOwnUnlimitedSeries) {
  auto next = [&](const char* language) {
    Player.Language = language;
    return Player.Ask<Wire::SudokuModel>(MirelApiEndpoint.Sudoku.GetUnlimited);
  };
  auto begun = next("de");
  auto other = next("en");
  // Only the English puzzle is completed, so only the English series may move on.
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.Sudoku.CompleteUnlimited.Uri, Ending(Solution(other)))["Ok"], true);
  EXPECT_NE(next("en").Id, other.Id);
  EXPECT_EQ(next("de").Id, begun.Id);
}

TEST_F(Languages, ADaysPuzzleIsRewardedInOne) {
  // Asked in English each time, so that the two records can't differ by their wording.
  auto missions = [&] {
    Player.Language = "en";
    return Player.Ask(MirelApiEndpoint.GetFixedMissions.Uri)["Record"];
  };
  EXPECT_EQ(EndPassword("de").XpComputeResult.XpGained, 40);
  auto before = missions();

  // The first round is a new play in English, the second repeats it. Neither earns points, and the
  // count stays at 2: one play in German and one in English.
  for (int attempt = 0; attempt < 2; ++attempt) {
    auto second = EndPassword("en");
    EXPECT_EQ(second.XpComputeResult.XpGained, 0);
    EXPECT_EQ(second.XpComputeResult.Level.TotalXp, 40);
    EXPECT_EQ(second.PlayResult.Stats.GamesPlayed, 2);
  }
  EXPECT_EQ(missions(), before);
  // Days count from 1 and the list from 0.
  EXPECT_EQ(Login().Calendar.Days.at(Today - 1).CurrentPuzzles, 1);
  // A language shows its own play if it has one. Nothing was played in French, so it shows the
  // German play, which was the first.
  for (auto [seen, played] : {std::pair("en", "en"), {"de", "de"}, {"fr", "de"}}) {
    Player.Language = seen;
    EXPECT_EQ(Player.Ask<Wire::PlayerPasswordPlayResult>(MirelApiEndpoint.Password.Result, Choice(Today, Regular))
                  .Puzzle.Language,
              played);
  }
}

TEST_F(Languages, ADayThatWasLostInOneCanBeWonInAnother) {
  // The loss leaves the reward open, the win in English takes it, and the win in French comes too
  // late.
  EXPECT_EQ(EndPassword("de", /*won=*/false).XpComputeResult.XpGained, 0);
  EXPECT_EQ(EndPassword("en").XpComputeResult.XpGained, 40);
  EXPECT_EQ(EndPassword("fr").XpComputeResult.XpGained, 0);
}

TEST_F(Languages, AGameWithoutWordsIsNotOffered) {
  TemporaryFolder assets;
  fs::create_directory(assets.Path / "server");
  // Only the English folder is copied, so these assets have no words for the Russian that is asked
  // for below.
  fs::copy(English, assets.Path / "server/en", fs::copy_options::recursive);
  // The first server must let go of the folder before another one opens it. The player keeps the
  // token and is merely given the new address.
  Server.Stop();
  PuzzleServer poorer({.Folder = Settings.Folder, .Assets = assets.Path});
  ASSERT_TRUE(poorer.Start());
  Player.Url = poorer.Url();
  Player.Language = "ru";

  auto games = Login().Calendar.Days.at(0).GameModes;
  ASSERT_EQ(games.size(), 1u);
  EXPECT_EQ(games[0].Type, Wire::PuzzleType::Sudoku);
  // The game is missing from the calendar and is also refused when it is asked for directly.
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.Password.Get.Uri, Choice(Today, Regular))["Ok"], false);
}

}
