/*
 * Plays crosswords through the server's calls. The tests check the size and crossings of the
 * puzzles, that a puzzle once handed out survives a change of content, and that the prizes of a
 * day are paid once. A puzzle is asked for by date and difficulty, and is ended by sending back
 * its id, its signature and the ids of its solved entries.
 */
#include "server/games/crossword/Pack.h"
#include "tests/server/Playing.h"
#include "tests/server/games/Year.h"
#include "wire/puzzle/Crossword.h"

namespace Server::Crossword {

namespace {

// Every letter lies in one entry across and one down, and they agree.
void ExpectFullyCrossed(const Wire::CrosswordModel& puzzle) {
  // One map from cell to letter for each direction, indexed by the number of the enum value.
  std::map<std::pair<int, int>, char> letters[2];
  std::set<std::string> answers;
  for (const auto& entry : puzzle.Cifras) {
    EXPECT_TRUE(answers.insert(entry.Resposta).second) << entry.Resposta;
    EXPECT_FALSE(entry.Dica.empty());
    // The position is copied, so x and y can walk along the entry.
    auto [x, y, direction] = entry.Position;
    for (char letter : entry.RespostaNormalizada) {
      EXPECT_TRUE(x < puzzle.Dimensao.Width && y < puzzle.Dimensao.Height);
      // A cell that is taken already means that two entries of one direction overlap.
      EXPECT_TRUE(letters[int(direction)].emplace(std::pair(x, y), letter).second);
      // The choice yields the variable itself, so the increment moves x for an entry across and y
      // for one down.
      ++(direction == Wire::DirectionModel::Horizontal ? x : y);
    }
  }
  // The maps are equal only if both directions cover the same cells with the same letters, so a
  // letter that lies in just one entry fails here.
  EXPECT_EQ(letters[0], letters[1]);
}

}

struct Crosswords : Playing {};

TEST_F(Crosswords, ComeInTheirSizesForAnyDateAndWithoutLimit) {
  const auto &mini = MirelApiEndpoint.CrosswordMini, &traditional = MirelApiEndpoint.CrosswordTradicional;
  struct {
    Wire::UriCode call;
    const char* date;
    Difficulty difficulty;
    int size;
  } cases[] = {
      {mini.Get, "2026-12-26", Regular, 5},        {mini.Get, "1999-01-01", Hard, 5},
      {traditional.Get, "2026-12-26", Regular, 9}, {traditional.Get, "2099-12-31", Hard, 11},
      {mini.GetUnlimited, "", Regular, 5},         {traditional.GetUnlimited, "", Regular, 9},
  };
  Player.Language = "ja";
  for (auto [call, date, difficulty, size] : cases) {
    // The unlimited calls have no date of their own. Theirs becomes "T00:00:00Z", which must not
    // keep them from answering.
    Json choice{{"date", fmt::format("{}T00:00:00Z", date)}, {"difficulty", int(difficulty)}};
    auto puzzle = Player.Ask<Wire::CrosswordModel>(call, choice);
    EXPECT_EQ(puzzle.Dimensao.Width, size) << call.Uri;
    EXPECT_EQ(puzzle.Dimensao.Tamanho == Wire::CrosswordSize::Mini, size == 5) << call.Uri;
    EXPECT_EQ(puzzle.Language, "en");  // for a language that the server doesn't speak
    ExpectFullyCrossed(puzzle);
  }
}

TEST_F(Crosswords, StayAsTheyWereHandedOutWhenTheContentChanges) {
  auto first = Player.Ask(MirelApiEndpoint.CrosswordMini.Get.Uri, Choice(Today, Regular));
  // The later server shares the data folder, so this one has to stop first.
  Server.Stop();

  TemporaryFolder emptied;
  // The pack is there but empty, so the same puzzle can't be made from it again and has to come
  // from the data folder.
  ASSERT_TRUE(Files(emptied.Path).WriteText(fmt::format("server/en/{}", Pack::FileName), ""));
  PuzzleServer later({.Folder = Settings.Folder, .Assets = emptied.Path});
  ASSERT_TRUE(later.Start());
  Player.Url = later.Url();
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.CrosswordMini.Get.Uri, Choice(Today, Regular)), first);
}

TEST_F(Crosswords, HelpToReachTheGoalAndTheStarWhosePrizesArePaidOnce) {
  auto solve = [&](const Wire::PuzzleEndpoints& game, Difficulty difficulty) {
    auto puzzle = Player.Ask<Wire::CrosswordModel>(game.Get, Choice(Today, difficulty));
    auto today = DateTimeOffset::Parse(Date(Today)).value();
    Wire::PlayerCrosswordPlay play{{puzzle.Id, puzzle.Assinatura, today, today}};
    // Listing each entry's id reports the whole puzzle as solved.
    for (const auto& entry : puzzle.Cifras) play.Cifras.push_back(entry.Id);
    Json ending{{"result", NodraConverter().ToNodra(play)}, {"difficulty", int(difficulty)}};
    return Player.Ask<Wire::PlayerCrosswordCompleteDailyResult>(game.Complete, ending);
  };
  EXPECT_EQ(solve(MirelApiEndpoint.CrosswordMini, Regular).PlayResult.Stats.Words, 10);
  EXPECT_TRUE(solve(MirelApiEndpoint.CrosswordTradicional, Regular).Prizes.PrizesList.empty());
  // The third puzzle of the day reaches the goal; the second had brought no prize yet.
  auto goal = Win(Today).Prizes.PrizesList.at(0);
  EXPECT_EQ(goal.Origem, Wire::PrizeType::Meta);

  for (int attempt = 0; attempt < 2; ++attempt) {
    Json claim{{"prizeId", goal.Id.ToString()}, {"doubled", "True"}};
    auto paid = Player.Ask<Wire::ClaimPrizeResult>(MirelApiEndpoint.PrizesClaim, claim);
    // The prize of 50 coins is doubled, and the second claim must show the same total as the
    // first.
    EXPECT_EQ(paid.PlayerCarteira.ValorConsolidado, 300 + 2 * 50);
    // Three wins at 40 points and the prize's 20 doubled: 120 + 40 = 160.
    EXPECT_EQ(paid.XpComputeResult.Level.TotalXp, 3 * 40 + 2 * 20);
  }

  EXPECT_TRUE(Win(Today, Hard).Prizes.PrizesList.empty());
  auto fifth = solve(MirelApiEndpoint.CrosswordMini, Hard);
  // The fourth puzzle brings nothing and the fifth brings the star.
  EXPECT_EQ(fifth.Prizes.PrizesList.at(0).Origem, Wire::PrizeType::Estrela);
  EXPECT_EQ(std::pair(fifth.PlayResult.TotalDailyGoalCompleted, fifth.PlayResult.TotalDaysCompleted), std::pair(1, 1));
}

}
