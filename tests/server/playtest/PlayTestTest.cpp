/*
 * Checks that the play test gives nothing while it is off, and that its puzzles and its prize are
 * handed out once.
 */
#include "tests/server/Playing.h"
#include "wire/puzzle/WordChain.h"

namespace Server {

using PlayTest = Playing;

TEST_F(PlayTest, IsOffUntilItIsSwitchedOn) {
  EXPECT_FALSE(Login().PlayTest.Enabled);
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.GetPlayTestWordChain.Uri)["Ok"], false);
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.PlayTestAnswerSurvey.Uri, {{"liked", "True"}, {"feedback", "Hi"}})["Ok"],
            false);
}

TEST_F(PlayTest, HandsOutItsPuzzlesAndOnePrize) {
  ASSERT_TRUE(Server.Configure("PlayTest.Enabled", "true"));
  // With 3 puzzles `left` would run 2, 1, 0, because the answer no longer counts the puzzle that
  // comes with it.
  for (int left = Login().PlayTest.TotalPuzzles - 1; left >= 0; --left) {
    auto record = Player.Ask<Wire::WordChainPlayTestRecord>(MirelApiEndpoint.GetPlayTestWordChain);
    EXPECT_EQ(record.Left, left);
    EXPECT_FALSE(record.Puzzle.value().Steps.empty());
  }
  EXPECT_EQ(Player.Ask<Wire::WordChainPlayTestRecord>(MirelApiEndpoint.GetPlayTestWordChain).Left, 0);

  // The second answer differs from the first, but there is still one prize.
  for (const char* liked : {"True", "False"}) {
    auto answer = Player.Ask<Wire::PlayTestOfferSurveyModel>(MirelApiEndpoint.PlayTestAnswerSurvey,
                                                             {{"liked", liked}, {"feedback", "Longer chains!"}});
    EXPECT_EQ(answer.PrizesList.value().size(), 1U);
  }
}

}
