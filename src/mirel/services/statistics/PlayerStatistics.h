#pragma once
#include <map>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "wire/Statistics.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

// One game's figures as they are stored.
struct GameStatistic : Wire::BaseStatisticsModel {
  static constexpr WireName WireNames[] = {{"Streak", "CurrentWinSequence"}, {"BestStreak", "BestWinSequence"}};
};
BOOST_DESCRIBE_STRUCT(GameStatistic, (),
                      (GamesPlayed, Streak, BestStreak, WinPercent, BestTime, AverageTime, NewBestTime, NewBestStreak))

// The newest statistics of every game. The server computes them all.
class PlayerStatistics {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Statistics.PlayerStatistics";

  explicit PlayerStatistics(const Wire::PlayerStatisticsModel& = {});

  // A type that is no game is an error.
  const Wire::BaseStatisticsModel& GetGameStatistic(Wire::PuzzleType) const;
  void UpdateGameStatistic(const Wire::BaseStatisticsModel&, Wire::PuzzleType);
  void AddTotalGamesPlayed() { ++TotalGamesPlayed; }

  bool HasWins() const;
  // The game with the best streak, and the one that was played most. Unknown while all stand at 0.
  Wire::PuzzleType GetGameModeMaiorBestWinSequence() const;
  Wire::PuzzleType GetGameModeMaisJogado() const;

  Guid Id = Guid::Random();
  std::string Language;
  std::map<Wire::PuzzleType, GameStatistic> GameModeStatistics;
  int TotalGamesPlayed = 0;
  int TotalHardModeGamesPlayed = 0;

private:
  Wire::PuzzleType GameWithGreatest(int Wire::BaseStatisticsModel::* value) const;
};
BOOST_DESCRIBE_STRUCT(PlayerStatistics, (),
                      (Id, Language, GameModeStatistics, TotalGamesPlayed, TotalHardModeGamesPlayed))

// Guesses per game, rounded down.
int AttemptAvg(const Wire::PasswordStatisticsModel&);

}
