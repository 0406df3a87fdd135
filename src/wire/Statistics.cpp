/*
 * Compiles the JSON descriptions of the puzzle statistics, and converts those of Hashtag to the
 * common record.
 */
#include "wire/Statistics.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(BaseStatisticsModel)
IN_JSON(CrosswordStatisticsModel)
IN_JSON(SudokuStatisticsModel)
IN_JSON(PermutoStatisticsModel)
IN_JSON(ConnectedStatisticsModel)
IN_JSON(PlayerSearchStats)
IN_JSON(CryptogramStatisticsModel)
IN_JSON(WordChainStatisticsModel)
IN_JSON(SecretWordStatisticsModel)
IN_JSON(PlayerConsensusStats)
IN_JSON(PasswordStatisticsModel)
IN_JSON(TangleStatisticsModel)
IN_JSON(RungleStatisticsModel)
IN_JSON(PlayerHashtagStats)
IN_JSON(PlayerStatisticsModel)

PlayerHashtagStats::operator BaseStatisticsModel() const {
  // The values only change their names: a CurrentWinSequence of 4 becomes a Streak of 4. The
  // initializers must follow the order in which BaseStatisticsModel declares its members, or the
  // code doesn't compile.
  return {.GamesPlayed = GamesPlayed,
          .WinPercent = WinPercent,
          .AverageTime = AverageTime,
          .BestTime = BestTime,
          .NewBestTime = NewBestTime,
          .Streak = CurrentWinSequence,
          .BestStreak = BestWinSequence,
          .NewBestStreak = NewBestWinSequence};
}

}
