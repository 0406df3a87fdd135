/*
 * Hands out a small number of test puzzles and collects an opinion about them. Both calls ask
 * PlayTestOffer for the current settings and refuse if the test is off. They share one row in
 * play_tests for a player and an iteration: GetPuzzle writes the number of puzzles, GiveFeedback
 * the opinion, in either order. A new iteration therefore starts with a new count and can bring
 * the prize again.
 */
#include "server/playtest/PlayTest.h"

#include "platform/text/Utf.h"
#include "server/config/ConfigOverrides.h"
#include "server/content/Content.h"
#include "server/games/wordchain/WordChain.h"
#include "server/prizes/Prizes.h"
#include "server/store/Database.h"
#include "wire/puzzle/WordChain.h"

namespace Server {

namespace {

constexpr int LongestFeedback = 300;
constexpr int CoinsForFeedback = 100, XpForFeedback = 40;

constexpr auto Tables = R"(
  CREATE TABLE IF NOT EXISTS play_tests (
    player TEXT REFERENCES players ON DELETE CASCADE,
    iteration INTEGER,
    puzzles INTEGER DEFAULT 0,
    liked INTEGER,
    feedback TEXT,
    PRIMARY KEY (player, iteration));)";

struct Opinion {
  bool Liked = false;
  std::string Feedback;
};
// Boost.Describe knows only the members listed here, so a new member has to be added to the list,
// too.
BOOST_DESCRIBE_STRUCT(Opinion, (), (Liked, Feedback))

int PuzzlesHandedOut(const Player& player, int iteration) {
  constexpr auto sql = "SELECT puzzles FROM play_tests WHERE player = ? AND iteration = ?";
  return player.Database.Value<int>(sql, player.Id, iteration).value_or(0);
}

// The puzzle isn't put on the shelf, so it can't be completed for rewards.
Wire::WordChainModel MakePuzzle(const Call& call, int iteration, int number) {
  auto game = WordChain::TheGame();
  // The seed has no player in it, so all players draw the same random numbers for the same
  // iteration and number.
  Random random(fmt::format("play test/{}/{}", iteration, number));
  // The initializers run from top to bottom, so the slot number is drawn first, and the order gets
  // a copy of the generator in the state after that draw.
  Order order{
      .Slot = {game.Type, Mode::Unlimited, random.Below(1'000'000)},
      .Language = call.Content.LanguageWith(game.Content, call.Language),
      .Content = call.Content,
      .Random = random,
      .Today = DayOf(call.Now),
  };
  auto puzzle = FromWire<Wire::WordChainModel>(game.Make(order)).value();
  puzzle.Id = Guid::Random();
  puzzle.Language = call.Language;
  puzzle.Country = call.Country;
  return puzzle;
}

// The last puzzle can be requested again and again, because a player whose answer was lost has no other way to get it.
Reply<Wire::WordChainPlayTestRecord> GetPuzzle(const Call& call, const Player& player, Attempt attempt) {
  auto offer = PlayTestOffer(call);
  if (!offer.Enabled) return Refuse("There is no puzzle to test");
  // With three puzzles in total and one handed out, a new request gets number 2 and a repetition
  // number 1 again. After the third, further requests stay at 3, and none are left.
  int number = std::min(PuzzlesHandedOut(player, offer.Iteration) + (attempt.IsRepetition ? 0 : 1), offer.TotalPuzzles);

  // This stores the number itself instead of adding one, so a repetition leaves the count
  // unchanged. An opinion in the same row is kept.
  call.Database.Run(R"(INSERT INTO play_tests (player, iteration, puzzles) VALUES (?, ?, ?)
                       ON CONFLICT DO UPDATE SET puzzles = excluded.puzzles)",
                    player.Id, offer.Iteration, number);
  return Wire::WordChainPlayTestRecord{
      .Puzzle = MakePuzzle(call, offer.Iteration, number),
      .Left = offer.TotalPuzzles - number,
  };
}

// A new opinion replaces the last one. The prize is given once in each iteration.
Reply<Wire::PlayTestOfferSurveyModel> GiveFeedback(const Call& call, const Player& player, const Opinion& opinion) {
  auto offer = PlayTestOffer(call);
  if (!offer.Enabled) return Refuse("There is no play test");

  // Feedback that is too long is cut, not refused. If the row exists, its count of puzzles is
  // kept; a new row starts with the default of 0.
  call.Database.Run(R"(INSERT INTO play_tests (player, iteration, liked, feedback) VALUES (?, ?, ?, ?)
                       ON CONFLICT DO UPDATE SET liked = excluded.liked, feedback = excluded.feedback)",
                    player.Id, offer.Iteration, opinion.Liked, CutToUtf16(opinion.Feedback, LongestFeedback));
  Prizes prizes(player);
  // The iteration is the occasion, and prizes are unique by player, type and occasion. So a second
  // opinion in the same iteration adds no prize.
  prizes.Award({
      .Type = Wire::PrizeType::PlayTestFeedback,
      .Occasion = offer.Iteration,
      .Coins = CoinsForFeedback,
      .Xp = XpForFeedback,
  });
  return Wire::PlayTestOfferSurveyModel{.PrizesList = prizes.Unclaimed().PrizesList};
}

}

Wire::PlayTestOfferModel PlayTestOffer(const Call& call) {
  Wire::PlayTestOfferModel offer{
      .Enabled = false,
      .PuzzleType = Wire::PuzzleType::WordChain,
      .TotalPuzzles = 3,
      .TotalTimesToShow = 2,
      .LevelToAppear = 3,
      .Iteration = 1,
  };
  // The overrides come last, so that they win over the defaults above.
  call.Overrides.ApplyTo(offer);
  return offer;
}

void RegisterPlayTest(Registry& registry) {
  registry.AddTables(Tables);
  registry.Add(Wire::MirelApiEndpoint.GetPlayTestWordChain, GetPuzzle);
  registry.Add(Wire::MirelApiEndpoint.PlayTestAnswerSurvey, GiveFeedback);
}

}
