/*
 * Plays the Connected and Consensus games and the survey through the server as a player would. The
 * tests fetch a puzzle, and Send returns a play for it and hands back the result. Survey and
 * Answers wrap the two survey calls, so a test can see which question is open before and after an
 * answer.
 */
#include "tests/server/Playing.h"
#include "wire/puzzle/Connected.h"
#include "wire/puzzle/Consensus.h"

namespace Server {

struct WrittenGamesOnline : Playing {
  // The play is taken by value and stamped with the puzzle's Id and Assinatura and with today's
  // date, so the tests fill in only the moves or answers.
  template <class Result>
  auto Send(const Wire::PuzzleEndpoints& game, const auto& puzzle, auto play) {
    play.Puzzle = puzzle.Id;
    play.Assinatura = puzzle.Assinatura;
    play.Date = play.DataDoPlayer = DateTimeOffset::Parse(Date(Today)).value();
    return Player.Ask<Result>(game.Complete, {{"result", NodraConverter().ToNodra(play)}}).PlayResult;
  }
  auto Survey() { return Player.Ask<Wire::PlayerConsensusSurveyModel>(MirelApiEndpoint.GetConsensusSurvey).Survey; }
  bool Answers(std::string id, std::string answer) {
    return Player.Ask(MirelApiEndpoint.AnswerConsensusSurvey.Uri, {{"id", id}, {"answer", answer}})["Ok"] == true;
  }
};

TEST_F(WrittenGamesOnline, ConnectedCountsTheMovesOfWins) {
  Wire::ConnectedStatisticsModel statistics;
  // The first and third lists hold each of 1 to 4 and are wins of 4 and 6 moves, which average 5.
  // The second holds only the 1 and four zeros, and is lost.
  std::vector<int> plays[] = {{1, 2, 3, 4}, {1, 0, 0, 0, 0}, {0, 4, 3, 0, 2, 1}};
  for (int day = 1; const auto& moves : plays) {
    auto puzzle = Player.Ask<Wire::ConnectedModel>(MirelApiEndpoint.Connected.Get, Choice(day++, Regular));
    Wire::PlayerConnectedPlay play;
    play.Moves = moves;
    statistics = Send<Wire::PlayerConnectedCompleteDailyResult>(MirelApiEndpoint.Connected, puzzle, play).Stats;
  }
  EXPECT_EQ(statistics.Wins, 2);
  EXPECT_EQ(statistics.AverageMoves, 5);
  EXPECT_EQ(statistics.WinsByMoves, (std::map<int, int>{{4, 1}, {6, 1}}));
}

TEST_F(WrittenGamesOnline, ConsensusGivesThePlayBackWithItsQuestion) {
  auto puzzle = Player.Ask<Wire::ConsensusModel>(MirelApiEndpoint.Consensus.Get, Choice(Today, Regular));
  Wire::PlayerConsensusPlayRequest play;
  for (const auto& answer : puzzle.Respostas) play.Respostas.push_back({answer.Resposta.Resposta, true});

  auto result = Send<Wire::PlayerConsensusCompleteDailyResult>(MirelApiEndpoint.Consensus, puzzle, play);
  EXPECT_EQ(result.Stats.Wins, 1);
  // The play was sent without its question, so the server must have filled it in from the puzzle.
  EXPECT_EQ(result.Play.Pergunta, puzzle.Pergunta);
  EXPECT_EQ(result.Play.Date.ClockTime(), DateTimeOffset::Parse(Date(Today))->ClockTime());
}

TEST_F(WrittenGamesOnline, TheSurveyMovesOnOnceItIsAnswered) {
  auto first = Survey().value();
  // An unknown survey and a blank answer are both turned down, and neither may move the player on
  // to another question.
  EXPECT_FALSE(Answers("unknown", "rain"));
  EXPECT_FALSE(Answers(first.Id, "  "));
  EXPECT_EQ(Survey().value().Id, first.Id);

  EXPECT_TRUE(Answers(first.Id, "rain"));
  // A second answer to the same survey is still accepted; the next question appears afterwards.
  EXPECT_TRUE(Answers(first.Id, "cut grass"));
  EXPECT_NE(Survey().value().Id, first.Id);

  ASSERT_TRUE(Server.Configure("Puzzle.ConsensusSurvey.Enabled", "false"));
  EXPECT_FALSE(Survey());
}

}
